/**
 * Builds a CSS gradient through the colours in their given order.
 */
export const gradient = (colors: readonly string[], direction = 'to right') => ({
  backgroundImage: `linear-gradient(${direction}, ${colors.join(', ')})`,
});
