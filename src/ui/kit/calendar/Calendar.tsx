import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs, type Dayjs } from '@/services/dates';
import { colors, size } from '@/ui/theme';
import { calendarWeeks } from './grid';
import { MonthAndYear } from './MonthAndYear';
import { RangeGrid } from './RangeGrid';
import { rangeOf, type Choice } from './rangeMarks';
import { StatusGrid, type DayWithStatus } from './StatusGrid';
import { useCalendarMonth } from './useCalendarMonth';

interface CalendarProps extends Choice {
  /** Shows each day's attendance, without a header and without taps. */
  showNewUI?: boolean;
  datesWithStatus?: readonly DayWithStatus[];
  /** Gets the tapped day at its start. */
  onSelect?: (choice: { date: Dayjs }) => void;
  isEnableSelect?: boolean;
  /** Draws only the week of the range's start. */
  collapse?: boolean;
  /** From 1 to 12; followed with `showNewUI` or `renderForGivenMonthYear`, as is the year. */
  monthToShow?: number | '';
  yearToShow?: number | '';
  renderForGivenMonthYear?: boolean;
  /** Runs with the month on show, at first and after each change. */
  onChangeMonthYear?: (month: number, year: number) => void;
}

/** The month of logs, leaves, roster and tax: to choose a day or a range, or to show the attendance of each day. */
export function Calendar({
  showNewUI = false,
  datesWithStatus = [],
  onSelect,
  isEnableSelect = true,
  collapse = false,
  monthToShow,
  yearToShow,
  renderForGivenMonthYear = false,
  onChangeMonthYear,
  ...choice
}: CalendarProps) {
  useTranslate(); // draws the dates again in another language
  const isFollowed = showNewUI || renderForGivenMonthYear;
  const named = isFollowed ? { month: monthToShow, year: yearToShow } : {};
  const { today, shown, setShown } = useCalendarMonth(named, onChangeMonthYear);
  const isFutureOpen = !!choice.disablePastDatesBefore;

  const weeks = calendarWeeks(shown);
  const chosenWeek = weeks.find((week) => week.some((day) => day.isSame(dayjs(rangeOf(choice)[0]), 'day')));
  // After a step to another month the whole month shows, also when collapsed.
  const drawn = collapse && chosenWeek ? [chosenWeek] : weeks;

  if (showNewUI) return <StatusGrid weeks={drawn} days={datesWithStatus} />;
  return (
    <View style={styles.frame}>
      <MonthAndYear shown={shown} today={today} isFutureOpen={isFutureOpen} onChange={setShown} />
      <RangeGrid
        weeks={drawn}
        shown={shown}
        choice={choice}
        onShow={setShown}
        onSelect={(date) => isEnableSelect && onSelect?.({ date })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', paddingHorizontal: size[8], backgroundColor: colors.white },
});
