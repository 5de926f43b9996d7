/*
 * Keeps the line pictures as plain data and passes `Vector` on: a caller picks a list of shapes
 * here and hands it to that component, which draws them in order as paths or circles. A circle is
 * its centre and radius, so `[10, 8, 5]` reaches from 5 to 15 across and from 3 to 13 down.
 */
import type { VectorShape } from './types';

export { Vector } from './Vector';

/** Line pictures drawn in code: shapes from Lucide (ISC licence), on 24 by 24 units. */
export const vectors = {
  home: [
    { path: 'M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z' },
    { path: 'M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8' },
  ],
  feeds: [
    { path: 'M4 22h16a2 2 0 0 0 2-2V4a2 2 0 0 0-2-2H8a2 2 0 0 0-2 2v16a2 2 0 0 1-4 0v-9a2 2 0 0 1 2-2h2' },
    { path: 'M11 6h6a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-6a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1z' },
    { path: 'M18 14h-8' },
    { path: 'M15 18h-5' },
  ],
  team: [
    { path: 'M18 21a8 8 0 0 0-16 0' },
    { circle: [10, 8, 5] },
    { path: 'M22 20c0-3.37-2-6.5-4-8a5 5 0 0 0-.45-8.3' },
  ],
  bell: [
    {
      path: 'M3.262 15.326A1 1 0 0 0 4 17h16a1 1 0 0 0 .74-1.673C19.41 13.956 18 12.499 18 8A6 6 0 0 0 6 8c0 4.499-1.411 5.956-2.738 7.326',
    },
    { path: 'M10.268 21a2 2 0 0 0 3.464 0' },
  ],
  person: [{ circle: [12, 12, 10] }, { circle: [12, 11, 4] }, { path: 'M17.925 20.056a6 6 0 0 0-11.851.001' }],
  help: [{ circle: [12, 12, 10] }, { path: 'M9 9.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5' }, { path: 'M12 17h.01' }],
  headset: [
    {
      path: 'M3 11h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zm0 0a9 9 0 1 1 18 0m0 0v5a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2v-3a2 2 0 0 1 2-2z',
    },
    { path: 'M21 16v2a4 4 0 0 1-4 4h-5' },
  ],
  offline: [
    { path: 'M12 20h.01' },
    { path: 'M8.5 16.429a5 5 0 0 1 7 0' },
    { path: 'M5 12.859a10 10 0 0 1 5.17-2.69' },
    { path: 'M19 12.859a10 10 0 0 0-2.007-1.523' },
    { path: 'M2 8.82a15 15 0 0 1 4.177-2.643' },
    { path: 'M22 8.82a15 15 0 0 0-11.288-3.764' },
    { path: 'm2 2 20 20' },
  ],
  chevronRight: [{ path: 'm9 18 6-6-6-6' }],
  close: [{ path: 'M18 6 6 18' }, { path: 'm6 6 12 12' }],
} as const satisfies Record<string, readonly VectorShape[]>;

/**
 * The union of the keys above, so a new entry becomes a valid name by itself. It works because
 * `satisfies` checks the shapes without widening the keys; an annotation as `Record<string, ...>`
 * would let any string pass.
 */
export type VectorName = keyof typeof vectors;
