/*
 * Draws the cells of a month in which a range is picked: a numbered day, or a blank one. The whole
 * cell takes the press, while the circle in its middle carries the colours of today and of the
 * selection. The band is rendered before the circle, so the circle paints over it. It starts at
 * the middle of the first day's cell and stops at the middle of the last one's, and a range of a
 * single day has none.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { Dayjs } from '@/services/dates';
import { colors, font, size } from '@/ui/theme';
import type { RangeMarks } from './rangeMarks';

interface RangeDayProps {
  day: Dayjs;
  /**
   * `isSelected` holds at both ends of the range; `isStart` and `isEnd` tell them apart, as the
   * band leaves them on opposite sides.
   */
  marks: RangeMarks;
  tabIndex?: 0 | -1;
  onPress: () => void;
}

/** A day number, on the band that joins the start and the end of the chosen range. */
export const RangeDay = ({ day, marks, tabIndex, onPress }: RangeDayProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={day.format('dddd, D MMMM YYYY')}
    aria-selected={marks.isSelected}
    disabled={marks.isDisabled}
    tabIndex={tabIndex}
    onPress={onPress}
    style={styles.cell}
  >
    {marks.isInSpan && !(marks.isStart && marks.isEnd) && (
      <View style={[styles.band, marks.isStart && styles.fromStart, marks.isEnd && styles.toEnd]} />
    )}
    <View style={[styles.day, marks.isToday && styles.today, marks.isSelected && styles.selected]}>
      <Text style={[styles.digits, marks.isDisabled && styles.disabledDigits, marks.isSelected && styles.selectedDigits]}>
        {day.date()}
      </Text>
    </View>
  </Pressable>
);

/** Stands for a day of a neighbouring month. It is empty, but a tap still chooses that day. */
export const EmptyDay = ({ onPress }: { onPress: () => void }) => (
  <Pressable aria-hidden importantForAccessibility="no" tabIndex={-1} onPress={onPress} style={styles.cell} />
);

/**
 * Serves as the circle's width and the band's height, so the band is exactly as tall as the
 * circles it joins.
 */
const diameter = size[36];

const styles = StyleSheet.create({
  cell: { height: 44, alignItems: 'center', justifyContent: 'center' },
  band: { position: 'absolute', left: 0, right: -0.5, height: diameter, backgroundColor: colors.blueFive },
  fromStart: { left: '50%' },
  toEnd: { right: '50%' },
  day: { width: diameter, height: diameter, borderRadius: diameter / 2, alignItems: 'center', justifyContent: 'center' },
  today: { backgroundColor: colors.orangeFifty },
  selected: { backgroundColor: colors.primaryBlue },
  digits: { color: colors.blackEleven, ...font.interMed, fontSize: size[14] },
  disabledDigits: { color: colors.disabledGrey },
  selectedDigits: { color: colors.white },
});
