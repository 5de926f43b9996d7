import { vectors } from '@/ui/pictures/vector';
import { idCard } from '@/ui/pictures/vector/papers';
import type { VectorShape } from '@/ui/pictures/vector/types';

/** Line pictures of the marking screen: shapes from Lucide (ISC licence), on 24 by 24 units. */
export const shapes = {
  place: [
    {
      path: 'M20 10c0 4.993-5.539 10.193-7.399 11.799a1 1 0 0 1-1.202 0C9.539 20.193 4 14.993 4 10a8 8 0 0 1 16 0',
    },
    { circle: [12, 10, 3] },
  ],
  noPlace: [
    { path: 'M12.75 7.09a3 3 0 0 1 2.16 2.16' },
    {
      path: 'M17.072 17.072c-1.634 2.17-3.527 3.912-4.471 4.727a1 1 0 0 1-1.202 0C9.539 20.193 4 14.993 4 10a8 8 0 0 1 1.432-4.568',
    },
    { path: 'm2 2 20 20' },
    { path: 'M8.475 2.818A8 8 0 0 1 20 10c0 1.183-.31 2.377-.81 3.533' },
    { path: 'M9.13 9.13a3 3 0 0 0 3.74 3.74' },
  ],
  noNetwork: vectors.offline,
  shift: [
    { path: 'M8 2v4' },
    { path: 'M16 2v4' },
    { path: 'M5 4h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2z' },
    { path: 'M3 10h18' },
  ],
  role: idCard,
  face: [
    { path: 'M3 7V5a2 2 0 0 1 2-2h2' },
    { path: 'M17 3h2a2 2 0 0 1 2 2v2' },
    { path: 'M21 17v2a2 2 0 0 1-2 2h-2' },
    { path: 'M7 21H5a2 2 0 0 1-2-2v-2' },
    { path: 'M8 14s1.5 2 4 2 4-2 4-2' },
    { path: 'M9 9h.01' },
    { path: 'M15 9h.01' },
  ],
  back: [{ path: 'm12 19-7-7 7-7' }, { path: 'M19 12H5' }],
  down: [{ path: 'm6 9 6 6 6-6' }],
  plus: [{ path: 'M5 12h14' }, { path: 'M12 5v14' }],
  tick: [{ path: 'M20 6 9 17l-5-5' }],
} as const satisfies Record<string, readonly VectorShape[]>;
