import { failureMessage, send } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';
import type { RosterDay } from '@/store/types';
import { rosterCall, type Days } from '../marking/dayRequests';

interface RosterRequest extends Days {
  /** The sites that keep to the roster. */
  siteIds: string[];
  key?: string;
  isSearch?: boolean;
  isLoadMore?: boolean;
}

/**
 * Narrows the sites just loaded to what the roster names, and offers them. The list and the search share the key, and
 * each needs its own answer.
 */
export const getEmpRosterData =
  ({ siteIds, startDate, endDate, key: givenKey, isSearch = false, isLoadMore = false }: RosterRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const key = givenKey || 'rosterShiftAssigned';
    const [orgId, empId] = [selectOrgId(getState()), selectEmployeeId(getState())];
    dispatch({ type: actionTypes.ROSTER_SHIFT_LOAD, key });
    try {
      const { data } = await send<RosterDay[] | ''>({
        ...rosterCall({ orgId, empId, siteIds, startDate, endDate }),
        hasClient: true,
      });
      const payload = { data: data || [], siteIds, isSearch, isScrollToEnd: isLoadMore };
      dispatch({ type: actionTypes.ROSTER_SHIFT_ASSIGNED, payload, key });
      dispatch({ type: actionTypes.RESET_DEFAULT_SITE, payload: true });
    } catch (error) {
      dispatch({ type: actionTypes.ROSTER_SHIFT_ERR, payload: failureMessage(error), key });
    }
  };
