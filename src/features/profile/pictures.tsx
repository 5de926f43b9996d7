import { Vector } from '@/ui/pictures/vector';
import type { VectorShape } from '@/ui/pictures/vector/types';
import { colors, normalScale } from '@/ui/theme';

/** Shapes from Lucide (ISC licence), on 24 by 24 units. */
const shapes = {
  document: [
    {
      path: 'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.704.706l3.588 3.588A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2z',
    },
    { path: 'M14 2v5a1 1 0 0 0 1 1h5' },
    { path: 'M10 9H8' },
    { path: 'M16 13H8' },
    { path: 'M16 17H8' },
  ],
  card: [
    { path: 'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2z' },
    { circle: [9, 12, 3] },
    { path: 'M13 19a4 4 0 0 0-8 0' },
    { path: 'M16 10h2' },
    { path: 'M16 14h2' },
  ],
} as const satisfies Record<string, readonly VectorShape[]>;

export const DocumentIcon = () => (
  <Vector shapes={shapes.document} size={normalScale(40)} color={colors.primaryBlue} isFilled />
);
export const OfficialDetailsSvg = () => <Vector shapes={shapes.card} size={normalScale(24)} color={colors.primaryBlue} />;
