import { config } from '@/platform/config';
import { tellChanged } from '@/services/changes';
import { createEvent } from '@/services/events';
import {
  addressOf,
  dropAnswers,
  failureMessage,
  readEntries,
  request,
  statusOf,
  wordsOf,
  type LoadKinds,
  type Outcome,
  type Request,
} from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectEmployeeId, selectOrgConfig, selectOrgId } from '@/store/selectors';
import type { EditLogPayload, Log, PreviousLog } from '@/store/types';
import { isKnownCause } from '@/ui/kit/feedback/explainFailure';
import { toRow } from './days/toRow';
import { fetchLogsBeside, getAttendanceSummary } from './service';
import type { LogRow } from './types';

const tavrel = addressOf(config.BASE_TAVREL_URL);

interface EditLogsReply {
  /** Accepted when absent. */
  status?: string;
  message?: string;
  previousLogs?: PreviousLog[];
}

/** The form shows the service's own refusals. Any other failure gets a page, with the app's words where it has none for people. */
function correctionFailure(error: unknown) {
  const isServerError = statusOf(error) !== 400;
  const message = failureMessage(error);
  const isForPeople = !isServerError || isKnownCause(message) || wordsOf(error) !== undefined;
  return { errorMsg: isForPeople ? message : '', isServerError };
}

interface Correction<Kinds extends LoadKinds, Reply>
  extends Required<Pick<Request<Kinds, Reply>, 'transaction' | 'kinds' | 'body' | 'proof' | 'toPayload' | 'failure'>> {
  key: 'createLogs' | 'deleteLogs' | 'cancelLogs';
  path: (state: RootState) => string;
  /** The team member whose log it is; the signed-in person when empty. */
  empId: string;
}

/** All corrections are made in one sheet, so a newer one overtakes the last. */
const record = 'correction';

const correct =
  <Kinds extends LoadKinds, Reply>({ path, empId, ...call }: Correction<Kinds, Reply>): AppThunk<Promise<Outcome<Reply>>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(
      request({
        ...call,
        method: 'POST',
        url: path(getState()),
        hasClient: true,
        record,
      }),
    );
    if ('answer' in outcome && empId) void dispatch(getAttendanceSummary({ empId }));
    return outcome;
  };

const editPath = (empId: string) => (state: RootState) =>
  tavrel`/org/${selectOrgId(state)}/emp/${empId || selectEmployeeId(state)}/edit-logs`;

const whoseLog = (empId: string) => (empId ? { isOthersLogRegularised: true } : { isSelfRegularised: true });

const awaited = { regularisationStatus: 'AWAITING_APPROVAL' };
const refused = { regularisationStatus: 'REJECTED' } as const;

/** Along the reporting line a supervisor's correction of a team member's log waits for nobody. */
export const isAppliedAtOnce = (state: RootState, empId: string) =>
  empId !== '' && (selectOrgConfig(state).isHierarchicalViewEnabled ?? false);

const readReply = (answer: EditLogsReply | null | undefined): EditLogsReply => ({ status: 'success', ...answer });

/** What the log holds once the request has arrived. A waiting change names its times and role, but not its shift. */
function correctedRow(request: EditLogPayload, isInForce: boolean): Partial<LogRow> {
  const { _id, siteId, shiftId, loginTime, logoutTime, roleId, action, regularisationReason, othersRemark } = request;
  return {
    ...(_id && { _id }),
    ...(shiftId && { shiftId }),
    ...(roleId && { roleId }),
    siteId,
    loginTime,
    logoutTime,
    ...(isInForce ? { regularisationStatus: '' } : { ...awaited, action, regularisationReason, othersRemark }),
  };
}

/** Asks for a new log, or for a change of one. */
export const createdLog =
  ({ empId = '', editLogPayload }: { empId?: string; editLogPayload: EditLogPayload }): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const { action, loginTime } = editLogPayload;
    const outcome = await dispatch(
      correct({
        transaction: `${action} log`,
        key: 'createLogs',
        kinds: {
          load: actionTypes.CREATE_LOGS_LOAD,
          data: actionTypes.EDIT_LOGS_SUCCESS,
          error: actionTypes.CREATE_LOGS_ERR,
        },
        path: editPath(empId),
        body: { loginSource: 'DEVICE', logoutSource: 'DEVICE', ...editLogPayload, ...whoseLog(empId) },
        proof: {
          sent: correctedRow(editLogPayload, isAppliedAtOnce(getState(), empId)),
          read: async () => (await fetchLogsBeside(loginTime, empId)).map(toRow),
          // An earlier try may have stored the very log that is in the way.
          isRefused: (answer) => readReply(answer as EditLogsReply).status !== 'success',
        },
        toPayload(answer: EditLogsReply) {
          const { status, message, previousLogs } = readReply(answer);
          if (status === 'success') return { editLogsSuccess: true };
          return {
            editLogsMessage: message ?? '',
            editLogsSuccess: false,
            previousLogs: readEntries<PreviousLog>(previousLogs ?? [], '_id'),
            newLog: editLogPayload,
          };
        },
        failure: correctionFailure,
        empId,
      }),
    );
    if ('error' in outcome) return outcome;
    const { status, message } = readReply(outcome.answer);
    if (status !== 'success') return { error: message };
    createEvent(action === 'UPDATE' ? 'ZV_tavrel_Editlog' : 'ZV_tavrel_Submitlog');
    tellChanged('logs');
    return outcome;
  };

interface Deletion {
  siteId: string;
  logId: string;
  regularisationReason: string;
  /** As the service gave it. */
  loginTime: string;
  empId?: string;
  othersRemark?: string;
}

export const deleteLog =
  ({ siteId, logId, regularisationReason, loginTime, empId = '', othersRemark = '' }: Deletion): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch) => {
    const deletion = { ...awaited, _id: logId, action: 'DELETE', regularisationReason, othersRemark };
    const outcome = await dispatch(
      correct({
        transaction: 'DELETE log',
        key: 'deleteLogs',
        kinds: {
          load: actionTypes.DELETE_LOGS_LOAD,
          data: actionTypes.EDIT_LOGS_SUCCESS,
          error: actionTypes.DELETE_LOGS_ERR,
        },
        path: editPath(empId),
        body: {
          action: 'DELETE', siteId, _id: logId, regularisationReason, loginTime, othersRemark,
          ...whoseLog(empId),
        },
        proof: {
          sent: deletion,
          // Once it's approved the log is gone.
          read: async () => (await fetchLogsBeside(loginTime, empId)).find(({ _id }) => _id === logId) ?? deletion,
        },
        toPayload: () => ({ editLogsSuccess: true }),
        failure: correctionFailure,
        empId,
      }),
    );
    if ('error' in outcome) return outcome;
    createEvent('ZV_tavrel_Deletelog');
    tellChanged('logs');
    return outcome;
  };

interface Withdrawal extends Pick<Deletion, 'logId' | 'loginTime' | 'empId'> {
  /** What was asked for. */
  action?: Log['action'];
}

/** Takes back a waiting request. The service stores it as refused. */
export const cancelLogRequest =
  ({ logId, loginTime, empId = '', action }: Withdrawal): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(
      correct({
        transaction: 'CANCEL log',
        key: 'cancelLogs',
        kinds: {
          load: actionTypes.CANCEL_LOG_REQUEST_LOAD,
          data: actionTypes.CANCEL_LOG_REQUEST_SUCCESS,
          error: actionTypes.CANCEL_LOG_REQUEST_ERR,
        },
        path: (state) => tavrel`/org/${selectOrgId(state)}/approve/logs`,
        body: {
          regularisationType: 'employeeRegularisation',
          empId: empId || selectEmployeeId(getState()),
          data: { logId, ...refused },
        },
        proof: {
          sent: refused,
          // A new log is gone once it's taken back or refused, an old one once its deletion is approved.
          async read(): Promise<Partial<Log>> {
            const log = (await fetchLogsBeside(loginTime, empId)).find(({ _id }) => _id === logId);
            return log ?? (action === 'CREATE' ? refused : {});
          },
          isSettled: ({ regularisationStatus }: Partial<Log>) => regularisationStatus !== 'AWAITING_APPROVAL',
        },
        toPayload: () => true,
        failure: correctionFailure,
        empId,
      }),
    );
    if ('answer' in outcome) tellChanged('logs');
    return outcome;
  };

const noEdit = (key: 'createLogs' | 'deleteLogs') => ({
  type: actionTypes.EDIT_LOGS_SUCCESS,
  key,
  payload: { editLogsSuccess: false },
});

/** Clears the failures of the last correction, but not the logs that overlap a refused one. */
export const clearCorrectionErrors = (): AppThunk => (dispatch, getState) => {
  const payload = { isServerError: false };
  if (getState().logs.previousLogs.length === 0) dispatch(noEdit('createLogs'));
  dispatch({ type: actionTypes.CREATE_LOGS_ERR, key: 'createLogs', payload });
  dispatch({ type: actionTypes.DELETE_LOGS_ERR, key: 'deleteLogs', payload });
  dispatch({ type: actionTypes.CANCEL_LOG_REQUEST_ERR, key: 'cancelLogs', payload });
};

/** Clears everything of the last correction, and drops its answer when that is still on its way. */
export const forgetCorrection = (): AppThunk => (dispatch) => {
  dropAnswers(record);
  dispatch({ type: actionTypes.CREATE_LOGS_LOAD, key: 'createLogs', payload: false });
  dispatch({ type: actionTypes.DELETE_LOGS_LOAD, key: 'deleteLogs', payload: false });
  dispatch({ type: actionTypes.CANCEL_LOG_REQUEST_LOAD, key: 'cancelLogs', payload: false });
  dispatch(clearCorrectionErrors());
  dispatch(noEdit('createLogs'));
  dispatch(noEdit('deleteLogs'));
  dispatch({ type: actionTypes.CANCEL_LOG_REQUEST_SUCCESS, key: 'cancelLogs', payload: false });
};
