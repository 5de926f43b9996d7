import { dayjs, toDay } from '@/services/dates';
import type { Day, LeaveHistoryEntry, LeaveQuota } from '@/store/types';

export const compOffName = 'comp-off';

/** An application as its row shows it. */
export interface HistoryRow extends LeaveHistoryEntry {
  name: string;
  days: number;
}

/** Leaves out cancelled applications, and the entries that a decision has replaced. */
const isShown = ({ type, cancelled, isApprovedOrRejected, rejected }: LeaveHistoryEntry) =>
  type === 'AVAILED' ||
  (type === 'APPLIED' && !cancelled && !isApprovedOrRejected) ||
  (type === 'GRANTED' && rejected === true);

/** All applications of the cycle, the earliest leave first. */
export function historyOf({ leaves, compOff }: LeaveQuota): HistoryRow[] {
  const rows = [
    ...leaves.flatMap(({ leaveName, logs }) => logs.map((entry) => ({ ...entry, name: leaveName, days: entry.leaveCount ?? 0 }))),
    ...(compOff?.logs ?? []).map((entry) => ({ ...entry, name: compOffName, days: entry.compOffCount ?? 0 })),
  ];
  return rows.filter(isShown).sort((one, other) => (one.startDate < other.startDate ? -1 : Number(one.startDate > other.startDate)));
}

/** The days that a cancel names. Where the range has more days than were applied for, the last ones are missing. */
export function getDates(start: Day, end: Day, days: number): Day[] {
  const dates: Day[] = [];
  for (let day = start, counter = 1; counter < days; counter += 1) {
    dates.push(day);
    day = toDay(dayjs(day).add(1, 'day'));
    if (day === end) return [...dates, end];
  }
  return dates;
}
