import type { Animated, ViewStyle } from 'react-native';

type MovingStyle = Animated.WithAnimatedObject<ViewStyle>;

/** Fades in what dims the screen and slides the content over it, and out again. */
export interface Slide {
  /** Also while it is leaving. */
  isShown: boolean;
  dim: MovingStyle;
  content: MovingStyle;
}
