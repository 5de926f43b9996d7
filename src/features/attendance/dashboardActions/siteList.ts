import { load } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { Day, DaySiteList, Site } from '@/store/types';
import { newSites } from '../marking/newSites';
import { getSiteListData } from '../marking/siteRequests';
import type { SiteDetails } from '../marking/types';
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
  /** Loads anew behind the list on show, which stays if the sites around the phone don't come. */
  isQuiet?: boolean;
}

const idsOf = (sites: Site[]) => sites.map(({ siteId }) => siteId);

type Answers = Partial<SiteDetails>[];

interface Held {
  held: DaySiteList;
  heldIds: DaySiteList['inOutSiteIds'];
  isLoadMore: boolean;
  pageNumber: number;
}

/** The sites held so far and those just found, with the page that they came by. */
function joinSites(answers: Answers, { held, heldIds, isLoadMore, pageNumber }: Held) {
  const [near, far] = isLoadMore ? [undefined, ...answers] : answers;
  const firstSites = held.data ?? near?.sites ?? [];
  const farSites = newSites(far?.sites ?? [], firstSites);
  return {
    sites: [...firstSites, ...farSites],
    ids: {
      inRadius: heldIds?.inRadius ?? idsOf(near?.sites ?? []),
      outRadius: [...(heldIds?.outRadius ?? []), ...idsOf(farSites)],
    },
    /** A page that got no answer is asked for again. */
    lastPage: far?.sites ? pageNumber : pageNumber - 1,
    mayHaveMore: !far?.sites || far.count === fullPage,
    lacksNearSites: isLoadMore ? held.lacksNearSites : !near?.sites,
    isSiteAssigned: (near?.sites ? near : far)?.isSiteAssigned ?? held.isSiteAssigned ?? false,
  };
}

/** Loads the sites around the phone; they are offered once the roster has had its say. */
export const getSiteDetails =
  ({
    key = '',
    startDate,
    endDate,
    isLoadMore = false,
    pageNumber = 1,
    searchSiteName: searchText = '',
    isQuiet = false,
  }: SiteListRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSearch = searchText !== '';

    function toPayload(answers: Answers, { dashboard: { tempSiteShift, tempSearchSiteShift } }: RootState) {
      // All pages so far, also one whose roster failed.
      const held: DaySiteList = (isLoadMore && (isSearch ? tempSearchSiteShift : tempSiteShift)) || {};
      const heldIds = isSearch ? held.searchSiteIds : held.inOutSiteIds;
      const found = joinSites(answers, { held, heldIds, isLoadMore, pageNumber });
      const { sites, ids, lastPage, mayHaveMore, lacksNearSites, isSiteAssigned } = found;
      const list = { [startDate]: sites, data: sites, lacksNearSites };
      return isSearch
        ? {
            isSearch,
            tempSearchSiteShift: { ...list, searchSiteIds: ids },
            searchPageNumber: lastPage,
            isSearchMoreOtherSite: mayHaveMore,
          }
        : {
            isSearch,
            tempSiteShift: { ...list, inOutSiteIds: ids, isSiteAssigned },
            outSitePageNumber: lastPage,
            isMoreOtherSite: mayHaveMore,
          };
    }

    const outcome = await dispatch(
      load({
        name: 'Sites around the phone',
        key: isQuiet ? 'quietSites' : key || 'shift',
        record: isSearch ? 'found sites' : 'sites',
        isFurtherPage: isLoadMore,
        kinds: {
          load: actionTypes.DASHBBOARD_LOAD,
          data: actionTypes.EMP_SHIFT,
          error: actionTypes.DASHBBOARD_LOAD_ERROR,
        },
        async ask() {
          const answers = await getSiteListData({ pageNumber, searchText, onlyOtherSites: isLoadMore });
          const needed = isQuiet ? answers.slice(0, 1) : answers;
          if (!isLoadMore && !needed.some(({ sites }) => sites)) throw new Error('The sites could not be loaded');
          return answers;
        },
        toPayload,
      }),
    );
    if (!('answer' in outcome) || outcome.isOvertaken) return;
    if (!isSearch) dispatch({ type: actionTypes.SEARCH_SITE_SELECTED, payload: false });
    const { tempSiteShift, tempSearchSiteShift } = getState().dashboard;
    const siteIds = idsOf((isSearch ? tempSearchSiteShift : tempSiteShift)?.data?.filter(({ enforceRoster }) => enforceRoster) ?? []);
    await dispatch(getEmpRosterData({ siteIds, startDate, endDate, isSearch, isLoadMore, key: isQuiet ? 'quietRoster' : undefined }));
  };
