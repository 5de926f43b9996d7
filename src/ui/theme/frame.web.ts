import { Dimensions } from 'react-native';
import { columnWidth } from './columnWidth';
import type { Frame } from './frame.types';

// A browser's own bars shrink the window, and a monitor's is far higher than any phone:
// unbounded, texts would be unreadable on the one and huge on the other.
const lowest = 700;
const highest = 844;

const window = Dimensions.get('window');
// A tab that opens behind another can have no size yet.
const width = window.width || columnWidth;
const height = window.height || highest;

export const frame: Frame = {
  width: Math.min(width, columnWidth),
  height,
  scaleHeight: Math.min(Math.max(height, lowest), highest),
};
