import { useMemo, useState } from 'react';
import { getEmployeeCount, getEmployeePage, getPendingFaceRegCount, getPendingFaceRegList } from '../service/members';
import type { MembersQuestion } from '../service/members';
import { memberQuestion, usePermittedSites } from '../shared/memberQuestion';
import type { TeamFilterSelection } from '../types';

const all = {
  count: 'totalEmpCount',
  getCount: getEmployeeCount,
  getPage: getEmployeePage,
} as const;

const withoutFace = {
  count: 'totalFaceRegPendingCount',
  getCount: getPendingFaceRegCount,
  getPage: getPendingFaceRegList,
} as const;

/** Where a list of members comes from: all of them, or only those without a face. */
export const modeOf = (isFacePending: boolean) => (isFacePending ? withoutFace : all);

interface Members {
  isFacePending: boolean;
  filters: TeamFilterSelection;
  managerId?: string;
  /** The page waits for the supervisor's sites before it begins. */
  isWaiting: boolean;
}

/**
 * Whom the list is about: the same object until that changes. A phone that is slow to find its position gets its sites
 * when the list is there already. They change nothing then, as a new list would begin at its top again.
 */
export function useMemberQuestion({ isFacePending, filters, managerId, isWaiting }: Members): MembersQuestion {
  const sites = usePermittedSites();
  const [begun, begin] = useState({ sites, filters, isWaiting });
  const isNew = begun.filters !== filters || (begun.isWaiting && (!isWaiting || begun.sites !== sites));
  if (isNew) begin({ sites, filters, isWaiting });
  return useMemo(() => {
    const question = memberQuestion(begun.sites, filters, managerId);
    return isFacePending ? { filterTags: question.filterTags } : question;
  }, [begun.sites, filters, managerId, isFacePending]);
}
