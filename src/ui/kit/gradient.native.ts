import type { ViewStyle } from 'react-native';

/** A gradient from the left edge to the right one, unless another way is given. A colour may say where it stops. */
export const gradient = (colors: readonly string[], direction = 'to right'): ViewStyle => ({
  experimental_backgroundImage: `linear-gradient(${direction}, ${colors.join(', ')})`,
});
