import { createPageTurns, isLastPage, joinPage, nextPageOf } from '@/features/approvals';
import { config } from '@/platform/config';
import { tellChanged } from '@/services/changes';
import { toUtcText } from '@/services/dates';
import { getAppliedLeaveUserDetails, getEmpDetail } from '@/services/employees';
import { addressOf, dropAnswers, load, readList, request, type Outcome } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgConfig, selectOrgId } from '@/store/selectors';
import type { EmpDetailData, LeaveApprovalQuery, LeaveApprovalRecord } from './types';

export const approvalsUrl = (state: RootState) =>
  addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(state)}/leave/approvals?isMobile=true`;

/** How many of the rows the service still lists under the status. */
const countListed = (rows: LeaveApprovalRecord[], { status }: LeaveApprovalQuery) =>
  status === 'PENDING' ? rows.filter(({ isApprovedOrRejected }) => !isApprovedOrRejected).length : rows.length;

const list = 'pendingLeaveApprovalList';
const { askPage, decide } = createPageTurns(() => dropAnswers(list));

interface ListQuestion {
  query: LeaveApprovalQuery;
  key?: 'pendingLeaveApproval' | 'refresh' | 'pendingLeaveLoadMore';
  /** Adds the page that follows. */
  isLoadMore?: boolean;
}

const askForPage =
  ({ query, key = 'pendingLeaveApproval', isLoadMore = false }: ListQuestion): AppThunk<Promise<Outcome<unknown>>> =>
  (dispatch, getState) => {
    const rows: LeaveApprovalRecord[] = getState().leaves.pendingLeaveApprovalList;
    const page = isLoadMore ? nextPageOf(countListed(rows, query)) : 1;
    return dispatch(
      request<unknown>({
        transaction: 'Pending leave approval list',
        key,
        kinds: {
          load: actionTypes.PENDING_LEAVE_LOAD,
          data: actionTypes.PENDING_LEAVE_DATA,
          error: actionTypes.PENDING_LEAVE_ERROR,
        },
        method: 'POST',
        url: `${approvalsUrl(getState())}&pageSize=10&pageNumber=${page}`,
        body: query,
        hasClient: true,
        record: list,
        isFurtherPage: isLoadMore,
        toPayload(answer, { leaves }) {
          const found = readList<LeaveApprovalRecord>(answer, 'uuid', 'startDate', 'endDate');
          return {
            list: isLoadMore ? joinPage<LeaveApprovalRecord>(leaves.pendingLeaveApprovalList, found) : found,
            isMore: !isLastPage(answer as unknown[]),
          };
        },
      }),
    );
  };

/** The requests of one status, as far as the filter lets them through. */
export const getPendingLeave =
  (question: ListQuestion): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    askPage(() => dispatch(askForPage(question)));

export interface LeaveDecision {
  employeeName: string;
  /** One request. */
  leaveAppliedIds: [uuid: string];
  /** First and last day, as they are read. */
  leaveDate: string;
  reason: string;
  status: 'APPROVED' | 'REJECTED';
}

const markDecided = (row: LeaveApprovalRecord, { status, reason }: LeaveDecision): LeaveApprovalRecord => ({
  ...row,
  isApprovedOrRejected: true,
  modifiedOn: toUtcText(Date.now()),
  rejectReason: reason,
  ...(status === 'REJECTED' && { rejected: true }),
});

/** The decided request stays in the list and shows its decision. */
export const approveRejectLeave =
  (decision: LeaveDecision): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const [uuid] = decision.leaveAppliedIds;
    const sending = request<unknown>({
      transaction: 'Approve reject leave',
      key: 'leaveApproveReject',
      kinds: {
        load: actionTypes.APPROVE_REJECT_LEAVE_LOAD,
        data: actionTypes.APPROVE_REJECT_LEAVE_DATA,
        error: actionTypes.APPROVE_REJECT_LEAVE_ERROR,
      },
      method: 'POST',
      url: addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(getState())}/leave/approve-reject`,
      body: decision,
      hasClient: true,
      toPayload: (_, { leaves }) =>
        leaves.pendingLeaveApprovalList.map((row: LeaveApprovalRecord) => (row.uuid === uuid ? markDecided(row, decision) : row)),
    });
    const outcome = await decide(() => dispatch(sending));
    tellChanged('leaves', 'approvals');
    return outcome;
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
          const showsWhoApplied = selectOrgConfig(getState()).isHierarchicalViewEnabled && createdBy;
          const [employee, manager, appliedBy] = await Promise.all([
            getEmpDetail(orgId, empId),
            reportsTo ? getEmpDetail(orgId, reportsTo) : undefined,
            showsWhoApplied ? getAppliedLeaveUserDetails(createdBy, '') : undefined,
          ]);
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
