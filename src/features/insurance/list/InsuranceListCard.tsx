/*
 * Draws one plan of the list: its type and the provider's logo, a coloured pill with the plan's
 * name, the sum insured, the validity, and a button to the details. Icons, colours and wording
 * come from the shared tables and text helpers, looked up by fields of the record. A provider
 * without a logo gets the default picture.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import type { InsurancePlanRecord } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { InsuranceTypes, logoOf } from '../tables';
import { isExpiringSoon, sumText, validityText } from '../texts';

/** The plans whose name is known in every language. */
const planNames = new Map<string | undefined, TranslationKey>([
  ['Health plan', 'fendra_app.insurance.health_plan'],
  ['Life plan', 'fendra_app.insurance.life_plan'],
  ['Accident plan', 'fendra_app.insurance.accident_plan'],
]);

interface InsuranceListCardProps {
  data: InsurancePlanRecord;
  /**
   * The card knows nothing of navigation; the list decides where a press leads.
   */
  onPress: () => void;
}

export function InsuranceListCard({ data, onPress }: InsuranceListCardProps) {
  const translate = useTranslate();
  const { name, insuranceType, provider, config, expirationDate } = data;
  // Falsy when the plan has no type or the table has no entry for it; the icon, the name and the
  // pill's colours are then left out, which is why type is tested or chained below.
  const type = insuranceType && InsuranceTypes[insuranceType];
  // The match is exact: 'Life plan' finds its translation key, while 'life plan' or a missing name
  // gives undefined, and the pill then has no text.
  const planName = planNames.get(name);
  // Just the bottom row takes presses. The expiry warning is nested in the validity's Text, so the
  // two flow as one text: the validity, ' | ', then the warning in red. Both are worked out from
  // the same expirationDate.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={[styles.row, styles.column]}>
          {type && <Image source={type.icon} style={styles.picture} />}
          <Text style={texts.label}>{type?.name}</Text>
        </View>
        <Image source={logoOf(provider) ?? icons.defaultInsurancePlan} style={styles.logo} />
      </View>
      <Text style={[texts.label, styles.pill, { color: type?.color, backgroundColor: type?.backgroundColor }]}>
        {planName && translate(planName)}
      </Text>
      <View style={styles.row}>
        <View style={styles.column}>
          <Text style={texts.small}>{translate('fendra_app.insurance.sum_insured')}</Text>
          <Text style={texts.label}>{sumText(config?.sumInsured)}</Text>
        </View>
        <View style={styles.column}>
          <Text style={texts.small}>{translate('fendra_app.insurance.validity')}</Text>
          <Text style={texts.label}>
            {validityText(expirationDate)}
            {isExpiringSoon(expirationDate) && (
              <>
                {' | '}
                <Text style={styles.soon}>{translate('fendra_app.insurance.expiring_soon')}</Text>
              </>
            )}
          </Text>
        </View>
      </View>
      <Pressable accessibilityRole="button" onPress={onPress} style={[styles.row, styles.button]}>
        <Text style={[texts.label, styles.view]}>{translate('fendra_app.insurance.view_details')}</Text>
        <Image source={icons.rightArrowBlue} style={styles.arrow} />
      </Pressable>
    </View>
  );
}

/**
 * The column's alignSelf overrides the row's centring, so the halves of a row line up at the top
 * when one is taller. The pill's alignSelf keeps it as wide as its text, down to minWidth; without
 * it the pill would stretch across the card.
 */
const styles = StyleSheet.create({
  card: { gap: size[12], paddingTop: size[16], paddingHorizontal: size[16], backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  column: { flex: 1, alignSelf: 'flex-start' },
  picture: { width: size[20], height: size[20], resizeMode: 'contain' },
  logo: { width: size[32], height: size[32], resizeMode: 'contain' },
  pill: {
    alignSelf: 'flex-start',
    minWidth: size[40],
    paddingVertical: size[4],
    paddingHorizontal: size[8],
    borderRadius: size[4],
  },
  soon: { color: colors.redSixty },
  button: { justifyContent: 'center', minHeight: size[48], borderTopWidth: 1, borderTopColor: colors.borderColor },
  view: { color: colors.primaryBlue },
  arrow: { width: size[16], height: size[16], resizeMode: 'contain' },
});
