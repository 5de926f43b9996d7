import { useMemo } from 'react';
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
}

/** Whom the list is about. It stays the same object until that changes. */
export function useMemberQuestion({ isFacePending, filters, managerId }: Members): MembersQuestion {
  const permittedSites = usePermittedSites();
  return useMemo(() => {
    const question = memberQuestion(permittedSites, filters, managerId);
    return isFacePending ? { filterTags: question.filterTags } : question;
  }, [permittedSites, filters, managerId, isFacePending]);
}
