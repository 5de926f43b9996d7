import { config } from '@/platform/config';
import { dayjs, toDay, type Dayjs } from '@/services/dates';
import { addressOf, readList, type Call } from '@/services/requests';
import type { Day, RosterDay, Site, SiteLogs } from '@/store/types';
import { ask } from './ask';

/** In milliseconds. */
const logsTimeout = 10_000;
const address = addressOf(config.BASE_TAVREL_URL);

export interface Days {
  startDate: Day;
  endDate: Day;
}

export const getNextDay = (): Dayjs => dayjs().add(1, 'day');

/** From yesterday to tomorrow: a shift over midnight belongs to the day on which it begins. */
export const daysAroundToday = (): Days => ({
  startDate: toDay(dayjs().subtract(1, 'day')),
  endDate: toDay(getNextDay()),
});

interface RosterCall extends Days {
  orgId?: string;
  empId?: string;
  siteIds: readonly string[];
}

export const rosterCall = ({ orgId, empId, siteIds, startDate, endDate }: RosterCall): Call => ({
  transaction: 'Emp roster',
  method: 'POST',
  url: address`/org/${orgId}/emp/${empId}/roster?startDate=${startDate}&endDate=${endDate}`,
  body: { siteIds },
});

export const logsCall = ({ startDate, endDate }: Days): Call => ({
  transaction: 'Today tomorrow logs',
  url: address`/emp/logs-info?startDate=${startDate}&endDate=${endDate}`,
});

export const readRoster = (body: unknown): RosterDay[] => readList<RosterDay>(body);

export const readLogs = (body: unknown): SiteLogs[] => readList<SiteLogs>(body, 'siteId');

interface RosterQuery extends Days {
  sites: readonly Site[];
  orgId: string;
  empId: string;
}

/**
 * What the roster names at those of the sites that keep to it; nothing when it can't be had. It is handed back: the
 * dashboard's `getEmpRosterData` puts it into the store.
 */
export async function getEmpRosterData({ sites, ...query }: RosterQuery): Promise<RosterDay[] | null | undefined> {
  const siteIds = sites.filter(({ enforceRoster }) => enforceRoster).map(({ siteId }) => siteId);
  return ask(rosterCall({ ...query, siteIds }), readRoster);
}

/** The logs by site; null when the service won't tell, undefined when it said nothing in time. */
export const getLogsInfo = (days: Days, timeout = logsTimeout): Promise<SiteLogs[] | null | undefined> =>
  ask({ ...logsCall(days), timeout }, readLogs);
