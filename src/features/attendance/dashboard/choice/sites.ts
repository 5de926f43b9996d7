import { getInitialSiteAndshift } from '@/services/shiftTimes';
import { shiftIdOf, sitesOfDay, type Day, type DaySiteList, type DayStatus, type Shift, type Site, type SiteReports } from '@/store/types';

/** A site as the dashboard offers it today, for oneself and for others. One that isn't in the list has only its names. */
export interface DashboardSite extends Partial<Site> {
  siteId: string;
  siteName: string;
  shifts: Shift[];
  /** The site's shifts that the roster gives the person. */
  ownShifts: Shift[];
  /** The roster's reasons for having no shift there. */
  daysOff: DayStatus[];
}

/** The sites of a list. A list that was loaded on another day has no shifts for oneself. */
export function readSites(list: DaySiteList, reports: SiteReports[], day: Day): DashboardSite[] {
  const rostered = new Map(sitesOfDay(list, day)?.map((site) => [site.siteId, site.shifts]));
  return (list.data ?? []).map((site) => ({
    ...site,
    shifts: site.shifts ?? [],
    ownShifts: rostered.get(site.siteId) ?? [],
    daysOff: getInitialSiteAndshift([site], reports).currentDateReport.map(({ status }) => status),
  }));
}

/** Whoever marks others may choose among all shifts of a site. */
export const shiftsOf = (site: DashboardSite, isSelf: boolean) => (isSelf ? site.ownShifts : site.shifts);
export const daysOffOf = (site: DashboardSite, isSelf: boolean) => (isSelf ? site.daysOff : []);

/** Whether the person has to choose a shift: the service suggests several, or none. */
export const mustChooseShift = ({ autoSelectShift, suggestedShift }: Partial<Site> = {}) =>
  Boolean(autoSelectShift) && suggestedShift?.length !== 1;

/**
 * What is taken until the person chooses: a day off before any shift, the single suggested shift before the first one.
 * Without shifts the site's own id stands for one; "" when the person has to choose.
 */
export function usualShiftKey(site: DashboardSite, isSelf: boolean, takesFirst = false): string {
  const [dayOff] = daysOffOf(site, isSelf);
  const shifts = shiftsOf(site, isSelf);
  if (dayOff || !shifts.length) return dayOff ?? site.siteId;
  const { shift } = getInitialSiteAndshift([{ ...site, shifts, autoSelectShift: site.autoSelectShift && !takesFirst }]);
  return shiftIdOf(shift) ?? '';
}
