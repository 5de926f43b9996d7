import type { VectorShape } from './types';

/** Shapes from Lucide (ISC licence), on 24 by 24 units, for pages that are opened later than the tabs. */
export const sheetOutline: VectorShape = {
  path: 'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.704.706l3.588 3.588A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2z',
};

export const sheet: readonly VectorShape[] = [sheetOutline, { path: 'M14 2v5a1 1 0 0 0 1 1h5' }];

export const writtenSheet: readonly VectorShape[] = [...sheet, { path: 'M10 9H8' }, { path: 'M16 13H8' }, { path: 'M16 17H8' }];

export const idCard: readonly VectorShape[] = [
  { path: 'M16 10h2' },
  { path: 'M16 14h2' },
  { path: 'M13 19a4 4 0 0 0-8 0' },
  { circle: [9, 12, 3] },
  { path: 'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2z' },
];
