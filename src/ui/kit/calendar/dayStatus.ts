import type { TranslationKey } from '@/languages';
import type { DayStatus } from '@/store/types';
import { colors } from '@/ui/theme';

/** What a day shows: a service's status, or that it has no logs. */
export type ShownStatus = DayStatus | 'NO_LOGS';

/** In the order of legends and counters. */
export const mainStatus = ['PRESENT', 'HALFDAY', 'ABSENT', 'HOLIDAY', 'LEAVE'] as const;
/** Days off that are listed also without logs. */
export const leaveStatus: readonly DayStatus[] = ['LEAVE', 'WEEKLY_OFF', 'REST_DAY', 'COMP_OFF'];

export interface StatusStyles {
  backgroundColor: string;
  color: string;
  statusText?: TranslationKey;
  /** The short form for legends and counters. */
  calendarText?: TranslationKey;
}

const styles: Partial<Record<ShownStatus, StatusStyles>> = {
  ABSENT: {
    backgroundColor: colors.redTen,
    color: colors.redBorder,
    statusText: 'fendra_app.attendance_logs.weekly.absent_missed_punch',
    calendarText: 'fendra_app.attendance_logs.weekly.absent',
  },
  PRESENT: {
    backgroundColor: colors.greenTen,
    color: colors.greenHundred,
    statusText: 'fendra_app.attendance_logs.weekly.present',
    calendarText: 'fendra_app.attendance_logs.weekly.present',
  },
  LEAVE: {
    backgroundColor: colors.lightBlueBg,
    color: colors.lightBlueThirty,
    statusText: 'fendra_app.attendance_logs.weekly.leave',
    calendarText: 'fendra_app.attendance_logs.weekly.weekly_off',
  },
  HOLIDAY: {
    backgroundColor: colors.purpleLight,
    color: colors.purple,
    statusText: 'fendra_app.attendance_logs.weekly.holiday',
    calendarText: 'fendra_app.attendance_logs.weekly.holiday',
  },
  HALFDAY: {
    backgroundColor: colors.yellowTen,
    color: colors.yellow,
    statusText: 'fendra_app.attendance_logs.weekly.half_day',
    calendarText: 'fendra_app.attendance_logs.weekly.half_day',
  },
  WEEKLY_OFF: {
    backgroundColor: colors.lightBlueBg,
    color: colors.lightBlueThirty,
    statusText: 'fendra_app.attendance_logs.weekly.week_off',
    calendarText: 'fendra_app.attendance_logs.weekly.weekly_off',
  },
};
const plain: StatusStyles = { backgroundColor: colors.white, color: colors.darkBlack };

export const getStatusStyles = (status: ShownStatus | '' = ''): StatusStyles => (status && styles[status]) || plain;

/** Joins the reports of several sites into one status for the day. */
export const statusOfDay = (reported: readonly ShownStatus[] = []): ShownStatus =>
  reported.includes('PRESENT') ? 'PRESENT' : (reported[0] ?? 'NO_LOGS');
