import { request } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';
import { readRoster, rosterCall, type Days } from '../marking/dayRequests';

interface RosterRequest extends Days {
  /** The sites that keep to the roster. */
  siteIds: string[];
  key?: string;
  isSearch?: boolean;
  isLoadMore?: boolean;
}

/**
 * Narrows the sites just loaded to what the roster names, and offers them. The list and the search are two records. The
 * marking screen has a `getEmpRosterData` of its own, which leaves the store alone.
 */
export const getEmpRosterData =
  ({ siteIds, startDate, endDate, key = '', isSearch = false, isLoadMore = false }: RosterRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [orgId, empId] = [selectOrgId(getState()), selectEmployeeId(getState())];
    const outcome = await dispatch(
      request({
        ...rosterCall({ orgId, empId, siteIds, startDate, endDate }),
        hasClient: true,
        key: key || 'rosterShiftAssigned',
        record: isSearch ? 'roster of the found sites' : 'roster of the sites',
        kinds: {
          load: actionTypes.ROSTER_SHIFT_LOAD,
          data: actionTypes.ROSTER_SHIFT_ASSIGNED,
          error: actionTypes.ROSTER_SHIFT_ERR,
        },
        toPayload: (data: unknown) => ({ data: readRoster(data), siteIds, isSearch, isScrollToEnd: isLoadMore }),
      }),
    );
    if ('answer' in outcome) dispatch({ type: actionTypes.RESET_DEFAULT_SITE, payload: true });
  };
