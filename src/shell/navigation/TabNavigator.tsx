/*
 * Draws the bottom tabs that the person may open. The gates pick them from the store, and each
 * tab's options are worked out from its current route, so the bar can hide on some pages inside a
 * tab. Each screen sits in its own ScreenBoundary, and a deep link switches to the home tab.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, useNavigation, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useAppSelector } from '@/store';
import { colors, font } from '@/ui/theme';
import { isTabOpen } from './gates';
import { createTabNavigator } from './navigators/tabs';
import { initialRoutes } from './routes';
import { ScreenBoundary } from './ScreenBoundary';
import { showsTabBar } from './tabBarVisibility';
import { TabIcon } from './TabIcon';
import { tabs } from './tabs';

const Tabs = createTabNavigator();

/**
 * A tab's inner stack has no state until it has rendered, and then the library returns undefined.
 * The first route of that stack stands in, so Home gives initialRoutes.AppStack; a tab without an
 * entry here, such as Feeds, gives its own name.
 */
const focusedRouteOf = (route: RouteProp<Record<string, object | undefined>>) =>
  getFocusedRouteNameFromRoute(route) ??
  { Home: initialRoutes.AppStack, MyTeam: initialRoutes.TeamStack, Profile: initialRoutes.ProfileStack }[route.name] ??
  route.name;

/** Opens the home tab for a deep link, which the home page takes. */
function useDeepLinkOpensHome() {
  const navigation = useNavigation();
  const isTriggered = useAppSelector(({ user }) => user.isDeeplinkTriggered);
  useEffect(() => {
    // Names the tab and the page inside it, so an open page further up in the home stack doesn't
    // stay on show.
    if (isTriggered) navigation.navigate('AppStack', { screen: 'Home', params: { screen: 'Home' } });
  }, [isTriggered, navigation]);
}

export function TabNavigator() {
  const translate = useTranslate();
  // The filter builds a new array on each run. shallowEqual compares the entries, so an unrelated
  // change in the store doesn't redraw the navigator while the same tabs are open.
  const open = useAppSelector((state) => tabs.filter(({ name }) => isTabOpen(state, name)), shallowEqual);
  const isBarVisible = useAppSelector(({ user }) => user.isBottomTabBarVisible);
  const count = useAppSelector(({ user }) => user.notificationCount);
  useDeepLinkOpensHome();

  // Takes the tab first and returns the function that the navigator calls with the route. This
  // lets tabBarStyle follow the page that is open inside the tab. The bar shows when both the
  // store's flag and showsTabBar agree.
  const optionsOf =
    ({ label, picture, name }: (typeof tabs)[number]) =>
    ({ route }: { route: RouteProp<Record<string, object | undefined>> }): BottomTabNavigationOptions => ({
      title: translate(label),
      lazy: name !== 'Home', // the home tab sets the app up for the person, so it's drawn even when a reload opens another tab
      tabBarStyle: isBarVisible && showsTabBar(name, focusedRouteOf(route)) ? styles.bar : styles.hidden,
      // Other tabs get 0, for which TabIcon draws no badge.
      tabBarIcon: ({ focused }) => (
        <TabIcon picture={picture} isFocused={focused} count={name === 'Notifications' ? count : 0} />
      ),
      tabBarLabel: ({ focused }) => (
        <Text
          style={[styles.label, focused && styles.focused]}
          numberOfLines={1}
          maxFontSizeMultiplier={1.15} // four of them share the width
          ellipsizeMode={name === 'Notifications' ? 'middle' : 'tail'}
        >
          {translate(label)}
        </Text>
      ),
    });

  // Going back from another tab leads to Home, whatever tabs were opened in between. The boundary
  // wraps the screen and not the navigator, so the tab bar outlives a page that breaks.
  return (
    <Tabs.Navigator
      initialRouteName="Home"
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      {open.map((tab) => (
        <Tabs.Screen
          key={tab.name}
          name={tab.name}
          component={tab.content}
          options={optionsOf(tab)}
          listeners={{ tabPress: () => tab.pressEvent && createEvent(tab.pressEvent) }}
        />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { height: 64, paddingTop: 6, backgroundColor: colors.white, borderTopColor: colors.lightgrey },
  hidden: { display: 'none' },
  // Lets a long word use the padding of its tab.
  label: { marginHorizontal: -5, ...font.poppinsMed, fontSize: 11, lineHeight: 16, color: colors.blackFifty },
  focused: { color: colors.black },
});
