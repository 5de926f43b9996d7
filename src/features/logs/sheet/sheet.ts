import type { Day, EditLogPayload, Role, UtcText } from '@/store/types';
import type { LogRow } from '../types';
import { readReason, reasonsForRegularisation } from './reasons';
import { updateTime, type TimeField, type TimeLog } from './times';

export type DropDown = 'reason' | 'shift' | 'role' | TimeField;

/** What the form holds of one log. */
export interface LogForm {
  selectedSiteId: string;
  selectedShiftId: string;
  /** The stored log; "" for a new one. */
  selectedLogId: string;
  /** Its login time as the service gave it. */
  editLoginTime: string;
  loginTime: UtcText;
  logoutTime: UtcText;
  selectedReason: string;
  /** The comment for "Others". */
  message: string;
  selectedRoleObj: Role;
  /** It waits for approval already, and can only be taken back. */
  selectedPendingLog: boolean;
}

export interface Sheet extends LogForm {
  step: 'closed' | 'site' | 'logs' | 'form';
  isConfirmDelete: boolean;
  selectedDate: Day;
  /** The logs of the site and shift that the sheet was opened on, and whether a new one is wanted instead. */
  editLogsData: readonly LogRow[];
  showAddNewLog: boolean;
  timeLog: TimeLog;
  openDropDown?: DropDown;
  /** The request that the service refused for overlapping logs, and the stored login time of its log. */
  refused?: { newLog: EditLogPayload; editLoginTime: string };
  /** The overlapping logs are open, not the refused one. */
  expandPrevLog: boolean;
  /** Which one of several is being changed. */
  prevLogExpendedIndex?: number;
}

/** Every step of the sheet is such a change. `shownStep.ts` says what shows at each step. */
export type SheetChange = (sheet: Sheet) => Sheet;

export const emptyForm: LogForm = {
  selectedSiteId: '',
  selectedShiftId: '',
  selectedLogId: '',
  editLoginTime: '',
  loginTime: '',
  logoutTime: '',
  selectedReason: '',
  message: '',
  selectedRoleObj: {},
  selectedPendingLog: false,
};

export const startTime: TimeLog = { hours: '00', minutes: '00', meridiem: 'AM' };

export const closedSheet: Sheet = {
  ...emptyForm,
  step: 'closed',
  isConfirmDelete: false,
  selectedDate: '',
  editLogsData: [],
  showAddNewLog: false,
  timeLog: startTime,
  expandPrevLog: false,
};

export const [firstReason] = reasonsForRegularisation;

export const roleOf = ({ roleId, roleName, functionId, functionName }: Role): Role =>
  roleId ? { roleId, roleName, functionId, functionName } : {};

export const addNewLog = (selectedDate: Day): SheetChange => () => ({ ...closedSheet, step: 'site', selectedDate });

export interface LogGroup {
  siteId: string;
  shiftId?: string;
  logData: readonly LogRow[];
  date: Day;
}

export const editLogs =
  ({ siteId, shiftId = '', logData, date }: LogGroup): SheetChange =>
  () => ({
    ...closedSheet,
    step: 'logs',
    selectedDate: date,
    selectedSiteId: siteId,
    selectedShiftId: shiftId,
    editLogsData: logData,
  });

/** Chooses a site. Another one than before forgets the role, which belonged to the last site. */
export const selectSite =
  (selectedSiteId: string): SheetChange =>
  (sheet) => ({
    ...sheet,
    selectedSiteId,
    selectedRoleObj: selectedSiteId === sheet.selectedSiteId ? sheet.selectedRoleObj : {},
  });

export const selectNewLog: SheetChange = (sheet) => ({
  ...sheet,
  showAddNewLog: true, selectedLogId: '', editLoginTime: '', loginTime: '', logoutTime: '', selectedPendingLog: false,
});

/** The log's role is offered when the site still has it. */
export const selectLogForEdit =
  (log: LogRow, isPendingApproval: boolean, activeRoles: readonly Role[]): SheetChange =>
  (sheet) => ({
    ...sheet,
    showAddNewLog: false,
    selectedLogId: log._id,
    editLoginTime: log.loginTime,
    loginTime: log.loginTime,
    logoutTime: log.logoutTime ?? '',
    selectedPendingLog: isPendingApproval,
    selectedRoleObj: activeRoles.some(({ roleId }) => roleId === log.roleId) ? roleOf(log) : {},
    ...readReason(log.regularisationReason, log.othersRemark, firstReason),
  });

export const goOn: SheetChange = (sheet) =>
  sheet.showAddNewLog
    ? { ...sheet, step: 'site', showAddNewLog: false, selectedShiftId: '' }
    : { ...sheet, step: 'form' };

export const confirmDelete =
  (isConfirmDelete: boolean): SheetChange =>
  (sheet) => ({ ...sheet, isConfirmDelete });

/** Sets fields of the form. What was picked from a drop-down closes it. */
export const setField =
  (fields: Partial<Pick<LogForm, 'selectedShiftId' | 'selectedRoleObj' | 'selectedReason' | 'message'>>): SheetChange =>
  (sheet) => ({ ...sheet, ...fields, openDropDown: undefined });

export const selectRole = (role: Role = {}): SheetChange => setField({ selectedRoleObj: roleOf(role) });

export const setTime =
  (field: TimeField, picked: Partial<TimeLog>): SheetChange =>
  (sheet) => ({ ...sheet, ...updateTime(sheet, field, picked) });

export const toggleDropDown =
  (dropDown: DropDown): SheetChange =>
  (sheet) => ({ ...sheet, openDropDown: sheet.openDropDown === dropDown ? undefined : dropDown });

export const closeDropDowns: SheetChange = (sheet) =>
  sheet.openDropDown ? { ...sheet, openDropDown: undefined } : sheet;
