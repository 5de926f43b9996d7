import { useEffect, useState, type RefObject } from 'react';
import { Keyboard, type View } from 'react-native';

/** How far the keyboard reaches over a view. Android's window keeps its size when it comes. */
export function useKeyboardOverlap(view: RefObject<View | null>): number {
  const [overlap, setOverlap] = useState(0);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY } }) =>
        view.current?.measureInWindow((_x, y, _width, height) => setOverlap(Math.max(0, y + height - screenY))),
      ),
      Keyboard.addListener('keyboardDidHide', () => setOverlap(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [view]);
  return overlap;
}
