/*
 * Draws a round white button with an arrow that goes back one step in the navigation when pressed.
 * The caller chooses which way the arrow points and may add styles; the target of the press stays
 * the same for either arrow.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { Vector } from '@/ui/pictures/vector';
import { colors } from '@/ui/theme';
import { circle } from './circle';
import { shapes } from './shapes';

interface CloseButtonProps {
  /**
   * Changes the picture only: 'down' and 'back' are keys of `shapes`, and both call `goBack`.
   */
  arrow?: 'down' | 'back';
  /**
   * Applied after the disc's own style, so it can override it, while the pressed opacity comes
   * last.
   */
  style?: StyleProp<ViewStyle>;
}

/** The round arrow that closes a page. */
export function CloseButton({ arrow = 'down', style }: CloseButtonProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  return (
    <SmallPressable
      accessibilityRole="button"
      accessibilityLabel={translate('fendra_app.login_status.back')}
      onPress={navigation.goBack}
      style={({ pressed }) => [styles.disc, style, pressed && styles.pressed]}
    >
      <Vector shapes={shapes[arrow]} size={24} color={colors.navyBlue} />
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  disc: {
    ...circle(40),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.75 },
});
