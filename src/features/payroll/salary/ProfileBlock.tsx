/*
 * Heads the salary page with the person's name, organisation, role and rate of pay. The
 * organisation comes from the store, the rest from the props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import type { PayrollProfile, SalaryRevision } from '@/store/types';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface ProfileBlockProps {
  profile: PayrollProfile;
  salaryRate: SalaryRevision;
}

export function ProfileBlock({ profile: { firstName, lastName, defaultRoleName }, salaryRate }: ProfileBlockProps) {
  const translate = useTranslate();
  const orgName = useAppSelector(({ user }) => user.orgName);
  // The line for the rate is left out only when ctc is undefined, so a ctc of 0 still shows. The
  // number is written without grouping: 24500 gives "₹24500/ " and then the period.
  const { ctc, wageType } = salaryRate;
  // Any wageType other than MONTHLY, a missing one included, is shown as a rate per day.
  const period = translate(wageType === 'MONTHLY' ? 'fendra_app.tax_declaration.month' : 'fendra_app.tax_declaration.day');
  // A missing first or last name becomes an empty text, which keeps the word "undefined" out of
  // the heading.
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={texts.title}>{`${firstName ?? ''} ${lastName ?? ''}`}</Text>
      <Text style={texts.detail}>{orgName}</Text>
      <PictureLine picture={icons.bag} text={defaultRoleName} textStyle={texts.label} />
      {ctc !== undefined && <PictureLine picture={icons.wallet} text={`₹${ctc}/ ${period}`} textStyle={texts.label} />}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: size[8], padding: size[16], backgroundColor: colors.white } });
