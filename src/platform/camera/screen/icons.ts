/** Strokes on a field of 24 by 24. */
export const icons = {
  cross: 'M6 6 18 18 M18 6 6 18',
  turn: 'M4 12a8 8 0 0 1 13.7-5.6L20 8.5 M20 4v4.5h-4.5 M20 12a8 8 0 0 1-13.7 5.6L4 15.5 M4 20v-4.5h4.5',
};

export type IconName = keyof typeof icons;
