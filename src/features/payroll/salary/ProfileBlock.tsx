import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import type { PayrollProfile, SalaryRevision } from '../types';

interface ProfileBlockProps {
  profile: PayrollProfile;
  salaryRate: SalaryRevision;
}

export function ProfileBlock({ profile: { firstName, lastName, defaultRoleName }, salaryRate }: ProfileBlockProps) {
  const translate = useTranslate();
  const orgName = useAppSelector(({ user }) => user.orgName);
  const { ctc, wageType } = salaryRate;
  const period = translate(wageType === 'MONTHLY' ? 'fendra_app.tax_declaration.month' : 'fendra_app.tax_declaration.day');
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={texts.title}>{`${firstName ?? ''} ${lastName ?? ''}`}</Text>
      <Text style={texts.detail}>{orgName}</Text>
      <PictureLine picture={icons.bag} text={defaultRoleName ?? ''} />
      {ctc !== undefined && <PictureLine picture={icons.wallet} text={`₹${ctc}/ ${period}`} />}
    </View>
  );
}

const PictureLine = ({ picture, text }: { picture: ImageSourcePropType; text: string }) => (
  <View style={styles.line}>
    <Image source={picture} style={styles.picture} />
    <Text style={[texts.label, styles.text]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: size[8], padding: size[16], backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  picture: { width: size[20], height: size[20], resizeMode: 'contain' },
  text: { flex: 1 },
});
