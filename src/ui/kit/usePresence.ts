import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

type Movement = Omit<Animated.TimingAnimationConfig, 'toValue'>;

/** Keeps something on screen while it moves in and out. `progress` moves between 0 and 1 meanwhile. */
export function usePresence(isOpen: boolean, movement: Movement) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isShown, setIsShown] = useState(isOpen);
  if (isOpen && !isShown) setIsShown(true);

  useEffect(() => {
    const animation = Animated.timing(progress, { ...movement, toValue: isOpen ? 1 : 0 });
    animation.start(({ finished }) => {
      if (finished && !isOpen) setIsShown(false);
    });
    return () => animation.stop();
  }, [isOpen, movement, progress]);

  return { isShown, progress };
}
