/*
 * Draws a pressable row that offers help, with two texts at the start and a round icon at the end.
 * What a press does is up to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { Vector, vectors } from '@/ui/pictures/vector';
import { colors, font, normalScale, size } from '@/ui/theme';

/**
 * The disc's radius of 32 is half its side of 64, which makes it a circle. All its sizes go
 * through `normalScale`, so they have to change together.
 */
const BannerHelpIcon = () => (
  <View style={styles.disc}>
    <Vector shapes={vectors.headset} size={normalScale(34)} color={colors.primaryBlue} isFilled />
  </View>
);

/**
 * The handler is called without arguments, so it never gets the press event.
 */
export function HelpAndSupportBanner({ handleOnHelpAndSupport }: { handleOnHelpAndSupport: () => void }) {
  const translate = useTranslate();
  return (
    <PressableRow onPress={() => handleOnHelpAndSupport()} style={styles.banner}>
      <View style={styles.texts}>
        <Text style={styles.title}>{translate('fendra_app.helpAndSupport.help_and_support')}</Text>
        <Text style={styles.text}>{translate('fendra_app.helpAndSupport.help_support_banner_desc')}</Text>
      </View>
      <BannerHelpIcon />
    </PressableRow>
  );
}

/**
 * `texts` takes the width that the disc leaves, so a long translation wraps and doesn't push the
 * icon out.
 */
const styles = StyleSheet.create({
  banner: {
    padding: size[16],
    borderRadius: size[16],
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(5, 15, 36, 0.08)',
  },
  texts: { flex: 1, gap: size[4] },
  title: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[16] },
  text: { color: colors.blackFifty, ...font.interReg, fontSize: size[13], lineHeight: size[18] },
  disc: {
    width: normalScale(64),
    height: normalScale(64),
    borderRadius: normalScale(32),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.blueTen,
  },
});
