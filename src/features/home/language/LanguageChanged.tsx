/*
 * Shows a one-button dialog naming the language now in use, if a flag in the key-value store says
 * that it was changed. The flag is read when the component mounts and goes into isShown; the
 * overlay opens when that is true and the caller doesn't hold it back. The button hides the
 * dialog, sets the flag to 'false' and records an event. The language comes from the user record,
 * not from the flag.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { useAppSelector } from '@/store';
import { Button } from '@/ui/kit/buttons/Button';
import { Overlay } from '@/ui/kit/overlays/Overlay';
import { icons } from '@/ui/pictures';
import { colors, deviceWidth, font, size } from '@/ui/theme';
import { changeFlag } from './changeFlag';
import { languagePicture } from './languagePictures';
import { recordLanguageChange } from './useLanguageChoice';

/** Confirms a change of language, once after the restart. */
export function LanguageChanged({ isHeldBack }: { isHeldBack: boolean }) {
  const translate = useTranslate();
  const language = useAppSelector(({ user }) => user.userData.user?.language);
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    // Runs once per mount, so a flag set to 'true' while the component is mounted shows nothing
    // until the next mount. A missing flag or 'false' keeps the dialog hidden.
    keyValueStore.getItem(changeFlag).then(
      (value) => setIsShown(value === 'true'),
      (error) => warn('The change of the language could not be read', error),
    );
  }, []);

  const onPressSuccesfullLanguageChanged = () => {
    // Hides the dialog without waiting for the write. If that write fails, the flag is still
    // 'true' and the dialog opens again at the next mount.
    setIsShown(false);
    keyValueStore.setItem(changeFlag, 'false').catch((error) => warn('The change of the language could not be noted', error));
    recordLanguageChange();
  };

  const title = translate('fendra_app.home_page.success_implemented');
  // Holding back leaves isShown as it is, so a waiting dialog opens as soon as isHeldBack turns
  // false.
  return (
    <Overlay isOpen={isShown && !isHeldBack} label={title} dimStyle={styles.dim} contentStyle={styles.card}>
      <Image source={icons.iconLocalize} style={styles.picture} resizeMode="contain" />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{translate('fendra_app.home_page.success_implemented_message')}</Text>
      <View style={styles.language}>
        <Image source={languagePicture(language?.code)} style={styles.flag} resizeMode="contain" />
        <Text style={styles.name}>{language?.name}</Text>
      </View>
      <Button
        title={translate('fendra_app.home_page.success_implemented_button')}
        onPress={onPressSuccesfullLanguageChanged}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  dim: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: deviceWidth - 2 * size[24],
    gap: size[16],
    padding: size[24],
    borderRadius: size[20],
    backgroundColor: colors.white,
  },
  picture: { alignSelf: 'center', width: size[100], height: size[100] },
  title: { textAlign: 'center', color: colors.navyBlue, ...font.interSemiBold, fontSize: size[20] },
  message: { textAlign: 'center', color: colors.grey, ...font.interReg, fontSize: size[14] },
  language: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size[10] },
  flag: { width: size[24], height: size[24] },
  name: { color: colors.navyBlue, ...font.interMed, fontSize: size[16] },
});
