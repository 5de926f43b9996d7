/*
 * Derives both movements of a layer from one progress value, so the dimming and the content can't
 * drift apart. The direction picks the timing, and `isShown` is handed on for the owner to decide
 * what to render.
 */
import { Animated, Easing } from 'react-native';
import { deviceHeight } from '@/ui/theme';
import { usePresence } from '../usePresence';
import type { Slide } from './slide.types';

const coming = { duration: 240, easing: Easing.out(Easing.cubic), useNativeDriver: true };
const leaving = { duration: 180, easing: Easing.in(Easing.cubic), useNativeDriver: true };

export const SlidingView = Animated.View;

export function useSlide(isOpen: boolean, isSliding: boolean): Slide {
  const { isShown, progress } = usePresence(isOpen, isOpen ? coming : leaving);
  // At progress 0 the content lies a full device height down, at 0.5 half of that, at 1 in place.
  // Without sliding both ends are 0, and only the dimming changes.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [isSliding ? deviceHeight : 0, 0] });
  return { isShown, dim: { opacity: progress }, content: { transform: [{ translateY }] } };
}
