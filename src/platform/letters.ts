const inter = (face: string, fontWeight: '400' | '600' | '700') => ({ fontFamily: `Inter-${face}`, fontWeight }) as const;

/** The app's typeface for what lies over its screens. The theme loads the faces, by these names. */
export const letters = {
  regular: inter('Regular', '400'),
  semiBold: inter('SemiBold', '600'),
  bold: inter('Bold', '700'),
};

/** The same for a style sheet. The size may have a line's height behind it: "14px/20px". */
export function cssFont(face: keyof typeof letters, size: string): string {
  const { fontFamily, fontWeight } = letters[face];
  return `${fontWeight} ${size} ${fontFamily}, system-ui, sans-serif`;
}
