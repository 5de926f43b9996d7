import type { ViewStyle } from 'react-native';

/** A gradient from the left edge to the right one. */
export const gradient = (colors: readonly string[]): ViewStyle => ({
  experimental_backgroundImage: `linear-gradient(90deg, ${colors.join(', ')})`,
});
