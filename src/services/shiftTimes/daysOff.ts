import type { DayOff } from '@/store/types';

/** The day statuses on which no shift is worked. One of them may stand in place of a shift's id. */
export const otherShiftStatus: readonly DayOff[] = ['WEEKLY_OFF', 'HOLIDAY', 'LEAVE', 'COMP_OFF', 'REST_DAY'];

export const isDayOff = (status: string | undefined): status is DayOff => otherShiftStatus.includes(status as DayOff);
