import type { Site } from '@/store/types';
import { daysAroundToday, getEmpRosterData } from './dayRequests';
import { tranformSiteWithoutRoster, transformSitesWithRoster } from './shiftOffers';
import type { OfferedSite } from './types';

/**
 * Gives each site the shifts that it offers now. Every site goes through here, also one found by a search. Without an
 * employee, for lack of the right to the roster, it isn't asked.
 */
export async function prepareSites(
  sites: readonly Site[],
  employee?: { orgId: string; empId: string },
): Promise<OfferedSite[]> {
  const roster = employee ? await getEmpRosterData({ ...employee, ...daysAroundToday(), sites }) : [];
  if (roster?.length) return transformSitesWithRoster(sites, roster);
  const offered = tranformSiteWithoutRoster(sites);
  return roster ? offered : offered.map((site) => (site.enforceRoster ? { ...site, lacksRoster: true } : site));
}
