/*
 * Covers the screen with a panel that shows the remaining seconds, then stores the language and
 * restarts the app. It is open for as long as it is mounted and gives the overlay no close
 * handler, so the parent starts it by rendering it with the accepted language.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { appControl } from '@/platform/app';
import { storeLanguage } from '@/services/user';
import type { LanguageOption } from '@/store/types';
import { Overlay } from '@/ui/kit/overlays/Overlay';
import { texts } from '@/ui/kit/page/texts';
import { useCountdown } from '@/ui/kit/useCountdown';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

/** Counts down, then starts the app again. */
export function RestartPanel({ language }: { language: LanguageOption }) {
  const translate = useTranslate();
  // The storing is awaited because the restart ends the running code, and a write still under way
  // could be lost.
  const restart = async () => {
    await storeLanguage(language); // a late answer to an older question may have put the old language back
    appControl.restart();
  };
  // useLanguageChange sets changedTo before it stores the language and writes changeFlag, so these
  // five seconds also give those writes time to finish.
  const timer = useCountdown(5, () => void restart());
  const title = translate('fendra_app.setting.changing_language');
  return (
    <Overlay isOpen label={title} dimStyle={styles.dim} contentStyle={styles.panel}>
      <Text accessibilityRole="header" style={[texts.title, styles.centred]}>
        {title}
      </Text>
      <Image source={icons.loadingBar} style={styles.loader} />
      <Text style={[texts.detail, styles.centred]}>{translate('fendra_app.setting.changing_language_message')}</Text>
      <Text style={[texts.label, styles.centred]}>
        {translate('fendra_app.setting.changing_language_message_2')} {timer}s
      </Text>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  dim: { justifyContent: 'flex-end', backgroundColor: colors.black50 },
  panel: {
    alignItems: 'center',
    gap: size[16],
    padding: size[24],
    borderTopLeftRadius: size[20],
    borderTopRightRadius: size[20],
    backgroundColor: colors.white,
  },
  centred: { textAlign: 'center' },
  loader: { width: size[120], height: size[40], resizeMode: 'contain' },
});
