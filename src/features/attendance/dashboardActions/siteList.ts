import { failureMessage } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { Day, DaySiteList, Site } from '@/store/types';
import { getSiteListData } from '../marking/siteRequests';
import { getEmpRosterData } from './roster';

/** The service's page size: a full page may have one behind it. */
const fullPage = 5;

interface SiteListRequest {
  /** Names the loading and error flags. */
  key?: string;
  startDate: Day;
  endDate: Day;
  /** Asks for one more page of the sites farther away. */
  isLoadMore?: boolean;
  pageNumber?: number;
  searchSiteName?: string;
}

const idsOf = (sites: Site[]) => sites.map(({ siteId }) => siteId);

/** The newest question for the list and for the search; an older one's answer is dropped. */
const newest: Record<'list' | 'search', symbol | undefined> = { list: undefined, search: undefined };

/** Loads the sites around the phone; they are offered once the roster has had its say. */
export const getSiteDetails =
  ({
    key: givenKey,
    startDate,
    endDate,
    isLoadMore = false,
    pageNumber = 1,
    searchSiteName: searchText = '',
  }: SiteListRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const key = givenKey || 'shift';
    const isSearch = searchText !== '';
    const question = Symbol(key);
    newest[isSearch ? 'search' : 'list'] = question;
    const isOvertaken = () => newest[isSearch ? 'search' : 'list'] !== question;

    dispatch({ type: actionTypes.DASHBBOARD_LOAD, key });
    try {
      const answers = await getSiteListData({ pageNumber, searchText, onlyOtherSites: isLoadMore });
      const [near, far] = isLoadMore ? [undefined, ...answers] : answers;
      if (isOvertaken()) return;

      const { siteShift, searchSiteShift } = getState().dashboard;
      const held: DaySiteList = isLoadMore ? (isSearch ? searchSiteShift : siteShift) : {};
      const heldIds = isSearch ? held.searchSiteIds : held.inOutSiteIds;
      const farSites = far?.sites ?? [];
      const sites = [...(held.data ?? near?.sites ?? []), ...farSites];
      const ids = {
        inRadius: heldIds?.inRadius ?? idsOf(near?.sites ?? []),
        outRadius: [...(heldIds?.outRadius ?? []), ...idsOf(farSites)],
      };
      const list = { [startDate]: sites, data: sites };
      const mayHaveMore = farSites.length === fullPage;
      dispatch({
        type: actionTypes.EMP_SHIFT,
        key,
        payload: isSearch
          ? {
              isSearch,
              tempSearchSiteShift: { ...list, searchSiteIds: ids },
              searchPageNumber: pageNumber,
              isSearchMoreOtherSite: mayHaveMore,
            }
          : {
              isSearch,
              tempSiteShift: { ...list, inOutSiteIds: ids, isSiteAssigned: answers[0].isSiteAssigned ?? false },
              outSitePageNumber: pageNumber,
              isMoreOtherSite: mayHaveMore,
            },
      });
      if (!isSearch) dispatch({ type: actionTypes.SEARCH_SITE_SELECTED, payload: false });

      const siteIds = idsOf(sites.filter(({ enforceRoster }) => enforceRoster));
      await dispatch(getEmpRosterData({ siteIds, startDate, endDate, isSearch, isLoadMore }));
    } catch (error) {
      if (!isOvertaken()) dispatch({ type: actionTypes.DASHBBOARD_LOAD_ERROR, payload: failureMessage(error), key });
    }
  };
