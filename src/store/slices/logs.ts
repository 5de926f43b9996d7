import type { StoreAction } from '../action';
import { failed, noFlags, started, type KeyedFlags } from '../keyedFlags';
import { keyedReducer } from '../tableReducer';
import type { FeatureRecord, SiteLogs, Tenure } from '../types';

interface FilterEntry {
  id: string;
  name: string;
}

export type ApprovalFilterType = 'REQUEST_BY' | 'LOCATION' | 'FUNCTION_ROLE' | 'VENDOR' | 'SUB_VENDOR';

export interface LogsState extends KeyedFlags {
  logs: Partial<Record<Tenure, SiteLogs[]>>;
  /** The period that the view of each tenure shows; its dates are date-library values. */
  logState: Partial<Record<Tenure, FeatureRecord>>;
  /** By key, whether the last correction was accepted. */
  editLogsSuccess: Record<string, boolean | undefined>;
  isServerError: boolean;
  /** The stored logs that overlap a refused one, and the refused one. */
  previousLogs: FeatureRecord[];
  newLog: FeatureRecord;
  cancelLogSuccess: boolean;
  logsApprovals: FeatureRecord;
  approvalLogPageNumber?: number;
  isMoreApprovalLogs: boolean;
  filterObj: Partial<Record<ApprovalFilterType, FilterEntry[]>>;
  /** The same filters as the requests send them. */
  filters: FeatureRecord;
  approvalFilters: FeatureRecord;
  isApproveRejectSuccess: boolean;
  /** Employee id → stored face picture. */
  empFacePicObj: Record<string, string>;
  empAttendanceSummary: FeatureRecord;
}

const byEmployees: LogsState['filterObj'] = {
  REQUEST_BY: [{ id: 'employeeRegularisation', name: 'Employee' }],
};

const initial: LogsState = {
  ...noFlags,
  logs: {},
  logState: {},
  editLogsSuccess: {},
  isServerError: false,
  previousLogs: [],
  newLog: {},
  cancelLogSuccess: false,
  logsApprovals: {},
  isMoreApprovalLogs: false,
  filterObj: byEmployees,
  filters: {},
  approvalFilters: {},
  isApproveRejectSuccess: false,
  empFacePicObj: {},
  empAttendanceSummary: {},
};

const correctionFailed = (action: StoreAction, state: LogsState): Partial<LogsState> => ({
  ...failed(state, { ...action, payload: action.payload.errorMsg || false }),
  isServerError: action.payload.isServerError,
});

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
    LOGS: ({ tenure, payload }, state) => ({ logs: { ...state.logs, [tenure as Tenure]: payload } }),
    EDIT_LOGS_SUCCESS: ({ key = '', payload }, { editLogsSuccess }) => ({
      editLogsSuccess: { ...editLogsSuccess, [key]: payload.editLogsSuccess },
      previousLogs: payload.previousLogs ?? [],
      newLog: payload.newLog ?? {},
    }),
    CANCEL_LOG_REQUEST_SUCCESS: 'cancelLogSuccess',
    LOGS_APPROVALS_DATA: ({ payload }) => ({
      logsApprovals: payload.approvalLogsObj,
      approvalLogPageNumber: payload.pageNumber,
      isMoreApprovalLogs: payload.isMoreLogs,
    }),
    SET_APPROVAL_FILTER_DATA: 'approvalFilters',
    APPROVE_REJECT_LOGS_SUCCESS: 'isApproveRejectSuccess',
    EMP_ATTENDANCE_SUMMARY_DATA: 'empAttendanceSummary',
  },
  error: ['LOGS_ERROR', 'LOGS_APPROVALS_ERR', 'APPROVE_REJECT_LOGS_ERR', 'EMP_ATTENDANCE_SUMMARY_ERROR'],
  other: {
    CREATE_LOGS_ERR: correctionFailed,
    DELETE_LOGS_ERR: correctionFailed,
    CANCEL_LOG_REQUEST_ERR: correctionFailed,
    // Readers act each time the flag turns true, and nobody else turns it back.
    APPROVE_REJECT_LOGS_LOAD: (action, state) => ({ ...started(state, action), isApproveRejectSuccess: false }),
    SET_LOGS_STATE: ({ tenure, payload }, { logState }) => ({
      logState: { ...logState, [tenure as Tenure]: payload },
    }),
    SET_FILTER_OBJECT: ({ payload }) => ({ filterObj: { ...byEmployees, ...payload } }),
    SET_FILTERS_PAYLOAD: 'filters',
    EMP_FACE_REG_PIC: ({ payload }, { empFacePicObj }) => ({ empFacePicObj: { ...empFacePicObj, ...payload } }),
  },
});
