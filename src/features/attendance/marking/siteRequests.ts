import { config } from '@/platform/config';
import { getLatLong } from '@/services/geofence';
import { addressOf, part, readList, type Call } from '@/services/requests';
import type { Site } from '@/store/types';
import { ask } from './ask';
import { notePlace } from './place';
import type { SiteDetails } from './types';

const address = addressOf(config.BASE_TAVREL_URL);

interface SiteQuery {
  latitude: number | null;
  longitude: number | null;
  /** Matches a part of the site's name. */
  search?: string;
  /** Asks for the sites of another employee. */
  empId?: string;
}

const filtersOf = ({ search, empId }: SiteQuery) =>
  (search ? part`&search=${search}` : '') + (empId ? part`&empId=${empId}` : '');

const askForSites = async (call: Call): Promise<Partial<SiteDetails>> =>
  (await ask(call, (body: SiteDetails) => ({ ...body, sites: readList<Site>(body.sites, 'siteId'), count: body.sites.length }))) ?? {};

/** All sites whose radius holds the position. A failed request counts as no sites. */
export const getInRadiusSiteData = async (query: SiteQuery): Promise<Partial<SiteDetails>> => {
  const url = address`/site-details?latitude=${query.latitude}&longitude=${query.longitude}&v=1&isRadius=true`;
  return askForSites({ transaction: 'In radius site data', url: url + filtersOf(query) });
};

/** One page of the sites around it, nearest first. */
export const getOutRadiusSiteData = async ({
  pageNumber = 1,
  ...query
}: SiteQuery & { pageNumber?: number }): Promise<Partial<SiteDetails>> => {
  const url = address`/site-details?latitude=${query.latitude}&longitude=${query.longitude}&v=1&isRadius=false&pageNumber=${pageNumber}`;
  return askForSites({ transaction: 'Out radius site data', url: url + filtersOf(query) });
};

interface SiteListQuery {
  pageNumber?: number;
  searchText?: string;
  onlyOtherSites?: boolean;
}

/** The answers around the phone, the sites that hold it first. Fails when the position can't be read. */
export async function getSiteListData({
  pageNumber = 1,
  searchText: search = '',
  onlyOtherSites = false,
}: SiteListQuery = {}): Promise<Partial<SiteDetails>[]> {
  const { latitude, longitude } = await getLatLong();
  const readAt = Date.now();
  const query = { latitude, longitude, search };
  const answers = await Promise.all([
    ...(onlyOtherSites ? [] : [getInRadiusSiteData(query)]),
    getOutRadiusSiteData({ ...query, pageNumber }),
  ]);
  const found = answers.flatMap(({ sites = [] }) => sites).filter(({ isValidSite }) => isValidSite);
  for (const { siteId } of found) notePlace(siteId, query, readAt);
  return answers;
}
