import { formatPlain } from '@/languages';
import { shiftIdOf, sitesOfDay, type Day, type DaySiteList, type RosterDay, type Site } from '../types';

export interface RosterAnswer {
  data: RosterDay[];
  /** The sites that the roster was asked for. */
  siteIds: string[];
  isSearch: boolean;
  isScrollToEnd: boolean;
}

const withSites = (list: DaySiteList, day: Day, change: (site: Site) => Site): DaySiteList => {
  const sites = sitesOfDay(list, day);
  return sites ? { ...list, [day]: sites.map(change) } : list;
};

const keepRostered = (site: Site, assignments?: RosterDay[Day][string]): Site => {
  if (!assignments) return site;
  const rostered = assignments.map(({ shiftId }) => shiftId);
  return { ...site, shifts: site.shifts?.filter((shift) => rostered.includes(shiftIdOf(shift))) };
};

/**
 * Leaves each site only the shifts that the roster names. A site that was asked for and isn't in the roster has none
 * today.
 */
export function applyRoster(sites: DaySiteList = {}, { data, siteIds }: RosterAnswer): DaySiteList {
  const rosterDays = data.flatMap((roster) => Object.entries(roster)).filter(([day]) => sitesOfDay(sites, day));
  const named = new Set(rosterDays.flatMap(([, roster]) => Object.keys(roster)));
  const unnamed = siteIds.filter((id) => !named.has(id));

  const filtered = rosterDays.reduce(
    (list, [day, roster]) => withSites(list, day, (site) => keepRostered(site, roster[site.siteId])),
    sites,
  );
  return withSites(filtered, formatPlain(Date.now(), 'YYYY-MM-DD'), (site) =>
    unnamed.includes(site.siteId) ? { ...site, shifts: [] } : site,
  );
}
