import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Slide } from './slide.types';

export const SlidingView = View;

/** In milliseconds. */
const [coming, leaving] = [240, 180];

const move = (steps: object, time: number, pace: string) =>
  ({
    animationKeyframes: steps,
    animationDuration: `${time}ms`,
    animationTimingFunction: pace,
    animationFillMode: 'forwards',
  }) as ViewStyle;

const faded = { opacity: 0 };
const below = { transform: 'translateY(100vh)' }; // the content may still grow: its own height would start it anew

const styles = StyleSheet.create({
  fadeIn: move({ from: faded }, coming, 'ease-out'),
  fadeOut: move({ to: faded }, leaving, 'ease-in'),
  slideIn: move({ from: below }, coming, 'ease-out'),
  slideOut: move({ to: below }, leaving, 'ease-in'),
});

/** The browser moves both by itself: React Native's animations would make the first load larger by a twentieth. */
export function useSlide(isOpen: boolean, isSliding: boolean): Slide {
  const [isShown, setIsShown] = useState(isOpen);
  if (isOpen && !isShown) setIsShown(true);
  useEffect(() => {
    if (isOpen) return undefined;
    const timer = setTimeout(() => setIsShown(false), leaving);
    return () => clearTimeout(timer);
  }, [isOpen]);
  const slide = isOpen ? styles.slideIn : styles.slideOut;
  return { isShown, dim: isOpen ? styles.fadeIn : styles.fadeOut, content: isSliding ? slide : {} };
}
