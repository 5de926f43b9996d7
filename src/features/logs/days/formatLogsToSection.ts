import { formatPlain } from '@/languages';
import { dayjs, readDate, toDay, today, type Dayjs } from '@/services/dates';
import type { ClockTime, Day, DayReport, ShiftTimes, SiteLogs, Tenure } from '@/store/types';
import { leaveStatus, statusOfDay, type ShownStatus } from '@/ui/kit/calendar/dayStatus';
import type { LogRow } from '../types';
import { toRow } from './toRow';

/** The logs of one site and shift on one day. */
export interface ShiftGroup {
  siteId: string;
  siteName: string;
  shiftId?: string;
  shiftDetails: ShiftTimes;
  /** The site's report of that day. */
  shiftStatus?: DayReport;
  logs: LogRow[];
}

/** What all sites together report of a day. */
interface DaySummary {
  status: ShownStatus[];
  /** In seconds. */
  shiftDuration: number;
  /** In hours. */
  otHours: number;
}

export interface LogDaySection extends Partial<DaySummary> {
  day: Day;
  /** The day in words. */
  date: string;
  /** Empty for a day without logs. */
  data: ShiftGroup[];
}

export interface StatusCount {
  status: ShownStatus;
  totalCount: number;
  dates: Day[];
}

function clockTime(time?: Dayjs): ClockTime | undefined {
  if (!time) return undefined;
  const [hours, minutes, period] = formatPlain(time, 'hh mm A').split(' ');
  return { hours, minutes, period: period as ClockTime['period'] };
}

/** A log outside the site's shifts counts as a shift of its own. */
const ownShift = ({ loginTime, logoutTime }: LogRow): ShiftTimes => ({
  shiftName: 'No shift Assigned',
  startTime: clockTime(readDate(loginTime)),
  endTime: clockTime(readDate(logoutTime)),
});

function addRow({ day, data }: LogDaySection, row: LogRow, { siteId, siteName, shifts = [], reports = [] }: SiteLogs) {
  const { shiftId } = row;
  const group = data.find((each) => each.shiftId === shiftId && each.siteId === siteId);
  if (group) return void group.logs.push(row);
  data.push({
    siteId,
    siteName,
    shiftId,
    shiftDetails: shifts.find(({ _id }) => _id === shiftId) ?? ownShift(row),
    shiftStatus: reports.find(({ date }) => date === day),
    logs: [row],
  });
}

const countedAsLeave: readonly ShownStatus[] = ['REST_DAY', 'COMP_OFF'];

function summarise(siteLogs: readonly SiteLogs[]) {
  const summaries = new Map<Day, DaySummary>();
  for (const { date, status, elapsedTime = 0, extraHours = 0 } of siteLogs.flatMap(({ reports = [] }) => reports)) {
    if (!date || !status) continue;
    const summary = summaries.get(date) ?? { status: [], shiftDuration: 0, otHours: 0 };
    summaries.set(date, {
      status: [...summary.status, countedAsLeave.includes(status) ? 'LEAVE' : status],
      shiftDuration: summary.shiftDuration + elapsedTime,
      otHours: summary.otHours + extraHours,
    });
  }
  return summaries;
}

function countByStatus(summaries: ReadonlyMap<Day, DaySummary>, isCounted: (day: Day) => boolean): StatusCount[] {
  const counts = new Map<ShownStatus, StatusCount>();
  for (const [day, summary] of summaries) {
    if (!isCounted(day)) continue;
    const status = statusOfDay(summary.status);
    const count = counts.get(status) ?? { status, totalCount: 0, dates: [] };
    counts.set(status, { status, totalCount: count.totalCount + 1, dates: [...count.dates, day] });
  }
  return [...counts.values()];
}

/** The days of the week up to today. They are listed even without logs; a month lists none. */
function daysToList(start: Dayjs, end: Dayjs, tenure: Tenure): Day[] {
  if (tenure !== 'week' || end.diff(start, 'day') !== 6) return [];
  return Array.from({ length: 7 }, (_, index) => toDay(start.add(index, 'day'))).filter((day) => day <= today());
}

/** The logs of all sites by day, with what the sites report of it, and how many days had each status. */
export function formatLogsToSection(siteLogs: readonly SiteLogs[], start: Dayjs, end: Dayjs, tenure: Tenure) {
  const summaries = summarise(siteLogs);
  const sections = new Map<Day, LogDaySection>();
  const addSection = (day: Day, summary?: DaySummary) => {
    const section = { day, date: dayjs(day).format('DD MMMM YYYY'), data: [], ...summary };
    sections.set(day, section);
    return section;
  };
  const sectionOf = (day: Day) => sections.get(day) ?? addSection(day, summaries.get(day));

  for (const site of siteLogs) {
    for (const row of (site.logs ?? []).map(toRow)) {
      const login = readDate(row.loginTime);
      if (login) addRow(sectionOf(toDay(login)), row, site);
    }
    for (const { date, status } of site.reports ?? []) if (leaveStatus.includes(status)) sectionOf(date);
  }
  // Adds the other days of the week, without what the sites have reported of them.
  for (const day of daysToList(start, end, tenure)) if (!sections.has(day)) addSection(day);

  const sectionData = [...sections.values()].sort((one, other) => (one.day < other.day ? -1 : 1));
  // The period of a month is made of whole weeks, so its first days can belong to the month before. A week later it's
  // always the month itself.
  const month = toDay(start.add(1, 'week')).slice(0, 7);
  const logsByStatus = countByStatus(summaries, (day) => tenure === 'week' || day.startsWith(month));
  return { sectionData, logsByStatus };
}
