/*
 * Loads the numbers of leave and holiday requests that still wait for a decision. Both thunks read
 * the organisation from the store when they are dispatched, post a filter for pending requests,
 * and reduce the answer to one number through the same toPayload. They differ in their actions:
 * the leave count also reports its loading and its failure, the holiday count only its data.
 */
import { config } from '@/platform/config';
import { addressOf, request, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgId } from '@/store/selectors';

/**
 * The part of the service's answer that is read here.
 */
interface Count {
  totalCount?: number;
}

/**
 * The options may be left out altogether, and the key then falls back to each action's own
 * default. The promise is typed with the service's answer, while the store gets the bare number.
 */
type CountAction = (options?: { key?: string }) => AppThunk<Promise<Outcome<Count>>>;

/**
 * An answer without a total counts as 0, so the store never gets undefined from it. A total of
 * null would pass through, since a default replaces only undefined.
 */
const toPayload = ({ totalCount = 0 }: Count) => totalCount;

/** How many leave requests wait for the manager. */
export const getPendingLeaveCount: CountAction =
  ({ key = 'pendingLeaveApprovalCount' } = {}) =>
  (dispatch, getState) =>
    dispatch(
      request({
        transaction: 'Pending leave approval count',
        key,
        kinds: {
          load: actionTypes.PENDING_LEAVE_COUNT_LOAD,
          data: actionTypes.PENDING_LEAVE_COUNT_DATA,
          error: actionTypes.PENDING_LEAVE_COUNT_ERROR,
        },
        method: 'POST',
        url: addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(getState())}/leave/approvals?isMobile=true&isCount=true`,
        body: { status: 'PENDING', startDate: '', endDate: '', siteIds: [], roleIds: [] },
        hasClient: true,
        record: 'totalPendingLeaveCount',
        toPayload,
      }),
    );

/** The same for optional holidays. After a failure the last count stays. */
export const getOptionalLeavesCount: CountAction =
  ({ key = 'pendingHolidayApprovalCount' } = {}) =>
  (dispatch, getState) =>
    dispatch(
      request({
        transaction: 'Pending holiday approval count',
        key,
        kinds: { data: actionTypes.PENDING_HOLIDAY_COUNT_DATA },
        method: 'POST',
        url: addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(getState())}/holiday/approvals?isMobile=true&isCount=true`,
        body: { status: 'PENDING' },
        hasClient: true,
        record: 'totalPendingHolidayCount',
        toPayload,
      }),
    );
