import {
  createNavigatorFactory,
  StackActions,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Layer } from './Layer';
import { returnToOpenRoute } from './returnToOpenRoute';

type State = StackNavigationState<ParamListBase>;
type Props = DefaultNavigatorOptions<ParamListBase, undefined, State, object, EventMapBase, unknown> & StackRouterOptions;

type Navigation = Pick<NavigationProp<ParamListBase>, 'isFocused' | 'getState' | 'dispatch'> & {
  /** Missing in the stack that has no navigator around it. */
  addListener?(type: 'tabPress', listener: (event: { defaultPrevented?: boolean }) => void): () => void;
};

/** A press on the tab that is open leads back to its first screen. */
const useTabPressGoesToTop = (navigation: Navigation) =>
  useEffect(
    () =>
      navigation.addListener?.('tabPress', (event) => {
        const wasFocused = navigation.isFocused();
        // Waits, as later listeners may still prevent it.
        requestAnimationFrame(() => {
          const { index, key } = navigation.getState()!;
          if (wasFocused && index > 0 && !event.defaultPrevented)
            navigation.dispatch({ ...StackActions.popToTop(), target: key });
        });
      }),
    [navigation],
  );

const ReturningRouter = (options: StackRouterOptions) => {
  const router = StackRouter(options);
  return { ...router, ...returnToOpenRoute(router) };
};

/** The library's own view for browsers draws headers and animations that no screen here has: 20 KB of the first load. */
function StackNavigator(props: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(ReturningRouter, props);
  useTabPressGoesToTop(navigation as Navigation);
  return render(
    <View style={{ flex: 1 }}>
      {state.routes.map(({ key }, index) => (
        <Layer key={key} isShown={index === state.index}>
          {descriptors[key]?.render()}
        </Layer>
      ))}
    </View>,
  );
}

export const createStackNavigator = createNavigatorFactory(StackNavigator);
