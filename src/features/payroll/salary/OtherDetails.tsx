/*
 * Lists four statutory items, each with a badge that says yes or no. The parent part takes the
 * settings from the profile and the numbers from the finance details, then spreads each setting
 * into a row. The row decides which extra lines to show.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { PayrollProfile, Statutory } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { Section } from './Section';

/** The same in every language. */
const strings = { pfNumber: 'PF no.', esiNumber: 'ESI no.', state: 'State' };

/** Whether each fund and tax that the law prescribes applies to the person. */
export function OtherDetails({ profile: { profile = {}, financeDetails = {} } }: { profile: PayrollProfile }) {
  // The empty defaults in the parameters stand in for a missing profile or financeDetails, so the
  // reads below don't fail.
  const translate = useTranslate();
  // Gives "PF no.: --" when the number is missing or empty, so the PF and ESI rows keep their
  // second line even without a number.
  const lineOf = (name: 'pfNumber' | 'esiNumber') => `${strings[name]}: ${financeDetails[name] || '--'}`;
  // Spreading an undefined setting adds no props, so an item that the profile lacks still gets its
  // row, with the answer no. PT and LWF pass no number and so have no such line.
  return (
    <Section title={translate('fendra_app.current_salary_details.other_salary_details')}>
      <OtherDetailsDesc text={translate('fendra_app.current_salary_details.pf_applicable')} number={lineOf('pfNumber')} {...profile.pf} />
      <OtherDetailsDesc text={translate('fendra_app.current_salary_details.esi_applicable')} number={lineOf('esiNumber')} {...profile.esi} />
      <OtherDetailsDesc text={translate('fendra_app.current_salary_details.pt_applicable')} {...profile.pt} />
      <OtherDetailsDesc text={translate('fendra_app.current_salary_details.lwf_applicable')} {...profile.lwf} />
    </Section>
  );
}

/**
 * Extends Statutory so that a setting from the profile can be spread straight into the row.
 */
interface OtherDetailsDescProps extends Statutory {
  text: string;
  number?: string;
}

function OtherDetailsDesc({ text, number, enabled, workState }: OtherDetailsDescProps) {
  const translate = useTranslate();
  // Only a truthy enabled gives yes; a missing one reads as no.
  const answer = enabled ? 'fendra_app.current_salary_details.yes' : 'fendra_app.current_salary_details.no';
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text style={texts.label}>{text}</Text>
        {number && <Text style={texts.detail}>{number}</Text>}
        {workState && <Text style={texts.detail}>{`${strings.state}: ${workState}`}</Text>}
      </View>
      <Text style={[texts.label, styles.badge, enabled ? styles.yes : styles.no]}>{translate(answer)}</Text>
    </View>
  );
}

/**
 * The colours of yes and no come last in the badge's style list, so they win over those of the
 * label text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    paddingTop: size[12],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
  },
  words: { flex: 1, gap: size[4] },
  badge: { minWidth: size[52], paddingVertical: size[4], paddingHorizontal: size[12], borderRadius: size[4], textAlign: 'center' },
  yes: { color: colors.successGreen, backgroundColor: colors.fadeGreen },
  no: { color: colors.yellow, backgroundColor: colors.yellowTen },
});
