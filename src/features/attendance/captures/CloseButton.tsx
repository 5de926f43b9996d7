/*
 * Draws a white disc with an arrow that goes back one page when pressed. It takes no props and
 * finds the navigation from its place in the tree, so it works only below a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, globalStyles, size } from '@/ui/theme';

/** The round down-arrow that closes a page of captures. */
export function CloseButton() {
  const translate = useTranslate();
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('fendra_app.login_status.back')}
      hitSlop={globalStyles.hitslop}
      onPress={navigation.goBack}
      style={({ pressed }) => [styles.disc, pressed && styles.pressed]}
    >
      <Image source={icons.downArrow} style={styles.arrow} resizeMode="contain" />
    </Pressable>
  );
}

/**
 * The radius key is half of the width and height keys, 18 to 36, so change the three together to
 * keep the disc round.
 */
const styles = StyleSheet.create({
  disc: {
    width: size[36],
    height: size[36],
    borderRadius: size[18],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.75 },
  arrow: { width: size[20], height: size[20] },
});
