/*
 * Picks the title of the dashboard's button and describes the two cards that lead to the logs and
 * the roster. Both give translation keys, not words, so the component that shows them has to
 * translate.
 */
import type { ImageSourcePropType } from 'react-native';
import type { TranslationKey } from '@/languages';
import { icons } from '@/ui/pictures';

/** The title of the dashboard's button. */
export function getButtonName({ isSelf, currrentLoginTime }: { isSelf: boolean; currrentLoginTime: string }): TranslationKey {
  // Comes first, so a login time has no say when marking for others. For oneself an empty time
  // means that no shift runs: "" gives the start title, any other text the end title.
  if (!isSelf) return 'fendra_app.tavrel_and_shifts.mark_attendance_others';
  return currrentLoginTime
    ? 'fendra_app.tavrel_and_shifts.assigned.end_shift'
    : 'fendra_app.tavrel_and_shifts.assigned.start_shift';
}

interface ManageCard {
  /**
   * Both pictures show the same symbol in two colours; the choice between them is left to whoever
   * draws the card.
   */
  blackIcon: ImageSourcePropType;
  blueIcon: ImageSourcePropType;
  mainText: TranslationKey;
  subText: TranslationKey;
  /** A route's name. */
  navigateTo: 'Logs' | 'Roster';
}

/** The cards of "Manage my attendance". */
export const logShiftCardData: Readonly<Record<'logsCard' | 'shiftCard', ManageCard>> = {
  logsCard: {
    blackIcon: icons.attendanceLogs,
    blueIcon: icons.attendanceLogsBlue,
    mainText: 'fendra_app.tavrel_and_shifts.not_assigned.attendance_logs',
    subText: 'fendra_app.tavrel_and_shifts.not_assigned.view_and_edit_logs_here',
    navigateTo: 'Logs',
  },
  shiftCard: {
    blackIcon: icons.calendarIcon,
    blueIcon: icons.blueCalendar,
    mainText: 'fendra_app.tavrel_and_shifts.not_assigned.shifts',
    subText: 'fendra_app.tavrel_and_shifts.not_assigned.view_roster_here',
    navigateTo: 'Roster',
  },
};
