/*
 * Tells whether the old regime can be declared now, with a coloured chip for the status and a date
 * beside it. OPEN goes with the end date, CLOSE with the next start, and a missing date leaves its
 * part out. Dates are written in UTC: the instant 2025-03-31T20:00Z gives 31 and Mar, even on a
 * device whose local day is already 1 April.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { dayjs } from '@/services/dates';
import type { OldRegimeEligibility } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { getSubText } from './getSubText';

/**
 * Partial makes a lookup possibly undefined, so the compiler knows that a status besides these two
 * needs the fallback colours.
 */
const statusColors: Partial<Record<string, { color: string; backgroundColor: string }>> = {
  OPEN: { color: colors.white, backgroundColor: colors.greenHundred },
  CLOSE: { color: colors.redLightBg, backgroundColor: colors.redSixty },
};
const otherColors = { color: colors.purple, backgroundColor: colors.purpleLight };

/** The service means the day in UTC. */
const dayAndMonth = (date: string) => `${dayjs.utc(date).format('DD')}${getSubText(date)} ${dayjs.utc(date).format('MMM')}`;

/** Whether the old regime can be declared now, and until or from when. */
export function WindowBlock({ eligibility: { status = '', endDate, nextDate } }: { eligibility: OldRegimeEligibility }) {
  const translate = useTranslate();
  // An absent status gets the fallback colours and a translated word in place of its own. The !!
  // before the dates matters: an empty string left by && would be a bare text inside a View, which
  // React Native does not allow.
  return (
    <View style={styles.block}>
      <View style={styles.part}>
        <Text style={texts.label}>{translate('fendra_app.tax_declaration.declaration')}</Text>
        <Text style={[texts.small, styles.chip, statusColors[status] ?? otherColors]}>
          {status || translate('fendra_app.tax_declaration.status')}
        </Text>
      </View>
      {status === 'OPEN' && !!endDate && (
        <View style={styles.part}>
          <Text style={[texts.detail, styles.words]}>{translate('fendra_app.tax_declaration.declaration_until')}</Text>
          <Text style={[texts.small, styles.chip, styles.until]}>{dayAndMonth(endDate)}</Text>
        </View>
      )}
      {status === 'CLOSE' && !!nextDate && (
        <Text style={texts.detail}>
          {translate('fendra_app.tax_declaration.new_declaration_starts_from')}{' '}
          <Text style={[texts.label, styles.next]}>{dayAndMonth(nextDate)}</Text>
        </Text>
      )}
    </View>
  );
}

/**
 * The words may shrink and wrap while the chip keeps its width. On iOS a Text needs overflow
 * hidden for its background to follow the rounded corners.
 */
const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: size[8] },
  part: { flexDirection: 'row', alignItems: 'center', gap: size[8], maxWidth: '100%' },
  words: { flexShrink: 1 },
  chip: { flexShrink: 0, overflow: 'hidden', paddingHorizontal: size[8], paddingVertical: size[2], borderRadius: size[4] },
  until: { color: colors.navyBlue, backgroundColor: colors.yellow },
  next: { color: colors.successGreen },
});
