/*
 * Lays out the weeks of a month as rows of pressable days. One marker, built from the choice on
 * each render, serves the cells, the keyboard handling and the check before a selection. The
 * caller owns both the choice and the month: a chosen day goes out through onSelect, and a move by
 * key through onShow.
 */
import { StyleSheet, View } from 'react-native';
import type { Dayjs } from '@/services/dates';
import { isSameMonth, type Month } from './grid';
import { firstOfMonth, monthCount } from './month';
import { EmptyDay, RangeDay } from './RangeDay';
import { createRangeMarker, type Choice } from './rangeMarks';
import { useDayKeys } from './useDayKeys';
import { Weekdays } from './Weekdays';

interface RangeGridProps {
  weeks: readonly Dayjs[][];
  shown: Month;
  choice: Choice;
  onSelect: (day: Dayjs) => void;
  /**
   * May name the month already shown, as the web key handler reports after each move it carries
   * out.
   */
  onShow: (month: Month) => void;
}

export function RangeGrid({ weeks, shown, choice, onSelect, onShow }: RangeGridProps) {
  const marksOf = createRangeMarker(choice);
  const month = firstOfMonth(monthCount(shown.year, shown.month));
  // Turns the running month number back into a month. May 2027 is 2027 * 12 + 4 = 24328; the
  // remainder by 12 is 4, so month 5, and the quotient is 2027.
  const { grid, cellOf, tabIndexOf } = useDayKeys(month, marksOf, (count) =>
    onShow({ month: (count % 12) + 1, year: Math.floor(count / 12) }),
  );
  // A blank cell has no disabled state of its own, so this check keeps a tap on it from choosing a
  // disabled day.
  const select = (day: Dayjs) => {
    if (!marksOf(day).isDisabled) onSelect(day);
  };
  return (
    <View {...grid} accessibilityLabel={month.format('MMMM YYYY')}>
      <Weekdays />
      {weeks.map((week) => (
        <View key={week[0].valueOf()} role="row" style={styles.week}>
          {week.map((day) => {
            // Compares the month without the year, which is enough while `weeks` reaches no
            // further than the neighbouring months. Blank cells must stay without a button role,
            // because the web key handler derives a date from a button's position.
            const isShown = isSameMonth(day, shown.month);
            return (
              <View key={day.valueOf()} {...cellOf(isShown ? day : undefined)} style={styles.cell}>
                {isShown ? (
                  <RangeDay day={day} marks={marksOf(day)} tabIndex={tabIndexOf(day.date())} onPress={() => select(day)} />
                ) : (
                  <EmptyDay onPress={() => select(day)} />
                )}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ week: { flexDirection: 'row' }, cell: { flex: 1 } });
