import { Vector } from '@/ui/pictures/vector';
import { colors, size } from '@/ui/theme';

/** A person with a cancel mark, from Lucide (ISC licence). */
const shapes = [
  { path: 'M16 21v-2a4 4 0 0 0-4-4H6a4 4 0 0 0-4 4v2' },
  { circle: [9, 7, 4] },
  { path: 'm17 8 5 5' },
  { path: 'm22 8-5 5' },
] as const;

export const PersonCancel = () => <Vector shapes={shapes} size={size[24]} color={colors.primaryBlue} />;
