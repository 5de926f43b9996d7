import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RouteArguments } from './types';

/** Opens a screen on top, also when one of that route lies open already: `navigate` would return to it. */
export function usePush() {
  const navigation = useNavigation();
  return useCallback(
    (...[route, params]: RouteArguments) => navigation.dispatch(StackActions.push(route, params)),
    [navigation],
  );
}
