/*
 * Checks the scales and sizes on windows of chosen measures, and the rules that the style tables
 * keep. `themeOn` loads the theme afresh for each window, because the frame is read on import.
 */
import { letters } from '@/platform/letters';
import { atomicStyles } from './atomicStyles';
import { font } from './font';
import { STATUS_BAR_COLORS } from './statusBarColors';

function themeOn(width: number, height: number) {
  let theme!: typeof import('./index');
  // Gives the modules a registry of their own, so that `./index` and its frame are evaluated
  // again. The spy has to be set before that, and on this registry's own `react-native`.
  jest.isolateModules(() => {
    const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
    theme = jest.requireActual('./index');
  });
  return theme;
}

test.each([
  [375, 667, 'normalScale', -20, -20],
  [375, 667, 'normalize', 2.5, 3],
  [750, 667, 'normalScale', 16, 32],
  [750, 667, 'moderateScale', 16, 24],
  [390, 667, 'normalize', 15, 16],
  [360, 667, 'normalize', 24, 23],
  [360, 667, 'normalize', 1, 1],
  [375, 800, 'verticalScale', 20, 23.988],
] as const)('on a window of %d by %d, %s(%d) is %d', (width, height, scale, length, expected) => {
  expect(themeOn(width, height)[scale](length)).toBeCloseTo(expected, 3);
});

test('sizes follow the height of the window', () => {
  expect(themeOn(375, 760).size[16]).toBe(16);
  expect(themeOn(375, 1520).size[16]).toBe(32);
  // Scaled by 568 / 760, 40 gives 29.9 and rounds to 30. 8 and 12 would fall to 6 and 9, but a
  // step up to 12 never goes below itself.
  expect(themeOn(320, 568).size).toMatchObject({ 8: 8, 12: 12, 16: 12, 40: 30 });
});

test('each atomic style sets one property alone', () => {
  expect(Object.entries(atomicStyles).filter(([, style]) => Object.keys(style).length !== 1)).toEqual([]);
});

test('each set of status-bar colours is known by its first colour', () => {
  const first = Object.values(STATUS_BAR_COLORS).map(([color]) => color);
  expect(new Set(first).size).toBe(first.length);
});

test('what lies over the screens is written in the same faces', () => {
  expect(letters).toEqual({ regular: font.interReg, semiBold: font.interSemiBold, bold: font.interBold });
});
