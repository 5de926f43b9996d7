/*
 * Shows the signed-in person's name, a logout button and the app's version under a header without
 * a back arrow. The name is read from the store and the version from the build's manifest. The
 * button only starts `forceLogout` and doesn't wait for it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { manifest } from '@/platform/config/build';
import { forceLogout } from '@/services/permissions';
import { useAppSelector } from '@/store';
import { Button } from '@/ui/kit/buttons/Button';
import { Header } from '@/ui/kit/header/Header';
import { colors, font, size } from '@/ui/theme';

/** Who is signed in, and the way out, until the profile is built. */
export default function PlannedProfile() {
  const translate = useTranslate();
  // `join` treats a missing part as empty, and `trim` removes the space left over, so a last name
  // alone stands without a gap. As the selector gives a string, an equal name causes no new
  // render.
  const name = useAppSelector(({ user }) => [user.userData.firstName, user.userData.lastName].join(' ').trim());
  return (
    <View style={styles.page}>
      <Header title={translate('fendra_app.profile.profile')} hideBackArrow />
      <View style={styles.content}>
        <Text style={styles.name}>{name}</Text>
        <Button title={translate('fendra_app.profile.logout')} onPress={() => void forceLogout()} />
        <Text style={styles.version}>
          {translate('fendra_app.profile.app_version')} {manifest.version}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.blueFive },
  content: { padding: size[24], gap: size[24] },
  name: { ...font.poppinsSemBold, fontSize: size[20], color: colors.navyBlue },
  version: { ...font.interReg, fontSize: size[14], color: colors.grey, textAlign: 'center' },
});
