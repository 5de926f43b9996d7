/*
 * Shows the leave balances of a cycle: a heading with the months of the cycle, and below it a row
 * of cards that scrolls sideways. The quota is split into single balances by a helper, and each
 * becomes one card. The component holds no state and follows the quota it is given.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { readDate } from '@/services/dates';
import type { LeaveQuota } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import { BalanceCard } from './BalanceCard';
import { balancesOf } from './balances';

/** What is left of each kind of leave in the cycle. */
export function Balances({ quota }: { quota: LeaveQuota }) {
  const translate = useTranslate();
  // A cycle from 2027-04-01 to 2028-03-31 reads "Apr 2027 - Mar 2028". If either day can't be
  // read, its text is undefined and the whole label is left out.
  const [start, end] = [quota.startDate, quota.endDate].map((day) => readDate(day)?.format('MMM YYYY'));
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Text accessibilityRole="header" style={texts.heading}>
          {translate('fendra_app.leaves.your_leave_balance')}
        </Text>
        {start && end && <Text style={styles.cycle}>{`${translate('fendra_app.leaves.leave_cycle').trim()} ${start} - ${end}`}</Text>}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {balancesOf(quota).map((balance) => (
          <BalanceCard key={balance.id} balance={balance} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding sits on the title and on the content of the scroll view, not on the section, so
 * the cards can slide up to the edge of the screen. The title row wraps, which moves the cycle
 * below a long heading.
 */
const styles = StyleSheet.create({
  section: { gap: size[12], paddingVertical: size[16] },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: size[8], paddingHorizontal: size[16] },
  cycle: {
    paddingHorizontal: size[10],
    paddingVertical: size[4],
    borderRadius: size[12],
    backgroundColor: colors.fadeGreen,
    color: colors.greenTextColor,
    ...font.interMed,
    fontSize: size[12],
  },
  cards: { gap: size[12], paddingHorizontal: size[16] },
});
