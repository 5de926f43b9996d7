import { config } from '@/platform/config';
import { tellChanged } from '@/services/changes';
import { getAllEmpFaceRegFic, removeTeamFaces } from '@/services/pictures';
import { addressOf, changedSince, load, request, send, sendChange, type Outcome } from '@/services/requests';
import { session } from '@/session';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectEmployeeId, selectOrgConfig, selectOrgId } from '@/store/selectors';
import type { ApprovalFilterData, ApprovalLogItem, ApprovalRecord, ApprovalsPage, RegularisationType, UtcText } from '@/store/types';
import { fetchLogsBeside } from '../service';
import { changedOn, formatApprovalLogs } from './formatApprovalLogs';
import { joinSections } from './joinSections';
import { selectRegularisationType, supervisorEntry, type RegularisationTypes } from './regularisationType';

const tavrel = addressOf(config.BASE_TAVREL_URL);
const pageSize = 10;
/** In ms. The list shows first, then its faces load. */
const facesDelay = 2000;

const bySupervisors = { REQUEST_BY: [supervisorEntry] };

interface ApprovalsQuestion {
  key?: 'approvalLogs' | 'refresh' | 'approvalLogsLoadMore' | 'logsAfterApproveReject';
  regularisationType?: RegularisationTypes;
  isLoadMore?: boolean;
  pageNumber?: number;
  searchKey?: string;
}

/** Names the supervisor where the organisation goes by its reporting line. */
const ownTeam = (state: RootState) =>
  selectOrgConfig(state).isHierarchicalViewEnabled ? { empId: selectEmployeeId(state) } : {};

const approvalsUrl = (state: RootState, page: number) =>
  tavrel`/org/${selectOrgId(state)}/logs/get-approvals?pageNumber=${page}`;

/** One page of one kind of requests. Fails as the call does. */
export async function approvalLogsApi({ url, payload }: { url: string; payload: object }): Promise<ApprovalsPage> {
  const { data } = await send<ApprovalsPage>({
    transaction: 'Approval logs', method: 'POST', url, body: payload, hasClient: true,
  });
  if (typeof data !== 'object' || data === null) throw new Error('The answer holds no requests');
  return data;
}

/** A kind that can't be had counts as none while the other one can. */
async function askForEach(types: readonly string[], ask: (type: string) => Promise<ApprovalsPage>) {
  const answers = await Promise.allSettled(types.map(ask));
  const failures = answers.filter((answer) => answer.status === 'rejected');
  if (failures.length === answers.length) throw failures[0].reason;
  return answers.map((answer): ApprovalsPage => (answer.status === 'fulfilled' ? answer.value : {}));
}

/** The list holds one kind at a time, employees' requests while there are any. The count is that of both kinds. */
function choosePage([first, second]: ApprovalsPage[]): ApprovalsPage {
  if (!second) return first;
  const { totalCount = 0, logs } = first;
  return totalCount > 0 ? { logs, totalCount: totalCount + (second.totalCount ?? 0) } : second;
}

const countRecords = ({ logs = {} }: ApprovalsPage) => Object.values(logs).flat().length;

/** The requests that wait for the person's decision, one page at a time. */
export const getLogsApprovals =
  (question: ApprovalsQuestion = {}): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const { key = 'approvalLogs', isLoadMore = false, pageNumber = 1, searchKey = '' } = question;
    const { regularisationType = 'employeeRegularisation' } = question;
    const types = [regularisationType].flat();
    const url = approvalsUrl(getState(), pageNumber);
    const body = { isMobile: true, key: searchKey, ...getState().logs.filters, ...ownTeam(getState()) };
    const isSessionHere = session.watch();

    const outcome = await dispatch(
      load({
        name: 'Approval logs',
        key,
        kinds: {
          load: actionTypes.LOGS_APPROVALS_LOAD,
          data: actionTypes.LOGS_APPROVALS_DATA,
          error: actionTypes.LOGS_APPROVALS_ERR,
        },
        record: 'logsApprovals',
        isFurtherPage: isLoadMore,
        ask: () => askForEach(types, (type) => approvalLogsApi({ url, payload: { ...body, regularisationType: type } })),
        toPayload(pages: ApprovalsPage[], { logs }) {
          const page = choosePage(pages);
          const isOfSupervisors = types.length > 1 ? !pages[0].totalCount : types[0] === 'supervisorRegularisation';
          const { logsSectionList } = formatApprovalLogs(page.logs, isOfSupervisors ? 'supervisorRegularisation' : 'employeeRegularisation');
          return {
            approvalLogsObj: isLoadMore
              ? { ...logs.logsApprovals, logs: joinSections(logs.logsApprovals.logs, logsSectionList) }
              : { totalCount: page.totalCount, logs: logsSectionList },
            pageNumber,
            isMoreLogs: countRecords(page) >= pageSize && (page.totalCount ?? 0) > pageSize,
            filterObj: {
              ...(key !== 'refresh' && logs.filterObj),
              ...(isOfSupervisors && bySupervisors),
            },
          };
        },
      }),
    );
    if (!('answer' in outcome) || outcome.isOvertaken) return outcome;

    // After a decision the other requests keep their faces.
    if (!isLoadMore && key !== 'logsAfterApproveReject') void dispatch(removeTeamFaces());
    const { empFaceRegPic } = formatApprovalLogs(choosePage(outcome.answer).logs);
    setTimeout(() => {
      const known = getState().logs.empFacePicObj;
      const missing = Object.entries(empFaceRegPic).filter(([empId]) => !known[empId]);
      if (isSessionHere() && missing.length > 0) void dispatch(getAllEmpFaceRegFic(Object.fromEntries(missing)));
    }, facesDelay);
    return outcome;
  };

/** All that the person may decide, without any filter that was left. */
export const countPendingApprovals =
  (key: Exclude<ApprovalsQuestion['key'], 'approvalLogsLoadMore'> = 'approvalLogs'): AppThunk<Promise<Outcome<unknown>>> =>
  (dispatch, getState) => {
    const regularisationType = selectRegularisationType(getState());
    const isOfSupervisors = regularisationType === 'supervisorRegularisation';
    dispatch({ type: actionTypes.SET_FILTER_OBJECT, payload: isOfSupervisors ? bySupervisors : {} });
    dispatch({ type: actionTypes.SET_FILTERS_PAYLOAD, payload: {} });
    return dispatch(getLogsApprovals({ key, regularisationType }));
  };

export interface ApprovePayload {
  regularisationType: RegularisationType;
  data: { logId: string; regularisationStatus: 'APPROVED' | 'REJECTED' | 'ESCALATED'; comment: string };
}

/** The request as it waits for the person now, by the service's list of those with this name. */
async function findWaiting(state: RootState, { approvePayload, empName = '' }: SentDecision): Promise<ApprovalRecord | undefined> {
  const { regularisationType, data } = approvePayload;
  const payload = { isMobile: true, key: empName, ...ownTeam(state), regularisationType };
  for (let page = 1; ; page += 1) {
    const { totalCount = 0, logs = {} } = await approvalLogsApi({ url: approvalsUrl(state, page), payload });
    const found = Object.values(logs).flatMap((records) => records?.filter((record) => record?._id === data.logId) ?? [])[0];
    if (found || page * pageSize >= totalCount) return found;
  }
}

/** A decision, and whose log it's about. */
export interface SentDecision extends Pick<ApprovalLogItem, 'empId' | 'empName' | 'action' | 'changedOn'> {
  approvePayload: ApprovePayload;
  /** As the log is stored. */
  loginTime?: UtcText;
}

/** An employee can take a request back and send another for the same log while the first one is looked at. */
async function checkIsAsSeen(state: RootState, decision: SentDecision): Promise<void> {
  if (!decision.changedOn) return;
  const waiting = await findWaiting(state, decision);
  if (waiting && changedOn(waiting) !== decision.changedOn) throw new Error(changedSince);
}

type Fate = ApprovePayload['data']['regularisationStatus'] | 'AWAITING_APPROVAL';

/** What has become of a request. The employee's log tells, but not who has decided it. */
async function fateOf(state: RootState, decision: SentDecision): Promise<Fate> {
  const { approvePayload, empId, action, loginTime } = decision;
  if (!loginTime) throw new Error('The day of the log is unknown');
  const log = (await fetchLogsBeside(loginTime, empId)).find(({ _id }) => _id === approvePayload.data.logId);
  // A new log that was refused is gone, as is one whose deletion was approved.
  if (!log) return action === 'CREATE' ? 'REJECTED' : 'APPROVED';
  const { regularisationStatus = 'APPROVED' } = log;
  if (regularisationStatus !== 'AWAITING_APPROVAL') return regularisationStatus;
  return (await findWaiting(state, decision)) ? regularisationStatus : 'ESCALATED';
}

/** Sends a decision. The request leaves the list when it's accepted; screens that show others load them again. */
export const approveRejectLog =
  (decision: SentDecision): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { approvePayload } = decision;
    const { logId, regularisationStatus } = approvePayload.data;
    const transaction = `${regularisationStatus || 'APPROVE/REJECT/ESCALATED'} log`;
    const outcome = await dispatch(
      load({
        name: transaction,
        key: 'approveRejectLogs',
        kinds: {
          load: actionTypes.APPROVE_REJECT_LOGS_LOAD,
          data: actionTypes.APPROVE_REJECT_LOGS_SUCCESS,
          error: actionTypes.APPROVE_REJECT_LOGS_ERR,
        },
        record: `decision ${logId}`,
        async ask() {
          await checkIsAsSeen(state, decision);
          return sendChange(
            {
              transaction,
              method: 'POST',
              url: tavrel`/org/${selectOrgId(state)}/approve/logs`,
              body: { isMobile: true, ...approvePayload },
              hasClient: true,
            },
            {
              sent: { regularisationStatus },
              read: async () => ({ regularisationStatus: await fateOf(state, decision) }),
              isSettled: (held: { regularisationStatus: Fate }) => held.regularisationStatus !== 'AWAITING_APPROVAL',
            },
          );
        },
        toPayload: () => true,
      }),
    );
    if (!('answer' in outcome)) return outcome;
    dispatch({ type: actionTypes.REMOVE_APPROVAL, payload: logId });
    tellChanged('approvals', 'logs');
    return outcome;
  };

interface FiltersQuestion {
  key?: string;
  regularisationType?: RegularisationType;
}

/** What the requests of one kind can be filtered by. */
export const getApprovalFilters =
  ({ key = 'approvalLogFilters', regularisationType = 'employeeRegularisation' }: FiltersQuestion = {}): AppThunk<
    Promise<Outcome<unknown>>
  > =>
  (dispatch, getState) =>
    dispatch(
      request({
        transaction: 'Teams filter',
        key,
        kinds: {
          load: actionTypes.LOGS_APPROVALS_LOAD,
          data: actionTypes.SET_APPROVAL_FILTER_DATA,
          error: actionTypes.LOGS_APPROVALS_ERR,
        },
        method: 'POST',
        url: tavrel`/org/${selectOrgId(getState())}/logs/getFiltersMobileFlow`,
        body: { regularisationType, ...ownTeam(getState()) },
        hasClient: true,
        toPayload: (answer: ApprovalFilterData | undefined) => answer || {},
      }),
    );
