/*
 * Asks for a single organisation by posting a list with just its id, and reduces the answered list
 * to its first entry. The store gets one summary, or undefined when the list is empty.
 */
import { config } from '@/platform/config';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { OrgSummary } from '@/store/types';
import { readList, request, type Outcome } from '../requests';

/** Name, colour and industry of the organisation. */
export const getOrgInfo = (key: string, orgId: string): AppThunk<Promise<Outcome<OrgSummary[]>>> =>
  request({
    transaction: 'Org list',
    key: key || 'org',
    kinds: { load: actionTypes.ORG_LOAD, data: actionTypes.ORG_INFO, error: actionTypes.ORG_ERROR },
    method: 'POST',
    url: `${config.BASE_CUST_URL}/org-list`,
    body: { orgIds: [orgId] },
    toPayload: (list: OrgSummary[]) => readList<OrgSummary>(list, 'name')[0],
  });
