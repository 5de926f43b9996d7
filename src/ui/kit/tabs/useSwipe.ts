import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

/** In points; less is a finger that trembles. */
const shortest = 32;

/** A mouse that is drawn over a text marks it. */
const isMouse = ({ nativeEvent }: GestureResponderEvent) => String((nativeEvent as { type?: string }).type).startsWith('mouse');

/** Follows a finger that is drawn sideways: to the left is a step on, to the right a step back. */
export function useSwipe(onSwipe: (step: 1 | -1) => void): GestureResponderHandlers {
  const start = useRef({ pageX: 0, pageY: 0 });
  const way = ({ nativeEvent }: GestureResponderEvent) => ({
    x: nativeEvent.pageX - start.current.pageX,
    y: nativeEvent.pageY - start.current.pageY,
  });
  return {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }) {
      start.current = { pageX, pageY };
      return false;
    },
    onMoveShouldSetResponder(event) {
      const { x, y } = way(event);
      return !isMouse(event) && Math.abs(x) > shortest && Math.abs(x) > 2 * Math.abs(y);
    },
    onResponderRelease: (event) => onSwipe(way(event).x < 0 ? 1 : -1),
  };
}
