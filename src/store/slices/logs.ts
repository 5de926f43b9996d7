import type { ActionOf } from '../action';
import { failed, noFlags, started, type KeyedFlags } from '../keyedFlags';
import { keyedReducer } from '../tableReducer';
import type {
  ApprovalFilterData,
  EditLogPayload,
  FilterObject,
  LogsApprovals,
  MonthSummary,
  Period,
  PreviousLog,
  SentFilters,
  SiteLogs,
  Tenure,
} from '../types';

interface LogsState extends KeyedFlags {
  logs: Partial<Record<Tenure, SiteLogs[]>>;
  /** Whose logs they are; "" for the signed-in person's own. */
  logsOwner: Partial<Record<Tenure, string>>;
  /** What each tab shows; missing for the current week or month. */
  logState: Partial<Record<Tenure, Period>>;
  /** By key, whether the last correction was accepted. */
  editLogsSuccess: Record<string, boolean | undefined>;
  isServerError: boolean;
  /** Why the service refused a log, the stored ones that overlap it, and the refused one. */
  editLogsMessage: string;
  previousLogs: PreviousLog[];
  newLog?: EditLogPayload;
  cancelLogSuccess: boolean;
  logsApprovals: LogsApprovals;
  approvalLogPageNumber?: number;
  isMoreApprovalLogs: boolean;
  /** Ids of requests that don't show, as their decisions aren't answered yet. */
  hiddenApprovals: string[];
  filterObj: FilterObject;
  filters: SentFilters;
  approvalFilters: ApprovalFilterData;
  isApproveRejectSuccess: boolean;
  /** Employee id → stored face picture. */
  empFacePicObj: Record<string, string>;
  empAttendanceSummary: Partial<MonthSummary>;
}

const byEmployees: FilterObject = {
  REQUEST_BY: [{ id: 'employeeRegularisation', name: 'Employee' }],
};

const initial: LogsState = {
  ...noFlags,
  logs: {},
  logsOwner: {},
  logState: {},
  editLogsSuccess: {},
  isServerError: false,
  editLogsMessage: '',
  previousLogs: [],
  cancelLogSuccess: false,
  logsApprovals: {},
  isMoreApprovalLogs: false,
  hiddenApprovals: [],
  filterObj: byEmployees,
  filters: {},
  approvalFilters: {},
  isApproveRejectSuccess: false,
  empFacePicObj: {},
  empAttendanceSummary: {},
};

const correctionFailed = (
  action: ActionOf<'CREATE_LOGS_ERR' | 'DELETE_LOGS_ERR' | 'CANCEL_LOG_REQUEST_ERR'>,
  state: LogsState,
): Partial<LogsState> => ({
  ...failed(state, { key: action.key, payload: action.payload.errorMsg || false }),
  isServerError: action.payload.isServerError,
});

const without = (ids: readonly string[], logId: string) => ids.filter((id) => id !== logId);

function withoutRequest({ logs: sections, totalCount = 0 }: LogsApprovals, logId: string): LogsApprovals {
  const logs = sections
    ?.map((section) => ({ ...section, data: section.data.filter((item) => item.logId !== logId) }))
    .filter(({ data }) => data.length > 0);
  return { logs, totalCount: Math.max(0, totalCount - 1) };
}

export const logs = keyedReducer<LogsState>(initial, {
  load: [
    'LOGS_LOAD',
    'CREATE_LOGS_LOAD',
    'DELETE_LOGS_LOAD',
    'CANCEL_LOG_REQUEST_LOAD',
    'LOGS_APPROVALS_LOAD',
    'EMP_ATTENDANCE_SUMMARY_LOAD',
  ],
  data: {
    // The first load and the refresh fill the same list: an answer to one clears the other's failure too.
    LOGS: ({ tenure, payload }, { logs, error }) => ({
      logs: { ...logs, [tenure]: payload },
      error: { ...error, logs: false, refreshLogs: false },
    }),
    EDIT_LOGS_SUCCESS: ({ key = '', payload }, { editLogsSuccess }) => ({
      editLogsSuccess: { ...editLogsSuccess, [key]: payload.editLogsSuccess },
      editLogsMessage: payload.editLogsMessage ?? '',
      previousLogs: payload.previousLogs ?? [],
      newLog: payload.newLog,
    }),
    CANCEL_LOG_REQUEST_SUCCESS: 'cancelLogSuccess',
    // All loads of requests fill this one list, so that an answer clears every failure. The filter says whose requests
    // the list holds, so both change together.
    LOGS_APPROVALS_DATA: ({ payload }, { filterObj, error }) => ({
      error: { ...error, approvalLogs: false, refresh: false, approvalLogsLoadMore: false },
      logsApprovals: payload.approvalLogsObj,
      approvalLogPageNumber: payload.pageNumber,
      isMoreApprovalLogs: payload.isMoreLogs,
      filterObj: { ...byEmployees, ...(payload.filterObj ?? filterObj) },
    }),
    SET_APPROVAL_FILTER_DATA: 'approvalFilters',
    // The failure of the last decision stays on screen for a while, also when the next one succeeds.
    APPROVE_REJECT_LOGS_SUCCESS: ({ payload }, { error }) => ({ isApproveRejectSuccess: payload, error }),
    EMP_ATTENDANCE_SUMMARY_DATA: 'empAttendanceSummary',
  },
  error: ['LOGS_ERROR', 'LOGS_APPROVALS_ERR', 'APPROVE_REJECT_LOGS_ERR', 'EMP_ATTENDANCE_SUMMARY_ERROR'],
  other: {
    CREATE_LOGS_ERR: correctionFailed,
    DELETE_LOGS_ERR: correctionFailed,
    CANCEL_LOG_REQUEST_ERR: correctionFailed,
    APPROVE_REJECT_LOGS_LOAD: (action, state) => ({
      ...started(state, action),
      error: state.error,
      isApproveRejectSuccess: false,
    }),
    HIDE_APPROVAL: ({ payload }, { hiddenApprovals }) => ({ hiddenApprovals: [...hiddenApprovals, payload] }),
    SHOW_APPROVAL: ({ payload }, state) => ({ hiddenApprovals: without(state.hiddenApprovals, payload) }),
    REMOVE_APPROVAL: ({ payload }, state) => ({
      hiddenApprovals: without(state.hiddenApprovals, payload),
      logsApprovals: withoutRequest(state.logsApprovals, payload),
      // The service's later requests have moved up by one, so that the last page has to be asked for again.
      approvalLogPageNumber: Math.max(0, (state.approvalLogPageNumber ?? 1) - 1),
    }),
    LOGS_OWNER: ({ tenure, payload }, { logs, logsOwner }) =>
      logsOwner[tenure] === payload
        ? {}
        : { logs: { ...logs, [tenure]: undefined }, logsOwner: { ...logsOwner, [tenure]: payload } },
    SET_LOGS_STATE: ({ tenure, payload }, { logState }) => ({
      logState: { ...logState, [tenure]: payload },
    }),
    // The list of the last filter goes at once. Its number stays for the pages that show only that.
    SET_FILTER_OBJECT: ({ payload }, { logsApprovals: { totalCount } }) => ({
      filterObj: { ...byEmployees, ...payload },
      logsApprovals: { totalCount },
    }),
    SET_FILTERS_PAYLOAD: 'filters',
    EMP_FACE_REG_PIC: ({ payload }, { empFacePicObj }) => ({
      empFacePicObj: payload ? { ...empFacePicObj, ...payload } : {},
    }),
  },
});
