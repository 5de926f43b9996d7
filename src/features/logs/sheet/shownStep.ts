/*
 * Works out, from the sheet's own state and the logs slice of the store, which step shows, how
 * tall it is, whether its button may go on, and what gets sent. The functions keep no state.
 * selectAnswers condenses the slice into Answers; shownStep weighs these against the sheet, and
 * its result is the step that sheetHeight and canGoOn expect. editLogPayload then turns the form
 * into the request that useSheet sends.
 */
import type { RootState } from '@/store';
import { errorOf, isLoading } from '@/store/selectors';
import type { EditLogPayload, PreviousLog, Role, SiteLogs } from '@/store/types';
import { others, writeReason } from './reasons';
import type { Sheet } from './sheet';
import { elapsedBetween, timeWarning } from './times';

const keys = ['createLogs', 'deleteLogs', 'cancelLogs'] as const;

/** What became of the sheet's request. */
export interface Answers {
  isBusy: boolean;
  /** What the service or the transport says of a failure. */
  error: string;
  /** The last request has failed, though not by the service's own refusal. */
  isServerError: boolean;
  isCreated: boolean;
  isCancelled: boolean;
  isDone: boolean;
  previousLogs: readonly PreviousLog[];
  /** The words with which the service refused without naming overlapping logs; "" without words. */
  refusal?: string;
}

/**
 * Builds a new object on each call, so useSheet compares the results with shallowEqual. That works
 * as long as each field is a primitive or is handed on from the slice by reference: an array of
 * errors made here, instead of the joined string, would draw the sheet again on every store
 * change.
 */
export function selectAnswers(state: RootState): Answers {
  const { editLogsSuccess, cancelLogSuccess, isServerError, previousLogs, newLog, editLogsMessage } = state.logs;
  const isRefused = newLog !== undefined && previousLogs.length === 0;
  const isCreated = editLogsSuccess.createLogs ?? false;
  return {
    isBusy: keys.some((key) => isLoading(state, 'logs', key)),
    error: keys.flatMap((key) => errorOf(state, 'logs', key) || []).join(' '),
    isServerError,
    isCreated,
    isCancelled: cancelLogSuccess,
    isDone: isCreated || cancelLogSuccess || (editLogsSuccess.deleteLogs ?? false),
    previousLogs,
    refusal: isRefused ? editLogsMessage : undefined,
  };
}

type ShownStep = 'serverError' | 'confirmDelete' | 'overlap' | 'done' | Exclude<Sheet['step'], 'closed'>;

/**
 * The order is the precedence: a server error hides an open delete question, which in turn hides
 * overlapping logs. A closed sheet counts as 'site', so that the result has an entry in heights.
 */
export function shownStep({ step, isConfirmDelete }: Sheet, answers: Answers): ShownStep {
  if (answers.isServerError) return 'serverError';
  if (isConfirmDelete) return 'confirmDelete';
  if (answers.previousLogs.length > 0) return 'overlap';
  if (answers.isDone) return 'done';
  return step === 'closed' ? 'site' : step;
}

/**
 * As a full Record, this fails to compile when a step is added without a height.
 */
const heights: Record<ShownStep, number> = {
  serverError: 0.6,
  confirmDelete: 0.3,
  overlap: 0.69,
  done: 0.6,
  site: 0.6,
  logs: 0.63,
  form: 0.63,
};

/** A fraction of the window's height; a comment and the list of reasons take room. */
export function sheetHeight(sheet: Sheet, step: ShownStep, { previousLogs, refusal }: Answers): number {
  const isTall = sheet.selectedReason === others || sheet.openDropDown === 'reason' || previousLogs.length > 1;
  // A refusal of "" counts too, hence the comparison with undefined. With the list of reasons
  // open, the form takes 0.84 of the window, and 0.91 once a refusal is shown as well.
  if (step === 'overlap' || (step === 'form' && refusal !== undefined)) return isTall ? 0.91 : heights.overlap;
  return isTall && (step === 'logs' || step === 'form') ? 0.84 : heights[step];
}

/** What a site offers for a log. */
export function offersOf(site: SiteLogs | undefined, isRoleUpdateEnabled: boolean) {
  // An unknown site gives empty lists. canGoOn takes an empty list as nothing to choose, so no
  // shift or role is then required.
  return {
    activeShifts: (site?.shifts ?? []).filter(({ isActive }) => isActive),
    activeRoles: isRoleUpdateEnabled ? (site?.roles ?? []).filter(({ isActive }) => isActive) : [],
  };
}

type Offers = ReturnType<typeof offersOf>;

/**
 * A comment of nothing but spaces doesn't count for "Others".
 */
const hasReason = ({ selectedReason, message }: Sheet) =>
  !!selectedReason && (selectedReason !== others || !!message.trim());

/**
 * Both times are tested first because timeWarning gives undefined, as if all were well, while one
 * is missing.
 */
const hasTimes = ({ loginTime, logoutTime }: Sheet) =>
  !!loginTime && !!logoutTime && !timeWarning(loginTime, logoutTime);

/** Whether the refused log, or one in its way, can be sent again. */
export const canResend = (sheet: Sheet) => hasReason(sheet) && hasTimes(sheet) && !sheet.selectedPendingLog;

export function canGoOn(sheet: Sheet, step: ShownStep, { isBusy }: Answers, { activeShifts, activeRoles }: Offers) {
  if (step === 'done') return true;
  if (!sheet.selectedSiteId) return false;
  if (step === 'site') return true;
  if (isBusy) return false;
  // Without a stored log picked, only the wish for a new one leads on, and goOn then returns to
  // the choice of a site.
  if (step === 'logs' && !sheet.selectedLogId) return sheet.showAddNewLog;
  // A log that still lacks its logout passes this test, so it can be opened from the list and
  // completed in the form, where hasTimes holds it back.
  if (timeWarning(sheet.loginTime, sheet.logoutTime)) return false;
  // A pending log can only be taken back, so the form's reason, shift and role don't matter for
  // it.
  if (step === 'logs' || sheet.selectedPendingLog) return true;
  const hasShift = !!sheet.selectedShiftId || activeShifts.length === 0;
  const hasRole = !!sheet.selectedRoleObj.roleId || activeRoles.length === 0;
  return hasReason(sheet) && hasTimes(sheet) && hasShift && hasRole;
}

/** The body of a new or changed log. */
export function editLogPayload(sheet: Sheet, isRoleUpdateEnabled: boolean): EditLogPayload {
  // The stored log's id decides between UPDATE and CREATE, and _id is sent only with the former.
  // From 09:00 to 17:30 elapsedTime is 30600 seconds; with a time missing it is 0. Each call makes
  // a new object, and submit finds its own request again by identity, so it must build the payload
  // once and pass on that same object.
  const { selectedLogId, selectedShiftId, selectedSiteId, loginTime, logoutTime, selectedRoleObj } = sheet;
  const role: Role = isRoleUpdateEnabled ? selectedRoleObj : {};
  return {
    action: selectedLogId ? 'UPDATE' : 'CREATE',
    shiftId: selectedShiftId,
    siteId: selectedSiteId,
    loginTime,
    logoutTime,
    elapsedTime: elapsedBetween(loginTime, logoutTime) ?? 0,
    ...writeReason(sheet.selectedReason, sheet.message),
    ...(selectedLogId && { _id: selectedLogId }),
    ...role,
  };
}
