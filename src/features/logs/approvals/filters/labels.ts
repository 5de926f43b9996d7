/*
 * Gives the filter groups and their entries the words shown to the user. Group titles come from a
 * fixed table of translation keys; an entry is translated if its id is one of the two for who
 * asks, and otherwise shows the name it came with.
 */
import type { Translate, TranslationKey } from '@/languages';
import type { ApprovalFilterType, FilterEntry } from '@/store/types';
import { employeeEntry, supervisorEntry } from '../regularisationType';

export const filterTypes: Record<ApprovalFilterType, TranslationKey> = {
  REQUEST_BY: 'fendra_app.team_page.regularisation_approvals.request_by',
  LOCATION: 'fendra_app.team_page.regularisation_approvals.location',
  FUNCTION_ROLE: 'fendra_app.team_page.regularisation_approvals.function_and_role',
  VENDOR: 'fendra_app.team_page.regularisation_approvals.vendor',
  SUB_VENDOR: 'fendra_app.team_page.regularisation_approvals.sub_vendor',
};

/**
 * The undefined in the type makes callers handle ids that aren't listed, such as those of sites
 * and vendors.
 */
const whoAsks: Record<string, TranslationKey | undefined> = {
  [employeeEntry.id]: 'fendra_app.team_page.regularisation_approvals.employee',
  [supervisorEntry.id]: 'fendra_app.team_page.regularisation_approvals.supervisor',
};

export const entryName = ({ id, name }: FilterEntry, translate: Translate) => {
  const key = whoAsks[id];
  return key ? translate(key) : name;
};
