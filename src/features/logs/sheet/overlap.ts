import type { AnyDate, EditLogPayload, PreviousLog } from '@/store/types';
import { readReason } from './reasons';
import { emptyForm, firstReason, roleOf, startTime, type LogForm, type SheetChange } from './sheet';
import { asUtcText } from './times';

const givenTime = (time?: AnyDate) => (typeof time === 'object' ? time.$date : (time ?? ''));

const formOfPrevious = (log: PreviousLog, standIn = firstReason): LogForm => ({
  selectedSiteId: log.siteId,
  selectedShiftId: log.shiftId ?? '',
  selectedLogId: log._id,
  editLoginTime: givenTime(log.loginTime),
  loginTime: asUtcText(log.loginTime),
  logoutTime: asUtcText(log.logoutTime),
  selectedRoleObj: {},
  selectedPendingLog: log.regularisationStatus === 'AWAITING_APPROVAL',
  ...readReason(log.regularisationReason, log.othersRemark, standIn),
});

/** Opens the refused request again. It stays what it was: a new log, or a change of one. */
export const openNewLog: SheetChange = (sheet) => {
  if (!sheet.refused) return sheet;
  const { newLog, editLoginTime } = sheet.refused;
  return {
    ...sheet,
    expandPrevLog: false, prevLogExpendedIndex: undefined, openDropDown: undefined, isConfirmDelete: false,
    selectedSiteId: newLog.siteId,
    selectedShiftId: newLog.shiftId,
    selectedLogId: newLog._id ?? '',
    editLoginTime,
    loginTime: newLog.loginTime,
    logoutTime: newLog.logoutTime,
    selectedRoleObj: roleOf(newLog),
    selectedPendingLog: false,
    ...readReason(newLog.regularisationReason, newLog.othersRemark, firstReason),
  };
};

/** The service has refused the request because of logs that it overlaps. */
export const refuse =
  (newLog: EditLogPayload): SheetChange =>
  (sheet) =>
    openNewLog({ ...sheet, timeLog: startTime, refused: { newLog, editLoginTime: sheet.editLoginTime } });

/** Opens the overlapping logs. A single one can be changed at once; of several, one has to be chosen. */
export const openPreviousLogs =
  (previousLogs: readonly PreviousLog[]): SheetChange =>
  (sheet) => ({
    ...sheet,
    ...(previousLogs.length === 1 ? formOfPrevious(previousLogs[0]) : emptyForm),
    expandPrevLog: true, prevLogExpendedIndex: undefined, openDropDown: undefined,
  });

export const editPreviousLog =
  (log: PreviousLog, prevLogExpendedIndex: number): SheetChange =>
  (sheet) => ({ ...sheet, ...formOfPrevious(log, ''), prevLogExpendedIndex, openDropDown: undefined });

export const deletePreviousLog =
  (log: PreviousLog): SheetChange =>
  (sheet) => ({ ...sheet, ...formOfPrevious(log), prevLogExpendedIndex: undefined, isConfirmDelete: true });
