import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, type GestureResponderHandlers } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';

/** In points. A shorter movement is a tap. */
const tapRoom = 6;
/** In points. A drag that ends further down closes the sheet. */
const enough = 60;

/** Lets a sheet follow the finger that pulls it down, and closes it when it was pulled far enough. */
export function useDragDown(isOpen: boolean, onClose?: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const start = useRef(0);
  useEffect(() => {
    if (isOpen) offset.setValue(0);
  }, [isOpen, offset]);

  const way = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - start.current;
  const settle = () => Animated.timing(offset, { toValue: 0, duration: 120, useNativeDriver }).start();
  const handlers: GestureResponderHandlers = {
    onStartShouldSetResponderCapture({ nativeEvent }) {
      start.current = nativeEvent.pageY;
      return false;
    },
    onStartShouldSetResponder: () => onClose !== undefined,
    onMoveShouldSetResponder: (event) => onClose !== undefined && way(event) > tapRoom,
    onResponderMove: (event) => offset.setValue(Math.max(0, way(event))),
    onResponderRelease: (event) => (way(event) > enough ? onClose?.() : settle()),
    onResponderTerminate: settle,
  };
  return { handlers, offset };
}
