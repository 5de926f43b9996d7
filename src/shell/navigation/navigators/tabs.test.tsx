/*
 * Checks that the phone's tab bar ignores the safe area. The provider reports a bottom inset of 48
 * and the bar is given a height of 64, yet its bottom padding must be 0.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createTabNavigator } from './tabs.native';

test('the phone’s own keys take no room from the tab bar', async () => {
  const Tabs = createTabNavigator();
  const initialMetrics = { insets: { top: 31, right: 0, bottom: 48, left: 0 }, frame: { x: 0, y: 0, width: 360, height: 740 } };
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <NavigationContainer>
        <Tabs.Navigator screenOptions={{ tabBarStyle: { height: 64 } }}>
          <Tabs.Screen name="Home">{() => null}</Tabs.Screen>
        </Tabs.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  let view = await screen.findByRole('tab');
  const style = () => StyleSheet.flatten<ViewStyle>(view.props.style);
  // Climbs from the tab to the first ancestor 64 high, which is the bar. If there is none, the
  // climb fails at the missing parent.
  while (style()?.height !== 64) view = view.parent!;
  expect(style().paddingBottom).toBe(0);
});
