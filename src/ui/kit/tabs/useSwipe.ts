import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

/** In points. A shorter movement is no swipe. */
const shortest = 32;

/** Dragging a mouse over a text selects it, and is no swipe. */
const isMouse = ({ nativeEvent }: GestureResponderEvent) => String((nativeEvent as { type?: string }).type).startsWith('mouse');

/** Runs for a swipe: to the left a step on, to the right a step back. */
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
