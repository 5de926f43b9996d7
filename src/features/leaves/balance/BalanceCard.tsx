/*
 * Draws one kind of leave as a card: what is left, an optional hint on the monthly accrual, an
 * optional note on days that are about to lapse, the name and the total. The numbers come ready as
 * texts, and the card adds units, translations and the date format.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { readDate } from '@/services/dates';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import { translateLeaveName } from '../leaveNames';
import type { Balance } from './balances';
import { Tooltip } from './Tooltip';

/** Some languages have a blank at the start of the unit, and some don't. */
const withUnit = (days: string, unit: string) => `${days} ${unit.trim()}`;

/**
 * The hint depends on perMonth being defined, not on its being above zero, so a rate of 0 would
 * still show it. The note on lapsing days reads like "2 ends on 31 Mar" and has English words in
 * any language.
 */
export function BalanceCard({ balance: { name, left, total, perMonth, lapse } }: { balance: Balance }) {
  const translate = useTranslate();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.left}>{withUnit(left, translate('fendra_app.leaves.x_left'))}</Text>
        {perMonth !== undefined && <Tooltip text={translate('fendra_app.leaves.accured_leaves', { value: perMonth })} />}
      </View>
      {lapse && <Text style={texts.small}>{`${lapse.count} ends on ${readDate(lapse.on)?.format('D MMM')}`}</Text>}
      <Text numberOfLines={3} style={[texts.label, styles.name]}>
        {translateLeaveName(name, translate)}
      </Text>
      <Text style={texts.small}>{withUnit(total, translate('fendra_app.leaves.x_leaves'))}</Text>
    </View>
  );
}

/**
 * The card grows with its content between the two widths, and a long name wraps to at most three
 * lines. The text of the days left may shrink, which keeps room for the hint beside it. Its
 * fontSize comes after the spread font, so it wins over a size set there.
 */
const styles = StyleSheet.create({
  card: {
    minWidth: size[128],
    maxWidth: size[200],
    gap: size[4],
    padding: size[12],
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: size[12],
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size[8] },
  left: { flexShrink: 1, color: colors.primaryBlue, ...font.interBold, fontSize: size[18] },
  name: { textTransform: 'capitalize' },
});
