import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { returnToOpenRoute } from './returnToOpenRoute';

/** The library's stack, where `navigate` returns to an open route. */
export function createStackNavigator() {
  const Stack = createNativeStackNavigator();
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => (
    <Stack.Navigator {...props} UNSTABLE_router={returnToOpenRoute} />
  );
  return { ...Stack, Navigator };
}
