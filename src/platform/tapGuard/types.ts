import type { ViewProps } from 'react-native';

/**
 * Between two screens or sheets a tap may land on what wasn't there when the finger set out, such as the second of a
 * hurried pair. For a moment after each change taps count for nothing.
 */
export interface TapGuard {
  start(): void;
  /** For the view that holds everything in a window. */
  holder: Pick<ViewProps, 'onStartShouldSetResponderCapture'>;
}
