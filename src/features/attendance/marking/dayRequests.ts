import { config } from '@/platform/config';
import { addressOf } from '@/services/requests';
import type { Day, RosterDay, Site, SiteLogs } from '@/store/types';
import { ask } from './ask';

const logsTimeout = 10_000;
const address = addressOf(config.BASE_TAVREL_URL);

interface Days {
  startDate: Day;
  endDate: Day;
}

interface RosterQuery extends Days {
  sites: readonly Site[];
  orgId: string;
  empId: string;
}

/** What the roster names at those of the sites that keep to it; null when it can't be had. */
export async function getEmpRosterData({ sites, orgId, empId, startDate, endDate }: RosterQuery): Promise<RosterDay[] | null> {
  const siteIds = sites.filter(({ enforceRoster }) => enforceRoster).map(({ siteId }) => siteId);
  const roster = await ask<RosterDay[] | ''>({
    transaction: 'Emp roster',
    method: 'POST',
    url: address`/org/${orgId}/emp/${empId}/roster?startDate=${startDate}&endDate=${endDate}`,
    body: { siteIds },
  });
  return roster === null ? null : roster || [];
}

/** The logs by site; null when they can't be had in time. */
export const getLogsInfo = ({ startDate, endDate }: Days): Promise<SiteLogs[] | null> =>
  ask<SiteLogs[]>({
    transaction: 'Today tomorrow logs',
    url: address`/emp/logs-info?startDate=${startDate}&endDate=${endDate}`,
    timeout: logsTimeout,
  });
