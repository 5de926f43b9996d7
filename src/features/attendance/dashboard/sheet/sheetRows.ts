import type { TranslationKey } from '@/languages';
import { isDayOff } from '@/services/shiftTimes';
import { shiftIdOf, type DaySiteList, type Shift } from '@/store/types';
import { shiftStatusMessage } from '../../marking/dayOffMessages';
import { daysOffOf, shiftsOf, type DashboardSite } from '../choice/sites';

type SiteIds = DaySiteList['inOutSiteIds'];

/** What is offered below the sites: those already loaded, or a further page. */
export type MoreSites = 'others' | 'page';

export type SiteRow = { id: string; header: TranslationKey } | { id: string; site: DashboardSite } | { id: string; more: MoreSites };

interface ListedSites {
  sites: readonly DashboardSite[];
  ids: SiteIds;
  /** The person asked for the sites out of reach. */
  showOtherSites: boolean;
  hasMore: boolean;
}

const section = (header: TranslationKey, sites: readonly DashboardSite[]): SiteRow[] =>
  sites.length ? [{ id: header, header }, ...sites.map((site) => ({ id: site.siteId, site }))] : [];

/** The sites in reach, then the others once they are asked for or when there are none in reach. */
export function listSites({ sites, ids, showOtherSites, hasMore }: ListedSites): SiteRow[] {
  const [inRadius, outRadius] = [new Set(ids?.inRadius), new Set(ids?.outRadius)];
  const isHidingOthers = inRadius.size > 0 && outRadius.size > 0 && !showOtherSites;
  const more = isHidingOthers ? 'others' : hasMore ? 'page' : undefined;
  return [
    ...section('fendra_app.tavrel_and_shifts.sites_you_can_mark_attendance', sites.filter(({ siteId }) => inRadius.has(siteId))),
    ...(isHidingOthers
      ? []
      : section('fendra_app.tavrel_and_shifts.other_sites', sites.filter(({ siteId }) => outRadius.has(siteId)))),
    ...(more && sites.length ? [{ id: 'more', more } as const] : []),
  ];
}

export type ShiftRow = { id: string; header: TranslationKey } | { id: string; shift: Shift } | { id: string; status: TranslationKey };

/** The suggested shifts of a site, then its others with today's day off. A search leaves those that it has found. */
export function getShiftArray(site: DashboardSite | undefined, isSelf: boolean, found?: ReadonlySet<string | undefined>): ShiftRow[] {
  const offered = site ? shiftsOf(site, isSelf) : [];
  const [dayOff] = site ? daysOffOf(site, isSelf) : [];
  const rowsOf = (shifts: readonly Shift[]) =>
    shifts.map((shift) => ({ id: shiftIdOf(shift)!, shift })).filter(({ id }) => !found || found.has(id));
  const offeredIds = offered.map(shiftIdOf);
  const suggested = rowsOf((site?.suggestedShift ?? []).filter((shift) => offeredIds.includes(shiftIdOf(shift))));
  const suggestedIds = suggested.map(({ id }) => id);
  const others: ShiftRow[] = rowsOf(offered).filter(({ id }) => !suggestedIds.includes(id));
  if (isDayOff(dayOff) && !found) others.push({ id: dayOff, status: shiftStatusMessage[dayOff].title });
  const withHeader = (header: TranslationKey, rows: ShiftRow[]): ShiftRow[] => (rows.length ? [{ id: header, header }, ...rows] : []);
  return [
    ...withHeader('fendra_app.select_shift.suggested_shifts', suggested),
    ...withHeader('fendra_app.select_shift.other_shifts', others),
  ];
}
