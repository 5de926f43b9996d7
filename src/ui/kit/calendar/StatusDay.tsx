/*
 * Shows one day as a card that takes its background and top edge from the day's status. The card
 * takes no presses, and a screen reader meets it as a single element that speaks the date and,
 * where known, the status.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs, type Dayjs } from '@/services/dates';
import { colors, font, size } from '@/ui/theme';
import { getStatusStyles, type ShownStatus } from './dayStatus';
import { zeroPad } from './grid';

interface StatusDayProps {
  day: Dayjs;
  status: ShownStatus;
}

/** A day in the colours of its attendance; plain while that isn't known. */
export function StatusDay({ day, status }: StatusDayProps) {
  const translate = useTranslate();
  // A day after today keeps the neutral card even if a status was reported for it. The comparison
  // is by whole days, so today itself counts as known at any hour.
  const isKnown = status !== 'NO_LOGS' && !day.isAfter(dayjs(), 'day');
  const { backgroundColor, color, calendarText } = getStatusStyles(status);
  // Parts that don't apply are false or undefined and are filtered out before joining, so no stray
  // comma remains. REST_DAY, for example, has no short text and speaks the date alone.
  const spoken = [day.format('dddd, D MMMM'), isKnown && calendarText && translate(calendarText)];
  return (
    <View
      accessible
      accessibilityLabel={spoken.filter(Boolean).join(', ')}
      style={[styles.card, isKnown && { backgroundColor, borderTopColor: color }]}
    >
      <Text style={styles.digits}>{zeroPad(day.date(), 2)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: size[40],
    marginHorizontal: size[2],
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 3,
    borderTopColor: colors.disabledGrey,
    borderRadius: size[4],
    backgroundColor: colors.blackFive,
  },
  digits: { color: colors.blackEleven, ...font.interMed, fontSize: size[14] },
});
