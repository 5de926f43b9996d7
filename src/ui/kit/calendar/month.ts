import type { ConfigType } from 'dayjs';
import { dayjs, type Dayjs } from '@/services/dates';
import { calendarWeeks } from './grid';

/** Numbers the months across the years, so that the next month is one more. */
export const monthCount = (year: number, month: number) => year * 12 + month - 1;

export const firstOfMonth = (count: number) => dayjs(new Date(Math.floor(count / 12), count % 12, 1));

/** The weeks of a month, Sunday first, with gaps where a week reaches into a neighbouring month. */
export const weeksOf = (month: Dayjs): (Dayjs | undefined)[][] =>
  calendarWeeks({ month: month.month() + 1, year: month.year() }).map((week) =>
    week.map((day) => (day.isSame(month, 'month') ? day : undefined)),
  );

export interface CalendarChoice {
  selectedDateValue?: ConfigType;
  /** Shows `selectedDateRange`, and no today. */
  isSelectRange?: boolean;
  /** Start and end; an empty one isn't chosen yet. */
  selectedDateRange?: readonly ConfigType[];
  disableFutureDateFrom?: ConfigType;
  disablePastDateFrom?: ConfigType;
}

export interface DayMarks {
  isToday: boolean;
  isSelected: boolean;
  isDisabled: boolean;
  isInSpan: boolean;
  /** Whether the span's band begins or ends here, also at the edge of a week. */
  beginsBand: boolean;
  endsBand: boolean;
}

/** NaN for an empty date, which then equals, precedes and follows no other. */
const startOfDay = (date: ConfigType) => (date ? dayjs(date).startOf('day').valueOf() : NaN);

export function createMarker(choice: CalendarChoice): (day: Dayjs) => DayMarks {
  const { isSelectRange = false, selectedDateRange = [] } = choice;
  const today = startOfDay(new Date());
  const selected = startOfDay(choice.selectedDateValue);
  const [start = NaN, end = NaN] = isSelectRange ? selectedDateRange.map(startOfDay) : [];
  const latest = startOfDay(choice.disableFutureDateFrom);
  const earliest = startOfDay(choice.disablePastDateFrom);
  return (day) => {
    const time = startOfDay(day);
    const isInSpan = time >= start && time <= end;
    return {
      isToday: !isSelectRange && time === today,
      isSelected: [selected, start, end].includes(time),
      isDisabled: time > latest || time < earliest,
      isInSpan,
      beginsBand: isInSpan && (time === start || day.day() === 0),
      endsBand: isInSpan && (time === end || day.day() === 6),
    };
  };
}
