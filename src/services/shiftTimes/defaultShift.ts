import { dayReportsOf, type DayReport, type Shift, type Site, type SiteReports } from '@/store/types';
import { dayjs, today } from '../dates';
import { getFormattedShiftTime } from './clockTime';
import { isDayOff } from './daysOff';

const minutesOfDay = 1440;

/** The shift whose start is nearest to now; of two equally near ones the first. */
export function filterAndSelectNearestShift(shifts: Shift[]): Shift | undefined {
  const now = dayjs();
  let nearest = shifts[0];
  let shortestGap = minutesOfDay;
  for (const shift of shifts) {
    const gap = Math.abs(now.diff(getFormattedShiftTime(shift.startTime), 'minute'));
    if (gap < shortestGap) [nearest, shortestGap] = [shift, gap];
  }
  return nearest;
}

function chooseShift({ autoSelectShift, suggestedShift = [], shifts = [] }: Partial<Site>): Partial<Shift> {
  if (!autoSelectShift) return shifts[0] ?? {};
  return suggestedShift.length === 1 ? suggestedShift[0] : {};
}

function findDaysOff({ enforceRoster, siteId }: Partial<Site>, reports: SiteReports[]): DayReport[] {
  if (!enforceRoster) return [];
  const day = today();
  return dayReportsOf(reports.find((report) => report.siteId === siteId)).filter(
    ({ date, status }) => date === day && isDayOff(status),
  );
}

/**
 * What the dashboard chooses at first: the site that was chosen last, else the first one, with its shift and today's
 * day off there.
 */
export function getInitialSiteAndshift(
  sites: readonly Partial<Site>[] = [],
  reports: SiteReports[] = [],
  siteId = '',
  shouldReset = false,
) {
  const site = shouldReset || !siteId ? (sites[0] ?? {}) : sites.find((candidate) => candidate.siteId === siteId);
  return { site, shift: chooseShift(site ?? {}), currentDateReport: findDaysOff(site ?? {}, reports) };
}
