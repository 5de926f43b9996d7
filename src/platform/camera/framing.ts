import { type Area, centreOf, guideIn, holds } from './geometry';

export interface Face extends Area {
  /** Between the lids, as a share of the eye's width; the wider eye's. Absent while eyes aren't looked for. */
  eyeOpening?: number;
}

export type Framing = 'nobody' | 'tooDark' | 'tooFar' | 'several' | 'aside' | 'framed';

export interface Framed {
  framing: Framing;
  /** Those that a capture would take, from left to right. */
  faces: readonly Face[];
}

/** Widths, as shares of the guide's and of the area in sight. */
const leastOwnWidth = 0.4;
const leastOthersWidth = 0.13;
/** A smaller face than this, compared with the largest one, belongs to somebody in the background. */
const rivalWidth = 0.7;

const none = (framing: Framing): Framed => ({ framing, faces: [] });

export function frameOne(faces: readonly Face[], inSight: Area): Framed {
  const guide = guideIn(inSight);
  const [nearest, next] = faces
    .filter((face) => holds(inSight, centreOf(face)))
    .sort((one, other) => other.width - one.width);
  if (!nearest) return none('nobody');
  if (nearest.width < guide.width * leastOwnWidth) return none('tooFar');
  if (next && next.width > nearest.width * rivalWidth) return none('several');
  return holds(guide, centreOf(nearest)) ? { framing: 'framed', faces: [nearest] } : none('aside');
}

export function frameAll(faces: readonly Face[], inSight: Area): Framed {
  const seen = faces.filter((face) => holds(inSight, centreOf(face)));
  const near = seen.filter((face) => face.width >= inSight.width * leastOthersWidth);
  if (!near.length) return none(seen.length ? 'tooFar' : 'nobody');
  return { framing: 'framed', faces: near.sort((one, other) => one.x - other.x) };
}

/** Frames the largest face, else the area of the guide, for somebody whose face the rules keep refusing. */
export function frameAnyway(faces: readonly Face[], inSight: Area): readonly Face[] {
  const nearest = faces
    .filter((face) => holds(inSight, centreOf(face)))
    .reduce<Face | undefined>((widest, face) => (widest && widest.width >= face.width ? widest : face), undefined);
  return [nearest ?? guideIn(inSight)];
}
