import { getLatLong } from '@/services/geofence';
import { listIn, part, readList, send, type Outcome } from '@/services/requests';
import { session } from '@/session';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { TeamShift, TeamSite } from '@/store/types';
import { ask, attendance, emptyRecord, kindsOf, type Keyed, type Paged } from './ask';
import { fetchCount } from './counts';

/** A full page means that more may follow. */
const pageSize = 10;

/** The address of the supervisor's sites, sorted by their distance from the phone. */
async function nearHere(state: RootState): Promise<string> {
  const { latitude, longitude } = await getLatLong();
  return attendance(state) + part`/employee-site-list?latitude=${latitude}&longitude=${longitude}`;
}

export const getSiteCount =
  ({ key = 'teamSiteCount' }: Keyed = {}): AppThunk<Promise<Outcome<number>>> =>
  (dispatch, getState) =>
    dispatch(
      ask({
        key,
        kinds: kindsOf('SITE_COUNT'),
        record: 'totalSiteCount',
        ask: async () => fetchCount({ url: `${await nearHere(getState())}&isCount=true` }),
      }),
    );

interface SitesQuestion extends Paged {
  searchedText?: string;
}

interface SitePage {
  list: TeamSite[];
  isMoreSites: boolean;
  permittedSites: string[];
  permittedFunctions: string[];
}

async function fetchSites(state: RootState, pageNumber: number, searchedText: string): Promise<SitePage> {
  const page = part`&pageNumber=${pageNumber}` + (searchedText && part`&searchText=${searchedText}`);
  const { data } = await send<Partial<SitePage>>({ url: (await nearHere(state)) + page, hasClient: true });
  return {
    list: readList<TeamSite>(data.list, 'siteId'),
    isMoreSites: data.list!.length >= pageSize, // entries that can't be read count too
    permittedSites: listIn(data.permittedSites),
    permittedFunctions: listIn(data.permittedFunctions),
  };
}

/**
 * A page of the sites, or the first one of those whose name holds the text. The first page also tells whom the supervisor
 * may see.
 */
export const getSiteList =
  (options: SitesQuestion = {}): AppThunk<Promise<Outcome<SitePage>>> =>
  (dispatch, getState) => {
    const { pageNumber = 1, isLoadMore = false, searchedText = '' } = options;
    const { key = searchedText ? 'searchTeamSite' : 'teamSiteList' } = options;
    const common = { key, isFurtherPage: isLoadMore, ask: () => fetchSites(getState(), pageNumber, searchedText) };
    if (searchedText) {
      return dispatch(
        ask({
          ...common,
          kinds: { ...kindsOf('SITE_LIST'), data: actionTypes.SEARCH_SITE_LIST_DATA },
          record: 'searchedSiteList',
          question: { searchedText },
          toPayload: ({ list }) => ({ searchedSiteList: list }),
        }),
      );
    }
    const isSessionHere = session.watch();
    return dispatch(
      ask({
        ...common,
        kinds: kindsOf('SITE_LIST'),
        record: 'siteList',
        async ask() {
          const page = await common.ask();
          const { permittedSites, permittedFunctions } = page;
          if (!isLoadMore && isSessionHere()) {
            // Sent before the list: the screen that waits for it then asks for the people at these sites.
            dispatch({ type: actionTypes.PERMITTED_SITES_ROLES, payload: { permittedSites, permittedFunctions } });
          }
          return page;
        },
        toPayload: ({ list, isMoreSites }, { team }) => ({
          siteList: isLoadMore ? [...team.siteList, ...list] : list,
          pageNumber,
          isMoreSites,
        }),
      }),
    );
  };

/** Empties the results, also of a search that is on its way. */
export const resetSiteSearch = () =>
  emptyRecord('searchedSiteList', {
    type: actionTypes.SEARCH_SITE_LIST_DATA,
    key: 'searchTeamSite',
    payload: { searchedSiteList: [] },
  });

/** The first page of a site's shifts. */
export const getShiftList =
  ({ key = 'teamShiftList', siteId }: Keyed & { siteId: string }): AppThunk<Promise<Outcome<TeamShift[]>>> =>
  (dispatch, getState) => {
    const url = attendance(getState()) + part`/site/${siteId}/shift?pageNumber=1&isTeamsSupervisor=true`;
    return dispatch(
      ask({
        key,
        kinds: kindsOf('SHIFT_LIST'),
        record: 'shiftList',
        question: { siteId },
        ask: async () => readList<TeamShift>((await send({ url, hasClient: true })).data, '_id'),
        toPayload: (shiftList) => ({ shiftList }),
      }),
    );
  };
