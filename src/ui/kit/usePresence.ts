import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

type Movement = Omit<Animated.TimingAnimationConfig, 'toValue'>;

/** What opens is shown at once, and what shuts until it has left. Meanwhile `progress` moves between 0 and 1. */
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
