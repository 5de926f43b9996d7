/*
 * Draws the "try again" button with its refresh picture, for the group's cards and the single
 * result alike. It doesn't navigate by itself: what a press does is up to the caller's onPress.
 */
import { Image, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { loginStatusStyles } from './loginStatusStyles';

/** Back to the camera. */
export function RetakeButton({ onPress, style }: { onPress(): void; style: StyleProp<ViewStyle> }) {
  // The caller's style comes after the button's own row style below, so it wins where both set the
  // same property.
  const translate = useTranslate();
  return (
    <SmallPressable accessibilityRole="button" onPress={onPress} style={[styles.row, style]}>
      <Image source={icons.refresh} style={styles.icon} resizeMode="contain" />
      <Text style={loginStatusStyles.retakeText}>{translate('fendra_app.login_status.try_again')}</Text>
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size[8] },
  icon: { width: size[16], height: size[16] },
});
