import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/store';
import type { MembersQuestion } from '../service/members';
import type { TeamFilterSelection } from '../types';
import { noFilters } from './filterSelection';
import { idsOf } from './idsOf';

/** Ids of the sites whose people the supervisor may see. The same list again after a reload that changes nothing. */
export const usePermittedSites = () => useAppSelector(({ team }) => team.permittedSites, shallowEqual);

/** The members at the chosen sites and roles; without a chosen site, at those that the supervisor may see. */
export function memberQuestion(
  permittedSites: readonly string[],
  { site, role }: TeamFilterSelection = noFilters,
  managerId?: string,
): MembersQuestion {
  return {
    filterTags: { role: idsOf(role), site: site.length > 0 ? idsOf(site) : permittedSites },
    reprteeId: managerId,
  };
}
