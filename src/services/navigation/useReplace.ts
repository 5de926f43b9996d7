import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RouteArguments } from './types';

/** Puts another screen in place of this one, also when a third has been opened above it meanwhile. */
export function useReplace() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(
    (...[route, params]: RouteArguments) =>
      navigation.dispatch({ ...StackActions.replace(route, params), source: key, target: navigation.getState()?.key }),
    [navigation, key],
  );
}
