/*
 * Draws one day of a month as a button on top of an optional band. The outer view paints the band
 * from the span marks, and the button inside paints today and the selection, so a selected end of
 * a span still shows the band behind its inner corners. Later styles win: a selected today takes
 * the selected background, and a disabled day keeps the disabled digit colour even when it is
 * selected.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { Dayjs } from '@/services/dates';
import { colors, font, size } from '@/ui/theme';
import type { DayMarks } from './month';
import { zeroPad } from './grid';

interface DayCellProps {
  day: Dayjs;
  marks: DayMarks;
  /**
   * 0 puts the day in the tab order, -1 leaves it focusable from code only, and undefined leaves
   * the platform's default.
   */
  tabIndex?: 0 | -1;
  onPress: () => void;
}

export function DayCell({ day, marks, tabIndex, onPress }: DayCellProps) {
  const { isToday, isSelected, isDisabled } = marks;
  return (
    <View
      style={[marks.isInSpan && styles.band, marks.beginsBand && styles.bandStart, marks.endsBand && styles.bandEnd]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={day.format('dddd, D MMMM YYYY')}
        aria-selected={isSelected}
        disabled={isDisabled}
        tabIndex={tabIndex}
        onPress={onPress}
        style={[styles.day, isToday && styles.today, isSelected && styles.selected]}
      >
        <Text style={[styles.digits, isSelected && styles.selectedDigits, isDisabled && styles.disabledDigits]}>
          {zeroPad(day.date(), 2)}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * Shared by the band's ends and the day itself, so that both round their corners with the same
 * curve.
 */
const radius = size[10];

const styles = StyleSheet.create({
  // Reaches a little under the next day. Where widths aren't whole pixels, a gap would show between them.
  band: { marginRight: -0.5, backgroundColor: colors.borderInactiveColor },
  bandStart: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  bandEnd: { borderTopRightRadius: radius, borderBottomRightRadius: radius },
  day: { height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: radius },
  today: { backgroundColor: colors.borderInactiveColor },
  selected: { backgroundColor: colors.blackEleven },
  digits: { color: colors.blackEleven, ...font.interMed, fontSize: size[14] },
  selectedDigits: { color: colors.white },
  disabledDigits: { color: colors.blueBlack },
});
