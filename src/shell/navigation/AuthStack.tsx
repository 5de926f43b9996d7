/*
 * Puts the tabs in a headerless stack inside the session gate, so they mount once the gate draws
 * its children.
 */
import { createStackNavigator } from './navigators/stack';
import { SessionGate } from './SessionGate';
import { TabNavigator } from './TabNavigator';

const Stack = createStackNavigator();

/** Everything behind the sign-in. */
export const AuthStack = () => (
  <SessionGate>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="AppStack" component={TabNavigator} />
    </Stack.Navigator>
  </SessionGate>
);
