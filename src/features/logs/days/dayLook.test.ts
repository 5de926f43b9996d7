/*
 * Checks how the statuses, logs and worked time of a day become its look in the list. The table
 * runs without the right to regularise, and the last test covers the one case here that needs it.
 */
import type { ShownStatus } from '@/ui/kit/calendar/dayStatus';
import { dayLook } from './dayLook';
import type { LogDaySection, ShiftGroup } from './formatLogsToSection';

const hour = 3600;
const weekly = 'fendra_app.attendance_logs.weekly';
/**
 * One empty object is enough, because dayLook reads nothing of the groups but their number.
 */
const logs = [{}] as ShiftGroup[];

// The worked time includes overtime: 10 hours less 2 give "08 H + 2 OT" in the first row. Hours
// don't wrap at a day, so 26 stay "26 H".
test.each<[ShownStatus[], Partial<LogDaySection>, object]>([
  [['PRESENT'], { data: logs, shiftDuration: 10 * hour, otHours: 2 }, { duration: '08 H + 2 OT', canOpen: true }],
  [['PRESENT', 'WEEKLY_OFF'], { data: logs, shiftDuration: 26 * hour }, { duration: '26 H', statusText: `${weekly}.week_off`, isWorkedOff: true }],
  [['WEEKLY_OFF'], { data: logs, shiftDuration: hour }, { duration: '01 H', isWorkedOff: true, canOpen: true }],
  [['WEEKLY_OFF'], {}, { duration: undefined, isWorkedOff: false, canOpen: false }],
  [['LEAVE'], {}, { statusText: `${weekly}.leave`, canOpen: false }],
  [['HALFDAY'], { data: logs, shiftDuration: 4 * hour }, { duration: undefined, statusText: `${weekly}.half_day`, canOpen: true }],
  [[], {}, { hasNoLogs: true, canOpen: false }],
  // A shift that still runs: no site has reported the day yet.
  [[], { data: logs }, { hasNoLogs: false, duration: '', canOpen: true }],
])('%j with %j', (status, section, expected) =>
  expect(dayLook({ day: '2027-02-10', date: '', data: [], status, ...section }, false)).toMatchObject(expected),
);

test('a day without logs opens for whoever may add one', () =>
  expect(dayLook({ day: '2027-02-10', date: '', data: [] }, true)).toMatchObject({ hasNoLogs: true, canOpen: true }));
