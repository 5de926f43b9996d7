/*
 * Draws a row of cards that scrolls sideways, one for each main status, with the number of days
 * that had it. The counts come in per status and are added up here, since one card can stand for
 * several statuses. While the logs load, the same cards appear as empty placeholders.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { twoDigits } from '@/services/formatters';
import { getStatusStyles, mainStatus, type ShownStatus } from '@/ui/kit/calendar/dayStatus';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import type { StatusCount } from '../days/formatLogsToSection';

/** A weekly off is counted as a leave. */
const counted: Partial<Record<ShownStatus, readonly ShownStatus[]>> = { LEAVE: ['LEAVE', 'WEEKLY_OFF'] };

/**
 * A status without an entry in counted stands for itself alone. With LEAVE at 2 and WEEKLY_OFF at
 * 4, the LEAVE card gets 6. A status that is absent from the counts gives 0, and one listed twice
 * is summed.
 */
const countOf = (counts: readonly StatusCount[], status: ShownStatus) =>
  counts
    .filter((count) => (counted[status] ?? [status]).includes(count.status))
    .reduce((sum, { totalCount }) => sum + totalCount, 0);

/** How many days of the month had each status. */
export function MonthCounters({ counts, isLoading }: { counts: readonly StatusCount[]; isLoading: boolean }) {
  const translate = useTranslate();
  return (
    <View style={styles.frame}>
      <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
        {translate('fendra_app.attendance_logs.monthly.logs_summary')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {mainStatus.map((status) => {
          // The colours and the label come from the calendar's own status styles, so the cards
          // match its days.
          const { backgroundColor, color, calendarText } = getStatusStyles(status);
          // One placeholder per status, under the same key as its later card, keeps the row's
          // layout steady when the counts arrive.
          if (isLoading) return <View key={status} style={[styles.card, styles.placeholder]} />;
          // accessible joins number and label into one element, so a screen reader reads them
          // together.
          return (
            <View key={status} accessible style={[styles.card, { backgroundColor, borderColor: color }]}>
              <Text style={styles.count}>{twoDigits(countOf(counts, status))}</Text>
              <Text style={texts.small}>{calendarText && translate(calendarText)}</Text>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The placeholder keeps the card's border and hides it by giving it the background's colour;
 * without the border it would differ in size.
 */
const styles = StyleSheet.create({
  frame: { marginVertical: size[16] },
  title: { marginHorizontal: size[16], marginBottom: size[12] },
  row: { gap: size[8], paddingHorizontal: size[16] },
  card: {
    minWidth: size[75],
    minHeight: size[64],
    alignItems: 'center',
    justifyContent: 'center',
    gap: size[4],
    padding: size[8],
    borderWidth: 1,
    borderRadius: size[8],
  },
  placeholder: { borderColor: colors.blackFive, backgroundColor: colors.blackFive },
  count: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[18] },
});
