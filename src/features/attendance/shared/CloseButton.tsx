import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { Vector } from '@/ui/pictures/vector';
import { colors, globalStyles } from '@/ui/theme';
import { shapes } from './shapes';

/** The round down-arrow that closes a page. */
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
      <Vector shapes={shapes.down} size={24} color={colors.navyBlue} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.75 },
});
