/*
 * Checks how the logs and reports of several sites become the sections of a period and the counts
 * by status. The helpers build logs and sites with defaults, and format turns plain dates into the
 * bounds of the period. The clock is fixed, since the days listed for a week depend on today.
 */
import { dayjs } from '@/services/dates';
import type { DayReport, Log, SiteLogs } from '@/store/types';
import { formatLogsToSection } from './formatLogsToSection';

// With today on 7 March, the default week of 3 to 9 March lists five days and leaves out the 8th
// and 9th.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-07T12:00:00+05:30') }));
afterEach(() => jest.useRealTimers());

const log = (loginTime: string, more: Partial<Log> = {}): Log => ({
  _id: loginTime, siteId: 'north', siteName: 'North', shiftId: 'day', loginTime, elapsedTime: 0,
  ...more,
});
const site = (siteId: string, logs: Log[], reports: DayReport[] = []): SiteLogs => ({
  siteId,
  siteName: siteId,
  shifts: [{ _id: 'day', shiftName: 'Day', startTime: {}, endTime: {} }],
  logs,
  reports,
});
/**
 * The end is taken at the close of its day. From the start of the 3rd to the end of the 9th are 6
 * whole days, the difference by which a full week is recognised.
 */
const format = (sites: SiteLogs[], start = '2024-03-03', end = '2024-03-09', tenure: 'week' | 'month' = 'week') =>
  formatLogsToSection(sites, dayjs(start).startOf('day'), dayjs(end).endOf('day'), tenure);

test('groups logs by the local day of their login, then by site and shift', () => {
  // The expected days follow from stored times in UTC and a local time 5:30 ahead: 18:00 is 23:30
  // on the 4th, but 19:00 is already 00:30 on the 5th.
  const { sectionData } = format([
    site('north', [log('2024-03-04 03:30:00'), log('2024-03-04 18:00:00'), log('2024-03-04 19:00:00')]),
    site('south', [log('2024-03-04 09:00:00', { shiftId: 'other', logoutTime: '2024-03-04 10:02:05' })]),
  ]);
  const shown = sectionData.map(({ date, data }) => [date, data.map(({ siteId, logs }) => [siteId, logs.length])]);
  expect(shown).toEqual([
    ['03 March 2024', []],
    ['04 March 2024', [['north', 2], ['south', 1]]],
    ['05 March 2024', [['north', 1]]],
    ['06 March 2024', []],
    ['07 March 2024', []],
  ]);
  const [north, south] = sectionData[1].data;
  expect(north).toMatchObject({ shiftDetails: { shiftName: 'Day' }, logs: [{ duration: undefined }, {}] });
  // The site has no shift "other", so the log supplies the times itself: 09:00 becomes 02:30 PM.
  // The duration is the span from 09:00:00 to 10:02:05, 3600 + 120 + 5 seconds, although
  // elapsedTime is 0.
  expect(south).toMatchObject({
    shiftDetails: { shiftName: 'No shift Assigned', startTime: { hours: '02', minutes: '30', period: 'PM' } },
    logs: [{ duration: 3725 }],
  });
});

test('shows a waiting change as asked for, with its role, and a waiting deletion or new log as stored', () => {
  const regularisation = {
    loginTime: '2024-03-05 04:00:00', logoutTime: '2024-03-05 12:00:00', elapsedTime: 28800,
    isRoleCaptureByDefault: true,
  };
  const waiting = { regularisationStatus: 'AWAITING_APPROVAL', regularisation, roleId: 'guard', defaultRole: 'lead' } as const;
  const { sectionData } = format([
    site('north', [
      log('2024-03-04 03:30:00', { ...waiting, action: 'UPDATE' }),
      log('2024-03-04 03:30:00', { ...waiting, action: 'DELETE' }),
      log('2024-03-06 03:30:00', { ...waiting, action: 'CREATE', regularisation: {} as never }),
    ]),
  ]);
  const rows = sectionData.flatMap(({ data }) => data.flatMap(({ logs }) => logs));
  // Rows come in the order of their days. The update moves to the 5th with the role "lead", while
  // the deletion keeps its stored login and "guard". The new log has an empty regularisation and
  // must still show its stored values.
  expect(rows.map(({ loginTime, roleId }) => [loginTime, roleId])).toEqual([
    ['2024-03-04 03:30:00', 'guard'],
    ['2024-03-05 04:00:00', 'lead'],
    ['2024-03-06 03:30:00', 'guard'],
  ]);
});

test('merges what all sites report of a day, and counts each day of the month once', () => {
  const report = (date: string, status: DayReport['status'], elapsedTime?: number, extraHours?: number) => ({
    date, status, elapsedTime, extraHours,
  });
  // The period starts on 25 February. A week later is 3 March, so March is the month counted and
  // the absence of 29 February drops out.
  const { sectionData, logsByStatus } = format(
    [
      site('north', [log('2024-03-04 03:30:00')], [report('2024-03-04', 'WEEKLY_OFF', 60), report('2024-03-05', 'REST_DAY'), report('2024-02-29', 'ABSENT')]),
      site('south', [], [report('2024-03-04', 'PRESENT', 3600, 2), report('2024-03-06', 'ABSENT')]),
    ],
    '2024-02-25',
    '2024-04-06',
    'month',
  );
  // The two reports of the 4th add up to 60 + 3600 seconds. The 5th has no log but is listed for
  // its rest day, shown as leave; the absence on the 6th adds no section.
  expect(sectionData).toMatchObject([
    { day: '2024-03-04', status: ['WEEKLY_OFF', 'PRESENT'], shiftDuration: 3660, otHours: 2 },
    { day: '2024-03-05', status: ['LEAVE'], data: [] },
  ]);
  // The 4th has two statuses but counts once, as PRESENT. The 6th is counted although it has no
  // section, because the counts come from the reports.
  expect(logsByStatus).toEqual([
    { status: 'PRESENT', totalCount: 1, dates: ['2024-03-04'] },
    { status: 'LEAVE', totalCount: 1, dates: ['2024-03-05'] },
    { status: 'ABSENT', totalCount: 1, dates: ['2024-03-06'] },
  ]);
});
