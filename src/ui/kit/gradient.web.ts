export const gradient = (colors: readonly string[]) => ({
  backgroundImage: `linear-gradient(90deg, ${colors.join(', ')})`,
});
