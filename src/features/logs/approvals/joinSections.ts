import type { ApprovalSection } from '@/store/types';

/**
 * Adds a page's requests to their days, and new days at the end. A request that comes again with a later page keeps its
 * place.
 */
export function joinSections(stored: readonly ApprovalSection[] = [], page: readonly ApprovalSection[]): ApprovalSection[] {
  const known = new Set(stored.flatMap(({ data }) => data.map(({ logId }) => logId)));
  const sections = new Map(stored.map((section) => [section.regualrisedDate, section]));
  for (const { regualrisedDate, data } of page) {
    const added = data.filter(({ logId }) => !known.has(logId));
    if (added.length === 0) continue;
    sections.set(regualrisedDate, { regualrisedDate, data: [...(sections.get(regualrisedDate)?.data ?? []), ...added] });
  }
  return [...sections.values()];
}
