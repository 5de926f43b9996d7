import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/**
 * Gives a function that tells whether the person still looks at the screen: another tab or page hides what it says. It
 * can be called after the screen has gone.
 */
export function useIsHere(): () => boolean {
  const navigation = useContext(NavigationContext);
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => void (isHere.current = false);
  }, []);
  return () => isHere.current && (navigation?.isFocused() ?? true);
}
