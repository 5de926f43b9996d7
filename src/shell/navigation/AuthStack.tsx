import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SessionGate } from './SessionGate';
import { TabNavigator } from './TabNavigator';

const Stack = createNativeStackNavigator();

/** Everything behind the sign-in. */
export const AuthStack = () => (
  <SessionGate>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="AppStack" component={TabNavigator} />
    </Stack.Navigator>
  </SessionGate>
);
