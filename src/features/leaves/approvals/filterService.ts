/*
 * Asks the service which sites and roles leave requests come from, how many there are, and which
 * match a search. Each thunk hands its question to `load`, which gets the store's action kinds for
 * loading, data and error. The questions go to the address of the approvals list, with extra
 * parameters that turn the answer into filter options or a count.
 */
import { dropAnswers, load, part, readList, send, type Outcome } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { LeaveFilterOption } from '@/store/types';
import { noFilter, toQuery } from './filter';
import { approvalsUrl } from './service';
import type { LeaveApprovalQuery } from './types';

type Kind = LeaveFilterOption['type'];
type Status = LeaveApprovalQuery['status'];

/**
 * One shape for both kinds of entry: a site fills the first two fields, a role the last two.
 */
interface FilterEntry {
  siteId?: string;
  siteName?: string;
  defaultRole?: string;
  defaultRoleName?: string;
}

const filterTypes: Record<Kind, string> = { site: 'SITE', role: 'ROLE' };

/**
 * Sends the status with an empty filter, so the options don't shrink to those already ticked. The
 * address must already have a query, since the parameters are added with '&'. `Answer` is the
 * caller's claim and isn't checked here.
 */
const ask = async <Answer>(state: RootState, query: string, status: Status): Promise<Answer> => {
  const url = `${approvalsUrl(state)}&isFilter=true${query}`;
  return (await send<Answer>({ method: 'POST', url, body: toQuery(status, noFilter), hasClient: true })).data;
};

/**
 * Each option carries its kind, which `toggle` and `isTicked` use to find the right list. A
 * missing id or name becomes an empty text.
 */
export const getFormattedLeaveFilter = (type: Kind, list: FilterEntry[]): LeaveFilterOption[] =>
  list.map(({ siteId, siteName, defaultRole, defaultRoleName }) =>
    type === 'site'
      ? { uuid: siteId ?? '', name: siteName ?? '', type }
      : { uuid: defaultRole ?? '', name: defaultRoleName ?? '', type },
  );

async function askOptions(state: RootState, type: Kind, status: Status, searchKey = '') {
  // An empty key leaves the parameter out altogether, which is how the full list is asked for.
  const search = searchKey ? part`&filterSearchKey=${searchKey}` : '';
  const list = await ask(state, part`&filterType=${filterTypes[type]}` + search, status);
  return getFormattedLeaveFilter(type, readList<FilterEntry>(list));
}

async function askCount(state: RootState, type: Kind, status: Status) {
  const query = part`&isFilterCount=true&filterType=${filterTypes[type]}`;
  // An answer without a count, or no answer body at all, counts as 0.
  return (await ask<{ filterListCount?: number } | undefined>(state, query, status))?.filterListCount ?? 0;
}

/** How many sites and roles the requests of a status come from. */
export const getLeaveSiteRoleFilterCount =
  ({ status }: { status: Status }): AppThunk<Promise<Outcome<Record<Kind, number>>>> =>
  (dispatch, getState) =>
    dispatch(
      load({
        name: 'Number of leave filters',
        key: 'leaveFiltersCount',
        kinds: {
          load: actionTypes.LEAVE_FILTER_COUNT_LOAD,
          data: actionTypes.LEAVE_FILTER_COUNT_DATA,
          error: actionTypes.LEAVE_FILTER_COUNT_ERROR,
        },
        async ask() {
          // Both questions go out at once. If either fails, the whole load fails and neither count
          // is kept.
          const [site, role] = await Promise.all([askCount(getState(), 'site', status), askCount(getState(), 'role', status)]);
          return { site, role };
        },
      }),
    );

/** The sites and roles that the requests of a status come from. */
export const getLeaveSiteRoleFilter =
  ({ status }: { status: Status }): AppThunk<Promise<Outcome<Record<'siteList' | 'roleList', LeaveFilterOption[]>>>> =>
  (dispatch, getState) =>
    dispatch(
      load({
        name: 'Leave filters',
        key: 'leaveFilters',
        kinds: {
          load: actionTypes.LEAVE_FILTER_LOAD,
          data: actionTypes.LEAVE_FILTER_DATA,
          error: actionTypes.LEAVE_FILTER_ERROR,
        },
        async ask() {
          // Without a search key, so these are the unsearched lists; here too one failure fails
          // both.
          const [siteList, roleList] = await Promise.all([askOptions(getState(), 'site', status), askOptions(getState(), 'role', status)]);
          return { siteList, roleList };
        },
      }),
    );

interface FilterSearch {
  type: Kind;
  searchKey: string;
  status: Status;
}

/** Finds sites or roles whose name holds the text. */
export const searchLeaveFilter =
  ({ type, searchKey, status }: FilterSearch): AppThunk<Promise<Outcome<LeaveFilterOption[]>>> =>
  (dispatch, getState) =>
    dispatch(
      load({
        name: 'Search of leave filters',
        key: 'leaveSearchFilters',
        kinds: {
          load: actionTypes.LEAVE_FILTER_LOAD,
          data: actionTypes.LEAVE_FILTER_SEARCH_DATA,
          error: actionTypes.LEAVE_FILTER_ERROR,
        },
        record: 'leaveSearchFilterList',
        ask: () => askOptions(getState(), type, status, searchKey),
        // The kind goes along with the options because an empty result couldn't show which kind
        // was searched.
        toPayload: (data) => ({ type, data }),
      }),
    );

/** Empties what was found, also by a search that is on its way. */
export const resetLeaveFilterSearch = (): AppThunk => (dispatch) => {
  // The name has to equal the `record` of `searchLeaveFilter`. Dropping comes before the reset, so
  // that no late answer fills the list again.
  dropAnswers('leaveSearchFilterList');
  dispatch({ type: actionTypes.RESET_LEAVE_FILTER_SEARCH });
};
