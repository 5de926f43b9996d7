import type { TagRecord } from '@/store/types';

/** Shows where there is no value. */
export const nothing = '-- --';

/** Sites or roles in one line: of more than two, the first and the number of the others. */
export function tagNames(tags: readonly Partial<TagRecord>[]): string {
  const [first] = tags;
  if (!first?.name) return nothing;
  return tags.length > 2 ? `${first.name} + ${tags.length - 1}` : tags.map(({ name }) => name).join(', ');
}
