/*
 * Lays out a tax declaration: a strip with the financial year and the chosen regime, a details
 * panel, and an accordion with the five forms. The record decides the regime badge, and the old
 * regime adds WindowBlock to the panel. The forms get neither the record nor the year; whatever
 * else the caller passes goes to each of them unchanged. Their order, and the key that finds each
 * title, come from one table.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { WordsRow } from '@/features/payroll';
import { useTranslate, type TranslationKey } from '@/languages';
import type { OldRegimeEligibility, TaxDeclarationRecord } from '@/store/types';
import { Accordion } from '@/ui/kit/lists/Accordion';
import { Heading } from '@/ui/kit/page/Heading';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import type { FinancialYear } from '../financialYears';
import { AddIncome } from './sections/AddIncome';
import { OtherDeductions, OtherIncome, OtherIncomeSource } from './sections/AmountSection';
import { HraDetails } from './sections/HraDetails';
import type { SectionProps } from './sections/useSection';
import { sectionTitles } from './sectionTitles';
import type { OpenCalendar } from './TaxDeclarationDateSelection';
import { WindowBlock } from './WindowBlock';

/**
 * Keyed by the display name as the record holds it, not by internalName. A name without an entry
 * is shown as it is, untranslated.
 */
const regimeNames: Partial<Record<string, TranslationKey>> = {
  'New Regime': 'fendra_app.tax_declaration.new_regime',
  'Old Regime': 'fendra_app.tax_declaration.old_regime',
};

/** In the order in which they are shown. */
const forms = [
  ['exemptions', HraDetails],
  ['otherIncomes', OtherIncome],
  ['deduction80C', OtherIncomeSource],
  ['otherDeductions', OtherDeductions],
  ['previousIncomes', AddIncome],
] as const;

interface DeclarationDetailsProps extends SectionProps {
  year: FinancialYear;
  /**
   * Read only for its chosen regime; until there is one with a display name, no badge is drawn.
   */
  record: TaxDeclarationRecord;
  /**
   * Used only under the old regime, which is told by the internalName 'OLD_REGIME' and not by the
   * shown name.
   */
  eligibility: OldRegimeEligibility;
  /**
   * Travels in the rest props to each form.
   */
  onCalendarOpen: OpenCalendar;
}

/**
 * What is taken out by name here doesn't reach the forms, so a prop that a form needs has to stay
 * in the rest.
 */
export function DeclarationDetails({ year, record, eligibility, ...form }: DeclarationDetailsProps) {
  const translate = useTranslate();
  const regime = record.selectedRegimeName;
  const nameKey = regime && regimeNames[regime.displayName];
  return (
    <>
      <WordsRow
        words={
          <>
            <Text style={texts.detail}>{translate('fendra_app.tax_declaration.tax_declaration_for')}</Text>
            <Text style={[texts.label, styles.year]}>
              {`${translate('fendra_app.tax_declaration.financial_year_date').trim()} (${year.label})`}
            </Text>
          </>
        }
        style={styles.yearBox}
      >
        {!!regime?.displayName && (
          <View style={styles.badge}>
            <Image source={icons.infoGrey} style={styles.info} />
            <Text style={texts.label}>{nameKey ? translate(nameKey) : regime.displayName}</Text>
          </View>
        )}
      </WordsRow>
      <View style={styles.panel}>
        <Heading picture={icons.taxBag} title={translate('fendra_app.tax_declaration.details')} />
        {regime?.internalName === 'OLD_REGIME' && <WindowBlock eligibility={eligibility} />}
      </View>
      <Accordion>
        {forms.map(([section, Form]) => (
          <Accordion.Item key={section} title={translate(sectionTitles[section])}>
            <Form {...form} />
          </Accordion.Item>
        ))}
      </Accordion>
    </>
  );
}

const styles = StyleSheet.create({
  yearBox: { backgroundColor: colors.blackFive },
  year: { ...font.interSemiBold },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[6],
    paddingHorizontal: size[10],
    paddingVertical: size[6],
    borderRadius: size[8],
    backgroundColor: colors.yellow,
  },
  info: { width: size[16], height: size[16] },
  panel: {
    gap: size[16],
    padding: size[16],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
    backgroundColor: colors.white,
  },
});
