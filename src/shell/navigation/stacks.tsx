/*
 * Builds a component for each stack from the route lists, with a navigator and a start route of
 * its own. Every screen lies in a separate boundary, and the help stack enters the other three as
 * a single route.
 */
import type { ComponentType } from 'react';
import { createStackNavigator } from './navigators/stack';
import { initialRoutes, routes, stackRoutes, type StackName } from './routes';
import { ScreenBoundary } from './ScreenBoundary';
import { screens } from './screens';

function createStack(name: StackName): ComponentType {
  // Made outside the component: a navigator created during rendering would be a new type each
  // time, and its screens would be mounted afresh.
  const Stack = createStackNavigator();
  const componentOf = (route: (typeof stackRoutes)[StackName][number]) =>
    route === 'HelpAndSupportStack' ? HelpAndSupportStack : screens[routes[route].screen];
  return function ScreenStack() {
    return (
      <Stack.Navigator
        initialRouteName={initialRoutes[name]}
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      >
        {stackRoutes[name].map((route) => (
          <Stack.Screen key={route} name={route} component={componentOf(route)} />
        ))}
      </Stack.Navigator>
    );
  };
}

export const HelpAndSupportStack: ComponentType = createStack('HelpAndSupportStack');
export const AppStack = createStack('AppStack');
export const TeamStack = createStack('TeamStack');
export const ProfileStack = createStack('ProfileStack');
