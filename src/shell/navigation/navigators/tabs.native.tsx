import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentProps } from 'react';

/**
 * The app keeps clear of the phone's own keys already. Taken off a second time, that room would squeeze the bar flat.
 */
const taken = { top: 0, right: 0, bottom: 0, left: 0 };

export function createTabNavigator() {
  const Tabs = createBottomTabNavigator();
  const Navigator = (props: ComponentProps<typeof Tabs.Navigator>) => <Tabs.Navigator safeAreaInsets={taken} {...props} />;
  return { ...Tabs, Navigator };
}
