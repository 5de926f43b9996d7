/*
 * Explains the two tax regimes as one long answer: a slab table for each, lists of points, and two
 * worked examples. The figures come from the tables module and the words from translation keys,
 * which this component joins. Two local functions, slabs and example, turn that data into Table
 * props, so both regimes and both scenarios share one layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, font, normalize, verticalScale } from '@/ui/theme';
import type { HelpText } from '../catalogue/tables';
import { helpStyles } from '../widgets/helpStyles';
import { Table } from './Table';
import { newRegime, oldRegime, topBand, withInvestments, withoutInvestments } from './tables';

/**
 * Shown in this order, under the text on the old regime. Each name is also the React key, so none
 * may occur twice.
 */
const givenUp: HelpText[] = [
  'old_regime_description_pt_1',
  'old_regime_description_pt_2',
  'old_regime_description_pt_3',
  'old_regime_description_pt_4',
  'old_regime_description_pt_5',
  'old_regime_description_pt_6',
  'old_regime_description_pt_7',
];
const unchanged: HelpText[] = ['common_old_new_pt_1', 'common_old_new_pt_2', 'common_old_new_pt_3'];

/** The income-tax slabs of both regimes, and what they come to for one income. */
export default function ITDeclarationFAQ() {
  const translate = useTranslate();
  const textOf = (key: HelpText) => translate(`fendra_app.helpAndSupport.${key}`);

  // Builds the rows from three sources: the exempted band with a surcharge of '0', the regime's
  // own bands, and topBand. As topBand is shared, a change to it shows in both tables. Its from
  // value is filled into the translated text, while rate and surcharge go in as they are.
  const slabs = (regime: 'old_regime' | 'new_regime', { exempted, bands }: typeof oldRegime) => (
    <Table
      head={[textOf('income_tax_slab'), textOf(regime), textOf('surcharge_rate')]}
      rows={[
        [exempted, textOf('exempted'), '0'],
        ...bands,
        [translate('fendra_app.helpAndSupport.crore_and_above', { value: topBand.from }), topBand.rate, topBand.surcharge],
      ]}
    />
  );
  // Each row of sums starts with a translation key, followed by one amount for the old regime and
  // one for the new. The empty first head stands over the labels. The row to stress is found by
  // its key before translation, so it's the same in each language: as third row it would give 2,
  // and without such a row findIndex gives -1.
  const example = (number: number, story: HelpText, sums: typeof withInvestments) => (
    <>
      <Text style={helpStyles.answer}>
        <Text style={styles.strong}>{translate('fendra_app.helpAndSupport.scenario_number', { number })}</Text> {textOf(story)}
      </Text>
      <Table
        head={['', textOf('old_regime_calculation'), textOf('new_regime_calculation')]}
        rows={sums.map(([label, ...amounts]) => [textOf(label), ...amounts])}
        strong={sums.findIndex(([label]) => label === 'taxable_income')}
      />
    </>
  );
  return (
    <View>
      <Text style={helpStyles.answer}>{textOf('find_tax_slabs_solution')}</Text>
      <Text style={helpStyles.answer}>{textOf('find_tax_slabs_follows')}</Text>
      {slabs('old_regime', oldRegime)}
      {slabs('new_regime', newRegime)}
      <Text style={helpStyles.answer}>{textOf('old_regime_description')}</Text>
      {givenUp.map((key) => (
        <BulletText key={key}>{textOf(key)}</BulletText>
      ))}
      <Text style={[helpStyles.itemTitle, styles.heading]}>{textOf('old_vs_new')}</Text>
      <Text style={helpStyles.answer}>{textOf('common_old_new')}</Text>
      {unchanged.map((key) => (
        <BulletText key={key}>{textOf(key)}</BulletText>
      ))}
      <Text style={[helpStyles.itemTitle, styles.heading]}>{textOf('old_vs_new_example')}</Text>
      <Text style={helpStyles.answer}>{textOf('old_vs_new_example_desc')}</Text>
      {example(1, 'scenario_one', withInvestments)}
      {example(2, 'scenario_two', withoutInvestments)}
    </View>
  );
}

/**
 * The bullet is a Text within the Text, so both flow as one paragraph and longer points wrap below
 * the bullet. It takes over the answer's style except for the font size.
 */
const BulletText = ({ children }: { children: ReactNode }) => (
  <Text style={helpStyles.answer}>
    <Text style={styles.bullet}>•</Text> {children}
  </Text>
);

const styles = StyleSheet.create({
  strong: { color: colors.navyBlue, ...font.poppinsMed },
  heading: { marginVertical: verticalScale(8) },
  bullet: { fontSize: normalize(16) },
});
