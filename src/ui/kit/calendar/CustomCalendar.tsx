/*
 * Shows one month as a grid of days, with an arrow to the month on either side. The shown month is
 * a single running number, and the title, the weeks and the arrows are all derived from it. Arrows
 * and the grid's key handling set that same number, while the selected day stays with the owner
 * and comes back in through the props. A pressed day goes out through `onSelect`.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import type { Dayjs } from '@/services/dates';
import { useToday } from '@/services/dates/useToday';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { PictureButton } from '../buttons/PictureButton';
import { DayCell } from './DayCell';
import { createMarker, firstOfMonth, weeksOf, type CalendarChoice } from './month';
import { useDayKeys } from './useDayKeys';
import { useShownMonth } from './useShownMonth';
import { Weekdays } from './Weekdays';

interface CustomCalendarProps extends CalendarChoice {
  onSelect?: (choice: { date: Dayjs }) => void;
  /** From 1 to 12; counts only with a selected day, as does the year. */
  monthToShow?: number;
  yearToShow?: number;
  /**
   * Changes only the visible title, "JAN 2027" for "Jan 2027". The grid's accessibility label
   * keeps the normal case.
   */
  isUpperCaseMonthName?: boolean;
  calendarContainerStyle?: StyleProp<ViewStyle>;
}

export function CustomCalendar({
  onSelect,
  monthToShow,
  yearToShow,
  isUpperCaseMonthName = true,
  calendarContainerStyle,
  ...choice
}: CustomCalendarProps) {
  useTranslate(); // draws the dates again in another language
  useToday();
  // A month reached by an arrow stays through later renders until another day is selected, so
  // `monthToShow` and `yearToShow` don't pull the calendar back each time.
  const [shown, setShown] = useShownMonth(choice.selectedDateValue, monthToShow, yearToShow);
  // Adding or subtracting 1 needs no care at the turn of the year, since this turns the number
  // into a date: the month before January 2027 is December 2026.
  const month = firstOfMonth(shown);
  const title = month.format('MMM YYYY');
  // One function gives the marks to both the key handling and the cells, so the two judge a day by
  // the same rules.
  const marksOf = createMarker(choice);
  // The returned props belong to three levels: `grid` goes on the view around weekdays and weeks,
  // `cellOf` on each cell, `tabIndexOf` on the day inside. Slots without a day still get a cell,
  // which keeps the other days under their weekday. The press handler below checks no limits
  // itself: `DayCell` gets the marks and has to hold back closed days.
  const { grid, cellOf, tabIndexOf } = useDayKeys(month, marksOf, setShown);
  return (
    <View style={[styles.frame, calendarContainerStyle]}>
      <View style={styles.titleRow}>
        <MonthStep month={shown - 1} onPress={setShown} isBack />
        <Text accessibilityRole="header" accessibilityLiveRegion="polite" style={styles.title}>
          {isUpperCaseMonthName ? title.toUpperCase() : title}
        </Text>
        <MonthStep month={shown + 1} onPress={setShown} />
      </View>
      <View {...grid} accessibilityLabel={title}>
        <Weekdays isUpperCase />
        <View style={styles.days}>
          {weeksOf(month).map((week, index) => (
            <View key={index} role="row" style={styles.week}>
              {week.map((day, weekday) => (
                <View key={weekday} {...cellOf(day)} style={styles.cell}>
                  {day && (
                    <DayCell
                      day={day}
                      marks={marksOf(day)}
                      tabIndex={tabIndexOf(day.date())}
                      onPress={() => onSelect?.({ date: day })}
                    />
                  )}
                </View>
              ))}
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

interface MonthStepProps {
  month: number;
  onPress: (month: number) => void;
  isBack?: boolean;
}

/**
 * Both directions use the forward arrow, mirrored for the way back. The label names the month it
 * leads to, such as "December 2026", not the direction, and the tests find the arrows by it.
 */
const MonthStep = ({ month, onPress, isBack }: MonthStepProps) => (
  <PictureButton
    picture={icons.forwardArrowIcon}
    label={firstOfMonth(month).format('MMMM YYYY')}
    onPress={() => onPress(month)}
    style={styles.step}
    pictureSize={20}
    pictureStyle={isBack && styles.backArrow}
  />
);

/**
 * `flex: 1` on the cells splits a week into equal columns, which must match those of `Weekdays`
 * above. A changed row height also needs a new value for the 46 in `days`.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', padding: size[8], borderRadius: size[12], backgroundColor: colors.white, elevation: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: size[4] },
  title: { flexShrink: 1, color: colors.blackEleven, ...font.interSemiBold, fontSize: size[16] },
  step: { padding: size[8] },
  backArrow: { transform: [{ scaleX: -1 }] },
  // Room for six weeks, so that nothing below moves from month to month.
  days: { minHeight: 6 * 46 },
  week: { flexDirection: 'row', marginVertical: 1 },
  cell: { flex: 1 },
});
