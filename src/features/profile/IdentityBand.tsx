/*
 * Heads the profile with the person's name, role, work class and photo. The name comes from the
 * user's record, role and work class from the employee profile, and the photo from the dashboard
 * slice.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { files } from '@/platform/files';
import { fullNameOf } from '@/services/formatters/fullNameOf';
import { useAppSelector } from '@/store';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { workClassKeyOf } from './person';

export function IdentityBand() {
  const translate = useTranslate();
  const person = useAppSelector(({ user }) => user.userData);
  const payroll = useAppSelector(({ user }) => user.employeeProfile);
  // Being a hook, this has to run on each render, whether there is a picture or not. If it gives
  // null or undefined, the placeholder is drawn instead.
  const photo = files.usePictureSource(useAppSelector(({ dashboard }) => dashboard.profilePic));
  // A missing or unknown work class reads as skilled, which is the fallback of workClassKeyOf.
  return (
    <View style={styles.band}>
      <View style={styles.words}>
        <Text accessibilityRole="header" style={texts.title}>
          {fullNameOf(person)}
        </Text>
        <Text style={texts.body}>{payroll.defaultRoleName}</Text>
        <Text style={texts.detail}>{translate(workClassKeyOf(payroll.profile?.workClass))}</Text>
      </View>
      <Image source={photo ?? icons.userPlaceholder} style={styles.photo} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: size[16], padding: size[16], backgroundColor: colors.blueFive },
  words: { flex: 1, gap: size[4] },
  photo: { width: size[88], height: size[88], borderRadius: size[44] },
});
