import type { ViewProps } from 'react-native';

/**
 * Ignores taps for a moment after a screen or sheet has changed. Such a tap, often the second of a double tap, would
 * land on something that wasn't there when the finger moved.
 */
export interface TapGuard {
  start(): void;
  /** For the view that holds everything in a window. */
  holder: Pick<ViewProps, 'onStartShouldSetResponderCapture'>;
}
