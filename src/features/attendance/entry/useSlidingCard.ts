import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';

const below = 600;
const outOfSight = 800;

/** Slides the card in at the first step, and out or in again at each further one. */
export function useSlidingCard(...steps: readonly unknown[]): Animated.Value {
  const [offset] = useState(() => new Animated.Value(below));
  const isNextIn = useRef(true);
  useEffect(() => {
    const motion = Animated.spring(offset, {
      toValue: isNextIn.current ? 0 : outOfSight,
      tension: 2,
      friction: 8,
      velocity: 1,
      delay: 500,
      useNativeDriver,
    });
    isNextIn.current = !isNextIn.current;
    motion.start();
    return () => motion.stop();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the steps are the dependencies
  }, [offset, ...steps]);
  return offset;
}
