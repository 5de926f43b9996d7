import type { MarkingImage, MarkingType } from '@/store/types';
import { isFailedType, isKnownType } from '../marking/typesContent';

/** One card: a result type, the faces on their way, the stored ones, or those refused for a reason without a type. */
export type GroupKey = MarkingType | 'SENDING' | 'STORED' | 'REFUSED' | 'MARKED';

function keyOf({ loading, isStored, error, status }: MarkingImage, isAnyStored: boolean): GroupKey {
  if (loading) return 'SENDING';
  if (isStored || (isAnyStored && !error)) return 'STORED';
  if (isKnownType(status) && (!error || isFailedType(status))) return status;
  return error ? 'REFUSED' : 'MARKED';
}

/** The faces of a group by what became of them, in the camera's order. */
export function groupFaces(images: readonly MarkingImage[]): Map<GroupKey, MarkingImage[]> {
  const isAnyStored = images.some(({ isStored }) => isStored);
  const groups = new Map<GroupKey, MarkingImage[]>();
  for (const image of images) {
    const key = keyOf(image, isAnyStored);
    groups.set(key, [...(groups.get(key) ?? []), image]);
  }
  return groups;
}

/** Every face was marked, or will be by the sync. */
export const isAllDone = (images: readonly MarkingImage[]): boolean =>
  images.length > 0 && images.every(({ loading, isStored, error }) => !loading && (isStored || !error));
