/*
 * Builds the browser's tab navigator on React Navigation's own router, with the app's layers and
 * bar as its view. The router's state names the focused route, and each render derives from it one
 * list that feeds both the layers and the bar. A press is announced as an event first and changes
 * the state only if no listener prevented it; the new state then brings the other layer to the
 * front.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import {
  CommonActions,
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Layer } from './Layer';
import { TabBar } from './TabBar';

type State = TabNavigationState<ParamListBase>;
type Events = { tabPress: { data: undefined; canPreventDefault: true } };
type Props = TabRouterOptions &
  DefaultNavigatorOptions<ParamListBase, undefined, State, BottomTabNavigationOptions, Events, unknown>;

/** Tabs with the part of the library's options that the app uses. Each is drawn once it was opened. */
function TabNavigator(props: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
  const focused = state.routes[state.index]!.key;
  const [opened, setOpened] = useState([focused]);
  // Set while rendering, so React renders again at once with the key included, and the check ends
  // the repetition. Keys are never taken out, so an opened tab stays drawn behind the others.
  if (!opened.includes(focused)) setOpened([...opened, focused]);

  const tabs = state.routes.map(({ key, name }) => {
    const { options, render: renderScreen } = descriptors[key]!;
    const isDrawn = opened.includes(key) || options.lazy === false;
    return { key, name, options, isFocused: key === focused, isDrawn, renderScreen };
  });

  const press = ({ key, name, isFocused }: (typeof tabs)[number]) => {
    // A press on the focused tab is announced too, though it leads to no navigation.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isFocused && !defaultPrevented) navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
  };

  return render(
    <View style={{ flex: 1 }}>
      <View style={{ flex: 1 }}>
        {tabs.map(
          ({ key, isFocused, isDrawn, renderScreen }) =>
            isDrawn && (
              <Layer key={key} isShown={isFocused}>
                {renderScreen()}
              </Layer>
            ),
        )}
      </View>
      <TabBar tabs={tabs} onPress={press} />
    </View>,
  );
}

export const createTabNavigator = createNavigatorFactory(TabNavigator);
