import { CommonActions, useNavigation, type NavigationState } from '@react-navigation/native';
import { useCallback } from 'react';
import type { Destination } from './types';

interface Navigation {
  getState(): Pick<NavigationState, 'routeNames'> | undefined;
  getParent(): Navigation | undefined;
}

const isWithinReach = (navigation: Navigation | undefined, route: string): boolean =>
  navigation !== undefined &&
  (navigation.getState()?.routeNames.includes(route) || isWithinReach(navigation.getParent(), route));

/**
 * Opens a route of the screen's own stack or of one above it. Does nothing for other routes, and once the person has
 * left the screen.
 */
export function useOpenDestination() {
  const navigation = useNavigation();
  return useCallback(
    ({ route, params }: Destination) => {
      if (navigation.isFocused() && isWithinReach(navigation, route))
        navigation.dispatch(CommonActions.navigate(route, params));
    },
    [navigation],
  );
}
