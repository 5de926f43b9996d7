/*
 * Turns a leave request into the short texts that the approval screens show, and sorts a list of
 * requests into groups by day. The count feeds the text of the days, so a comp-off takes its
 * number from its own field in both. Whatever is missing becomes a dash text, an empty text or
 * undefined instead of an error. Nothing here changes a record or keeps state; the day titles
 * depend on the clock at the time of the call.
 */
import type { Decision } from '@/features/approvals';
import type { Translate } from '@/languages';
import { dayjs, readDate, toDay } from '@/services/dates';
import type { Day } from '@/store/types';
import { renderTranslationTypeLeave } from '../leaveNames';
import type { LeaveApprovalRecord } from './types';

const unknown = '--';

/**
 * Zero is a real count and stays 0, since ?? steps in for null and undefined alone.
 */
export const getLeaveCount = ({ category, compOffCount, leaveCount }: LeaveApprovalRecord) =>
  (category === 'COMP_OFF' ? compOffCount : leaveCount) ?? unknown;

/** The days, or which half of one. */
export function getLeaveString(record: LeaveApprovalRecord, translate: Translate): string {
  const count = getLeaveCount(record);
  // The count may be the dash text, so its type is checked before it is compared. A count of 0.5
  // with HALF_DAY names the half; 0.5 without it reads as a number of days.
  const isHalf = typeof count === 'number' && count < 1 && record.leaveDuration === 'HALF_DAY';
  if (!isHalf) return `${count} ${translate('fendra_app.team_page.leave_approval.days')}`;
  return translate(record.leaveSlot?.includes('FIRST') ? 'fendra_app.leaves.half_day_first' : 'fendra_app.leaves.hald_day_second');
}

/**
 * A comp-off ignores its leaveName. The name is put in lower case before the lookup, so "Sick
 * Leaves" is looked up as "sick leaves".
 */
export const getLeaveName = ({ category, leaveName = unknown }: LeaveApprovalRecord, translate: Translate) =>
  renderTranslationTypeLeave((category === 'COMP_OFF' ? 'comp-off' : leaveName).toLowerCase(), translate);

/** "5 Jan", "5 - 9 Jan" or "28 Jan - 2 Feb". */
export function getDateRange(startDate?: Day | '', endDate?: Day | ''): string {
  const [start, end] = [startDate, endDate].map((day) => readDate(day));
  // One missing or unreadable end empties the whole text; half a range is never shown.
  if (!start || !end) return '';
  if (startDate === endDate) return start.format('D MMM');
  return `${start.format(start.month() === end.month() ? 'D' : 'D MMM')} - ${end.format('D MMM')}`;
}

/** Missing while the request waits. */
export function decisionOf({ isApprovedOrRejected, rejected = false, modifiedOn }: LeaveApprovalRecord): Decision | undefined {
  if (!isApprovedOrRejected) return undefined;
  // The line break puts the time above the date.
  return { isRejected: rejected, when: readDate(modifiedOn)?.format('hh : mm a\nDD MMM YYYY') ?? '-- --' };
}

/** "Today" and "Yesterday" are English in every language. */
export function dayTitle(day: Day): string {
  const date = dayjs(day);
  if (day === toDay(dayjs())) return 'Today';
  if (day === toDay(dayjs().subtract(1, 'day'))) return 'Yesterday';
  return date.format(date.isSame(dayjs(), 'year') ? 'D MMM' : 'D MMM YYYY');
}

interface LeaveDateGroup {
  leaveDate: Day;
  data: LeaveApprovalRecord[];
}

/** By the local day on which they were asked for, the newest first. */
export function getFormattedLeaveList(list: readonly LeaveApprovalRecord[] = []): LeaveDateGroup[] {
  const days = new Map<Day, LeaveApprovalRecord[]>();
  for (const record of list) {
    const date = readDate(record.timeStamp);
    // Requests without a readable time share the key '', which is less than any other text and so
    // ends up last.
    const day = date ? toDay(date) : '';
    days.set(day, [...(days.get(day) ?? []), record]);
  }
  // Days are compared as text, which follows the calendar because they are written year first. The
  // keys of a map differ, so no two groups tie, and inside a group the records keep the order of
  // the list.
  return [...days].map(([leaveDate, data]) => ({ leaveDate, data })).sort((one, other) => (one.leaveDate < other.leaveDate ? 1 : -1));
}
