/*
 * Checks the overlap that the hook computes, with a stubbed keyboard and a view of fixed place.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, type View } from 'react-native';
import { useKeyboardOverlap } from './useKeyboardOverlap';

it('tells how much of a view the keyboard covers', () => {
  const tell = new Map<string, (event: KeyboardEvent) => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    tell.set(name, listener);
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  // The view begins at 31 and is 597 high, so its lower edge is at 628.
  const measureInWindow: View['measureInWindow'] = (tellPlace) => tellPlace(0, 31, 360, 597);
  const { result } = renderHook(() => useKeyboardOverlap({ current: { measureInWindow } as View }));
  const show = (screenY: number) => act(() => tell.get('keyboardDidShow')!({ endCoordinates: { screenY } } as KeyboardEvent));
  const overlaps = [460, 400, 700].map((screenY) => (show(screenY), result.current));
  // 628 - 460 = 168 and 628 - 400 = 228; a keyboard starting at 700 would give -72, which is held
  // at 0.
  expect(overlaps).toEqual([168, 228, 0]);
  // Makes the overlap 168 again, so that hiding has something to reset.
  show(460);
  act(() => tell.get('keyboardDidHide')!({} as KeyboardEvent));
  expect(result.current).toBe(0);
});
