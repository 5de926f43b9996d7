/*
 * Checks the sheet's rules without drawing anything. Each test builds a sheet by applying changes
 * in order to the closed one, then looks at its fields, at the step that shownStep derives, or at
 * the payload that would be sent. The samples share one site, one shift and one role, and times
 * are stored in UTC but compared on a clock 5:30 ahead of it. The current time is fixed, as the
 * warning about the future depends on it.
 */
import { readDate } from '@/services/dates';
import type { PreviousLog, SiteLogs } from '@/store/types';
import type { LogRow } from '../types';
import { editPreviousLog, openNewLog, openPreviousLogs, refuse } from './overlap';
import {
  addNewLog,
  closedSheet,
  confirmDelete,
  editLogs,
  goOn,
  selectLogForEdit,
  selectNewLog,
  selectSite,
  setField,
  setTime,
  type Sheet,
  type SheetChange,
} from './sheet';
import { canGoOn, canResend, editLogPayload, offersOf, shownStep, type Answers } from './shownStep';
import { isNextDay, timeWarning } from './times';

// This is 14:30 in UTC, the border that the tests of the logout time step over by a minute.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-06T20:00:00+05:30') }));
afterEach(() => jest.useRealTimers());

/**
 * Applies the changes from left to right, each to the result of the one before, so their order
 * matters as it does for the user's presses.
 */
const after = (changes: SheetChange[], start: Sheet = closedSheet) => changes.reduce((sheet, change) => change(sheet), start);
/**
 * Gives local day and time: a login stored as 04:00 on the 5th reads "05 09:30".
 */
const clock = (sheet: Sheet) => [sheet.loginTime, sheet.logoutTime].map((time) => readDate(time)?.format('DD HH:mm'));

/**
 * The state with no request running and none answered; tests override single fields of it.
 */
const answers: Answers = {
  isBusy: false,
  error: '',
  isServerError: false,
  isCreated: false,
  isCancelled: false,
  isDone: false,
  previousLogs: [],
};

const site: SiteLogs = {
  siteId: 'north',
  siteName: 'North Gate',
  shifts: [{ _id: 'day', shiftName: 'Day', startTime: {}, endTime: {}, isActive: true }],
  roles: [{ roleId: 'guard', roleName: 'Guard', functionId: 'f', functionName: 'Security', isActive: true }],
  reports: [],
};
const offers = offersOf(site, true);

const row: LogRow = {
  _id: 'log-1',
  siteId: 'north',
  shiftId: 'day',
  loginTime: '2024-03-05 04:00:00',
  logoutTime: '2024-03-05 12:30:00',
  duration: 30600,
  regularisationStatus: '',
  regularisationReason: '',
  othersRemark: '',
  roleId: 'guard',
  roleName: 'Guard',
};
const group = { siteId: 'north', shiftId: 'day', logData: [row], date: '2024-03-05' };
/**
 * The steps from the list of logs to the form of the chosen one; the order is needed, since goOn
 * acts on the selection made before it.
 */
const openLog = [editLogs(group), selectLogForEdit(row, false, offers.activeRoles), goOn];

test('picked times: what is not picked stays, and a logout before the login falls on the next day', () => {
  // Picking hours alone gives full hours in the morning. A logout at 06:00 lies before the login
  // at 09:00 and so moves to the 6th.
  let sheet = after([addNewLog('2024-03-05'), setTime('login', { hours: '09' }), setTime('logout', { hours: '06' })]);
  expect(clock(sheet)).toEqual(['05 09:00', '06 06:00']);
  expect(isNextDay(sheet.loginTime, sheet.logoutTime)).toBe(true);
  // As 18:00 is after the login again, the logout returns to the 5th.
  sheet = after([setTime('logout', { meridiem: 'PM' })], sheet);
  expect(clock(sheet)).toEqual(['05 09:00', '05 18:00']);

  sheet = after([...openLog, setTime('login', { minutes: '45' })]);
  expect(clock(sheet)).toEqual(['05 09:45', '05 18:00']);
  // A log that began on another day than the sheet's keeps its own day.
  const night = { ...row, loginTime: '2024-03-04 16:30:00', logoutTime: '2024-03-05 00:30:00' };
  // The login was at 22:00 on the 4th, the logout at 06:00 on the 5th. Only the minutes of the
  // logout change, and neither day moves.
  sheet = after([editLogs(group), selectLogForEdit(night, false, []), setTime('logout', { minutes: '15' })]);
  expect(clock(sheet)).toEqual(['04 22:00', '05 06:15']);
});

test('warns of a logout in the future or before the login', () => {
  // One minute after the fixed time is in the future; 14:29 below is just not.
  expect(timeWarning('2024-03-06 03:00:00', '2024-03-06 14:31:00')).toBe('isInFuture');
  expect(timeWarning('2024-03-06 03:00:00', '2024-03-06 02:00:00')).toBe('isBeforeLogin');
  expect(timeWarning('2024-03-06 03:00:00', '2024-03-06 14:29:00')).toBeUndefined();
  // With no login there is nothing to compare, so even a future logout gives no warning.
  expect(timeWarning('', '2024-03-06 14:31:00')).toBeUndefined();
});

test('a new log can be sent once all that the site asks for is there', () => {
  const changes: SheetChange[] = [
    addNewLog('2024-03-05'),
    selectSite('north'),
    goOn,
    setTime('login', { hours: '09' }),
    setTime('logout', { hours: '05', meridiem: 'PM' }),
    setField({ selectedShiftId: 'day' }),
    setField({ selectedRoleObj: { roleId: 'guard', roleName: 'Guard' } }),
    setField({ selectedReason: 'Others' }),
    setField({ message: 'Gate was shut' }),
  ];
  // One sheet for each prefix of the changes, so that the button can be checked after every single
  // step.
  const states = changes.map((_, index) => after(changes.slice(0, index + 1)));
  const enabled = states.map((sheet) => canGoOn(sheet, shownStep(sheet, answers), answers, offers));
  // The first true is the chosen site, which is enough to leave the site step. The form then stays
  // shut until the last change, because the reason "Others" also needs a message.
  expect(enabled).toEqual([false, true, false, false, false, false, false, false, true]);
  // No log was selected, hence CREATE. 09:00 and 17:00 local time become 03:30 and 11:30 in UTC, 8
  // hours apart.
  expect(editLogPayload(states[8], true)).toEqual({
    action: 'CREATE',
    shiftId: 'day',
    siteId: 'north',
    loginTime: '2024-03-05 03:30:00',
    logoutTime: '2024-03-05 11:30:00',
    elapsedTime: 8 * 3600,
    regularisationReason: 'others',
    othersRemark: 'Gate was shut',
    roleId: 'guard',
    roleName: 'Guard',
  });
  // The same complete form can't be sent while a request is running.
  expect(canGoOn(states[8], 'form', { ...answers, isBusy: true }, offers)).toBe(false);
});

test('a chosen log is changed with its own values; a waiting one can only be taken back', () => {
  const sheet = after(openLog);
  // The log has no stored reason, so the first one of the list stands in for it.
  expect(editLogPayload(sheet, false)).toMatchObject({ action: 'UPDATE', _id: 'log-1', regularisationReason: 'network issue' });
  // With false as its second argument the payload leaves the role out, although the log has one.
  expect(editLogPayload(sheet, false)).not.toHaveProperty('roleId');

  // The stored "others" differs in case from the listed "Others", so readReason takes it for an
  // unknown reason; with no remark to use, the word itself becomes the message.
  const waiting = after([editLogs(group), selectLogForEdit({ ...row, regularisationReason: 'others' }, true, []), goOn]);
  expect(waiting).toMatchObject({ selectedPendingLog: true, selectedReason: 'Others', message: 'others' });
  expect(canGoOn(waiting, 'form', answers, offers)).toBe(true);
  // A new log in its place can be edited.
  expect(after([selectNewLog, goOn], waiting)).toMatchObject({
    step: 'site',
    selectedPendingLog: false,
    selectedLogId: '',
    selectedShiftId: '',
    selectedSiteId: 'north',
  });
});

test('a refused change of a log stays one, however often the cards are switched', () => {
  // Comes with times as objects and with a reason outside the list, so opening it has to convert
  // both.
  const previous: PreviousLog = {
    _id: 'log-2',
    siteId: 'south',
    shiftId: 'late',
    loginTime: { $date: '2024-03-05T12:00:00Z' },
    logoutTime: { $date: '2024-03-05T14:00:00Z' },
    regularisationReason: 'forgotten',
  };
  const form = after([...openLog, setField({ selectedReason: 'early out' })]);
  // Kept to compare with what is built after the cards have been switched.
  const newLog = editLogPayload(form, true);
  // refuse stores the payload and the old login time in the sheet, which is what lets openNewLog
  // rebuild the form later.
  const refused = after([refuse(newLog)], form);
  expect(shownStep(refused, { ...answers, previousLogs: [previous] })).toBe('overlap');

  const opened = after([openPreviousLogs([previous])], refused);
  // loginTime is turned into the sheet's UTC text, while editLoginTime keeps the text as the
  // service gave it.
  expect(opened).toMatchObject({
    selectedLogId: 'log-2',
    loginTime: '2024-03-05 12:00:00',
    editLoginTime: '2024-03-05T12:00:00Z',
    selectedRoleObj: {},
    selectedReason: 'Others',
    message: 'forgotten',
  });
  expect(canResend(opened)).toBe(true);
  const back = after([openNewLog], opened);
  // Equality covers the action and the id too: the request is still an UPDATE of the first log,
  // untouched by the values of the other one.
  expect(editLogPayload(back, true)).toEqual(newLog);
  expect(back.editLoginTime).toBe(row.loginTime);

  // Of several logs none is chosen at first.
  const several = after([openPreviousLogs([previous, { ...previous, _id: 'log-3' }])], refused);
  // The form is emptied, so values of the refused log can't be sent for one of these.
  expect(several).toMatchObject({ selectedLogId: '', loginTime: '', expandPrevLog: true });
  expect(after([editPreviousLog(previous, 0)], several)).toMatchObject({ selectedLogId: 'log-2', prevLogExpendedIndex: 0 });
});

// The first row has both flags set and shows that a server error goes before done.
test.each<[Partial<Answers>, string]>([
  [{ isServerError: true, isDone: true }, 'serverError'],
  [{ isDone: true }, 'done'],
  [{}, 'form'],
])('with %o shows %s', (change, step) => expect(shownStep(after(openLog), { ...answers, ...change })).toBe(step));

// confirmDelete(true) changes only the sheet, and the step follows from it.
test('asks before it deletes', () =>
  expect(shownStep(after([...openLog, confirmDelete(true)]), answers)).toBe('confirmDelete'));
