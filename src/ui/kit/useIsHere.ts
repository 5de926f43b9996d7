import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { appControl } from '@/platform/app';

/**
 * Gives a function that tells whether the person still looks at the screen: another tab, page or app hides what it says.
 * It can be called after the screen has gone.
 */
export function useIsHere(): () => boolean {
  const navigation = useContext(NavigationContext);
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => void (isHere.current = false);
  }, []);
  return useCallback(
    () => isHere.current && appControl.state() === 'active' && (navigation?.isFocused() ?? true),
    [navigation],
  );
}
