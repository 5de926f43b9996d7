/*
 * Draws a bordered button in a dark or a light look, with an optional spinner beside its text. The
 * theme and the disabled flag choose the styles, while the spinner leaves presses open. Nothing is
 * kept between renders: the owner passes the state in and sets `disabled` itself if a second press
 * must not count.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, font, normalize, normalScale, verticalScale } from '@/ui/theme';

export enum ButtonTheme {
  DARK,
  LIGHT,
}

interface AppButtonProps {
  text?: string;
  theme?: ButtonTheme;
  onClick: () => void;
  disabled?: boolean;
  customButtonStyle?: StyleProp<ViewStyle>;
  /** As wide as the fields above it. */
  isWide?: boolean;
  /** Shows that work is under way. The button still takes presses. */
  showIndicator?: boolean;
}

/** A dark or a light button, for two choices side by side and for forms without a `SubmitBar`. */
export function AppButton({
  text,
  theme = ButtonTheme.DARK,
  onClick,
  disabled = false,
  customButtonStyle,
  isWide = false,
  showIndicator = false,
}: AppButtonProps) {
  // Compared with the enum member because DARK is 0: a plain truth test would take it for no
  // theme.
  const isDark = theme === ButtonTheme.DARK;
  // Later styles win. `customButtonStyle` can change margins, padding or a light button's ground,
  // but not the ground of a dark one, since `dark` comes after it. The disabled style is last and
  // depends on the theme: a dark button turns grey all over, a light one changes only its border.
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={showIndicator}
      disabled={disabled}
      onPress={() => onClick()}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <View style={[styles.body, isWide && styles.wide, customButtonStyle, isDark && styles.dark, disabled && (isDark ? styles.disabledDark : styles.disabled)]}>
        <Text style={[styles.text, isDark && styles.darkText, disabled && styles.disabledText]}>{text}</Text>
        {showIndicator && (
          <ActivityIndicator size="small" color={isDark ? colors.white : colors.navyBlue} style={styles.indicator} />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: normalScale(24),
    paddingVertical: verticalScale(16),
    borderRadius: normalize(12),
    borderWidth: 1,
    marginHorizontal: normalScale(10),
  },
  wide: { marginHorizontal: 0 },
  dark: { backgroundColor: colors.navyBlue },
  text: {
    flexShrink: 1,
    textAlign: 'center',
    color: colors.navyBlue,
    ...font.interSemiBold,
    fontSize: normalize(14),
    lineHeight: normalize(16),
  },
  darkText: { color: colors.white },
  disabled: { borderColor: colors.borderGrey },
  disabledDark: { backgroundColor: colors.lightgrey, borderColor: colors.lightgrey },
  disabledText: { color: colors.neutralN300 },
  indicator: { marginHorizontal: 4 },
});
