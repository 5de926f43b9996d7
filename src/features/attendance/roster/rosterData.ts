/*
 * Requests one's own roster for a period and regroups it for display. The answer is normalised by
 * `readSites` and kept in the store by tenure; `formatRosterData` later turns those sites into one
 * section per day.
 */
import { config } from '@/platform/config';
import { addressOf, readEntries, readList, request, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { Day, RosterAssignment, RosterSite, RosterTenure } from '@/store/types';

interface RosterQuestion {
  startDate: Day;
  endDate: Day;
  key?: string;
  type: RosterTenure;
}

/**
 * A missing answer, roster or shift list is read as an empty one, so the grouping below always
 * gets arrays.
 */
const readSites = (answer: unknown): RosterSite[] =>
  readList<RosterSite>(answer || []).map((site) => ({
    ...site,
    rosterData: readEntries<RosterAssignment>(site.rosterData ?? [], 'assignDate'),
    shiftData: readEntries(site.shiftData ?? [], '_id'),
  }));

/** Loads one's own roster of a period. */
export const getRosterData = ({ startDate, endDate, key = 'roster', type }: RosterQuestion): AppThunk<Promise<Outcome<unknown>>> =>
  request({
    transaction: 'Roster info',
    method: 'POST',
    url: addressOf(config.BASE_TAVREL_URL)`/emp/roster-info?startDate=${startDate}&endDate=${endDate}`,
    hasClient: true,
    key,
    kinds: { load: actionTypes.ROSTER_LAOD, data: actionTypes.ROSTER_DATA, error: actionTypes.ROSTER_ERROR },
    record: 'roster',
    tenure: type,
    toPayload: readSites,
  });

export interface RosterSection {
  date: Day;
  data: (RosterAssignment & { siteName: string })[];
}

/** The assignments by day, earliest first, and the shifts that they name. */
export function formatRosterData(sites: readonly RosterSite[] = []) {
  const sections = new Map<Day, RosterSection>();
  for (const { siteName, rosterData = [] } of sites)
    for (const assignment of rosterData) {
      const date = assignment.assignDate;
      // The section is shared by all sites with that date. Assignments are added in the order of
      // the sites, each carrying its site's name because the grouping by site is lost.
      const section = sections.get(date) ?? { date, data: [] };
      section.data.push({ ...assignment, siteName });
      sections.set(date, section);
    }
  // Map keys are unique, so no two sections have equal dates and the comparison needs no zero.
  // Dates written year first sort correctly as text. Shifts are joined without removing
  // duplicates.
  return {
    rosterLogs: [...sections.values()].sort((one, other) => (one.date < other.date ? -1 : 1)),
    shiftList: sites.flatMap(({ shiftData = [] }) => shiftData),
  };
}
