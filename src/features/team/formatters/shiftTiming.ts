import { formatPlain } from '@/languages';
import { getFormattedShiftTime } from '@/services/shiftTimes';
import type { ClockTime } from '@/store/types';

interface ShiftTiming {
  startTime?: ClockTime;
  endTime?: ClockTime;
  formatTo?: string;
}

/** Such as 09:00AM to 06:00PM. A night shift ends before it starts. */
export const getShiftTiming = ({ startTime, endTime, formatTo = 'hh:mmA' }: ShiftTiming) =>
  [startTime, endTime].map((time) => formatPlain(getFormattedShiftTime(time), formatTo)).join(' to ');
