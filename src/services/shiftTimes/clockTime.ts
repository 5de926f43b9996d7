import { formatPlain } from '@/languages';
import type { ClockTime, Shift, Site } from '@/store/types';
import { dayjs, type Dayjs } from '../dates';

/** Today at that time. */
export function getFormattedShiftTime({ hours = 0, minutes = 0, period = 'AM' }: ClockTime = {}): Dayjs {
  const hour = (Number(hours) % 12) + (period === 'PM' ? 12 : 0);
  return dayjs().startOf('day').hour(hour).minute(Number(minutes));
}

/** Such as "09:00AM". */
export const clockText = (time?: ClockTime) => formatPlain(getFormattedShiftTime(time), 'hh:mmA');

/** The label of a chosen shift. At a site without shifts the site's id stands in its place, and its name is the label. */
export function getSelectedShiftVal(shift?: Partial<Shift> | string, site?: Partial<Site>) {
  if (!shift || typeof shift === 'string') return site?.siteName ?? '';
  return `${shift.shiftName ?? ''} (${clockText(shift.startTime)} - ${clockText(shift.endTime)}) `;
}
