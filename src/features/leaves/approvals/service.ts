/*
 * Carries the traffic between leave approvals and the server: it asks for pages of requests, sends
 * a decision, and looks up the people behind a request. The page and the decision functions are
 * bundled into one service object of the shape that the shared approvals code defines. Sending a
 * decision also hands over a way to read the decided requests, and that way goes through the same
 * page function. Whether a decision succeeds or fails, the leaves and approvals are reported as
 * changed afterwards.
 */
import { proofOfDecision, type RequestDecision, type RequestQuestion, type RequestService } from '@/features/approvals';
import { formatPlain } from '@/languages';
import { config } from '@/platform/config';
import { tellChanged } from '@/services/changes';
import { readDate, toUtcText } from '@/services/dates';
import { getAppliedLeaveUserDetails, getEmpDetail } from '@/services/employees';
import { addressOf, load, readList, send, sendChange, type Outcome } from '@/services/requests';
import { store, type AppThunk, type RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgConfig, selectOrgId } from '@/store/selectors';
import type { EmpDetailData } from '@/store/types';
import { getPendingLeaveCount } from '../service/pendingCounts';
import { checkIsFilterEmpty, noFilter, toQuery } from './filter';
import type { LeaveApprovalRecord, LeaveFilterSelection } from './types';

/**
 * Already ends in a query parameter, so callers add theirs with "&" and not with "?".
 */
export const approvalsUrl = (state: RootState) =>
  addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(state)}/leave/approvals?isMobile=true`;

/** The requests of one status, as far as the filter lets them through. */
export async function getPendingLeave({ status, filter = noFilter }: RequestQuestion<LeaveFilterSelection>, page: number) {
  // The tab tells how many wait in all.
  if (page === 1 && status === 'PENDING' && checkIsFilterEmpty(filter)) void store.dispatch(getPendingLeaveCount());
  // The count above isn't awaited, so the page neither waits for it nor fails with it. Page number
  // and size travel in the address, status and filter in the body.
  const { data } = await send<unknown>({
    transaction: 'Pending leave approval list',
    method: 'POST',
    url: `${approvalsUrl(store.getState())}&pageSize=10&pageNumber=${page}`,
    body: toQuery(status, filter),
    hasClient: true,
  });
  // The raw answer goes along beside the rows that were read from it, so a caller can tell the two
  // apart. Its type is only asserted here, not checked.
  return { rows: readList<LeaveApprovalRecord>(data, 'uuid', 'startDate', 'endDate'), sent: data as unknown[] };
}

/**
 * Gives the day for the server, not for the screen: the month stays English in whatever language
 * the app runs, as in "05 Jan 2027". An unreadable day becomes an empty text.
 */
function dayText(day: string): string {
  const date = readDate(day);
  return date ? formatPlain(date, 'DD MMM YYYY') : '';
}

/**
 * Doesn't throw when the request fails: the caller gets an object with either the answer or the
 * error, and has to look which one it is.
 */
export async function approveRejectLeave(
  request: LeaveApprovalRecord,
  decision: RequestDecision,
): Promise<Outcome<unknown>> {
  const { uuid, empData, startDate, endDate } = request;
  // Narrows the search for the decided request to its own days, with no site or role set, so that
  // fewer pages have to be gone through.
  const ofItsDays = { ...noFilter, startDate, endDate };
  try {
    // The first argument is the change itself, the second tells how to find out whether it has
    // taken effect. The server takes a list of ids, but one request is decided per call.
    const answer = await sendChange<unknown>(
      {
        transaction: 'Approve reject leave',
        method: 'POST',
        url: addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(store.getState())}/leave/approve-reject`,
        body: {
          employeeName: empData?.nameInLowerCase ?? '',
          leaveAppliedIds: [uuid],
          leaveDate: `${dayText(startDate)} - ${dayText(endDate)}`,
          reason: decision.comment.trim(),
          status: decision.status,
        },
        hasClient: true,
      },
      proofOfDecision(
        {
          askDecided: (status, page) => getPendingLeave({ status, filter: ofItsDays }, page),
          // The comment is sent as "reason" but comes back in a record as rejectReason.
          commentOf: ({ rejectReason }) => rejectReason,
        },
        request,
        decision,
      ),
    );
    return { answer, isOvertaken: false };
  } catch (error) {
    return { error };
  } finally {
    // Runs after a failure too, because the server may have made the decision although its answer
    // got lost.
    tellChanged('leaves', 'approvals');
  }
}

export const leaveRequests: RequestService<LeaveApprovalRecord, LeaveFilterSelection> = {
  askPage: getPendingLeave,
  send: approveRejectLeave,
  // Builds the decided record on the device without asking the server. It's a copy, so the listed
  // request stays as it was. The time is that of the device's clock, and the comment is trimmed
  // just as it is in the body that was sent.
  decided: (request, { status, comment }) => ({
    ...request,
    isApprovedOrRejected: true,
    modifiedOn: toUtcText(Date.now()),
    rejectReason: comment.trim(),
    rejected: status === 'REJECTED',
  }),
};

/** Who stands behind a request. What can't be looked up stays empty. */
export const getUserDetails =
  ({ uuid, empData = {}, createdBy = '' }: LeaveApprovalRecord): AppThunk<Promise<Outcome<EmpDetailData>>> =>
  (dispatch, getState) =>
    dispatch(
      load({
        name: 'Details of a leave request',
        key: 'empLeaveDetail',
        kinds: {
          load: actionTypes.EMP_LEAVE_DETAIL_LOAD,
          data: actionTypes.EMP_LEAVE_DETAIL_DATA,
          error: actionTypes.EMP_LEAVE_DETAIL_ERROR,
        },
        async ask() {
          const { empId = '', orgId = '', reportsTo = '' } = empData;
          // Either an unset option or an empty createdBy makes this falsy, and the lookup of the
          // applicant is then skipped.
          const showsWhoApplied = selectOrgConfig(getState()).isHierarchicalViewEnabled && createdBy;
          // The lookups run side by side, so the wait is as long as the slowest. If one of them
          // rejects, the whole load does. A request without reportsTo skips the manager.
          const [employee, manager, appliedBy] = await Promise.all([
            getEmpDetail(orgId, empId),
            reportsTo ? getEmpDetail(orgId, reportsTo) : undefined,
            showsWhoApplied ? getAppliedLeaveUserDetails(createdBy, '') : undefined,
          ]);
          // The uuid tells which request these details belong to, as another one may have been
          // opened meanwhile. Missing parts of a name are dropped before joining, so a first name
          // alone gets no trailing blank.
          return {
            uuid,
            orgName: employee.orgName ?? '',
            source_org_name: employee.source_org_name ?? '',
            origin_org_name: employee.origin_org_name ?? '',
            reportingManagerName: manager?.nameInLowerCase ?? '',
            appliedByName: [appliedBy?.firstName, appliedBy?.lastName].filter(Boolean).join(' '),
            appliedByEmpId: appliedBy?.empId ?? '',
          };
        },
      }),
    );
