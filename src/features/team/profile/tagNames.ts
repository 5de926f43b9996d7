import type { TagRecord } from '@/store/types';

/** Stands where there is nothing to show. */
export const nothing = '-- --';

/** Sites or roles in one line: of more than two, the first and the number of the others. */
export function tagNames(tags: readonly Partial<TagRecord>[]): string {
  const [first] = tags;
  if (!first?.name) return nothing;
  return tags.length > 2 ? `${first.name} + ${tags.length - 1}` : tags.map(({ name }) => name).join(', ');
}
