/*
 * Maps each kind of day off to the texts shown for it, and turns the roster's status word into one
 * of these messages. The values are translation keys and not texts, so a caller has to translate
 * them before showing them.
 */
import type { TranslationKey } from '@/languages';
import { isDayOff } from '@/services/shiftTimes';
import type { DayOff } from '@/store/types';

/**
 * The Record type demands an entry for each DayOff, so a kind added there fails to compile until
 * it has its texts here. getWarningMessage relies on that when it reads msg without a check.
 */
export const shiftStatusMessage: Record<DayOff, { title: TranslationKey; msg: TranslationKey }> = {
  WEEKLY_OFF: {
    title: 'fendra_app.tavrel_and_shifts.week_off',
    msg: 'fendra_app.tavrel_and_shifts.hurray_its_a_weekoff_enjoy_your_best_time',
  },
  HOLIDAY: {
    title: 'fendra_app.tavrel_and_shifts.holiday',
    msg: 'fendra_app.tavrel_and_shifts.hurray_its_a_holiday_enjoy_your_best_time',
  },
  REST_DAY: {
    title: 'fendra_app.tavrel_and_shifts.rest_day',
    msg: 'fendra_app.tavrel_and_shifts.hurray_its_a_restday_enjoy_your_best_time',
  },
  LEAVE: {
    title: 'fendra_app.tavrel_and_shifts.leave',
    msg: 'fendra_app.tavrel_and_shifts.hurray_its_a_leave_enjoy_your_best_time',
  },
  COMP_OFF: {
    title: 'fendra_app.tavrel_and_shifts.comp_off',
    msg: 'fendra_app.tavrel_and_shifts.hurray_its_a_compoff_enjoy_your_best_time',
  },
};

/** What the roster's word for a day without a shift means for the person; an unknown word counts as a holiday. */
export const getWarningMessage = (status: string): TranslationKey =>
  shiftStatusMessage[isDayOff(status) ? status : 'HOLIDAY'].msg;
