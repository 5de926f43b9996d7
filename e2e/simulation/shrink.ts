import type { Step } from './day';

/** The shortest day that still breaks the promise in the same way, found by leaving steps out. */
export async function shrink(day: readonly Step[], isStillSo: (day: readonly Step[]) => Promise<boolean>): Promise<readonly Step[]> {
  let shortest = day;
  for (let size = Math.ceil(day.length / 2); size >= 1; size = size > 1 ? Math.ceil(size / 2) : 0) {
    for (let from = shortest.length - size; from > -size; from -= size) {
      const shorter = shortest.filter((_, index) => index < from || index >= from + size);
      if (shorter.length < shortest.length && (await isStillSo(shorter))) shortest = shorter;
    }
  }
  return shortest;
}
