/*
 * Draws a bordered field in two forms: a text input when onChangeText is given, otherwise a button
 * that shows a value and calls onPress. Both share the frame with the icon and the small caption.
 * The label fills an empty field and moves to the border once there is a value, so the value must
 * be '' and not undefined when empty.
 */
import { useState, type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, TextInput, View, type ImageSourcePropType } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, globalStyles, size } from '@/ui/theme';

interface InputTextFieldProps {
  /** Stands in the empty field, and on the border of a filled one. */
  label: string;
  value: string;
  /**
   * Counts as valid when left out; just an explicit false gives the red border.
   */
  isValid?: boolean;
  /** A field that is typed into takes this, one that opens a choice `onPress`. */
  onChangeText?: (text: string) => void;
  onPress?: () => void;
  rightIcon?: ImageSourcePropType;
  /** Whether the choice is open. */
  isOpen?: boolean;
  isCapitalize?: boolean;
}

export function InputTextField({ label, value, onChangeText, onPress, rightIcon, isOpen, ...look }: InputTextFieldProps) {
  // The value alone is capitalized; the label standing in an empty field keeps its own letters.
  const shape = [texts.body, styles.text, look.isCapitalize && value !== '' && styles.capitalized];
  // Called as a function, not used as a component. A component defined here would be a new type on
  // each render, and the input would be mounted anew and lose its focus with each letter.
  const frame = (content: ReactNode) => (
    <>
      {content}
      {rightIcon !== undefined && <Image source={rightIcon} style={styles.icon} />}
      {value !== '' && (
        <Text numberOfLines={1} style={[texts.small, styles.caption]}>
          {label}
        </Text>
      )}
    </>
  );
  const [isFocused, setIsFocused] = useState(false);
  const box = [styles.box, isFocused && styles.focused, look.isValid === false && styles.invalid];
  if (onChangeText) {
    return (
      <View style={box}>
        {frame(
          <TextInput
            accessibilityLabel={label}
            aria-invalid={look.isValid === false}
            value={value}
            onChangeText={onChangeText}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            placeholder={label}
            placeholderTextColor={colors.neutral60}
            style={[shape, styles.typed]}
          />,
        )}
      </View>
    );
  }
  // trim removes the space that an empty value would leave after the label.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} ${value}`.trim()}
      aria-expanded={isOpen}
      onPress={onPress}
      style={box}
    >
      {frame(<Text style={[shape, value === '' && styles.placeholder]}>{value || label}</Text>)}
    </Pressable>
  );
}

/**
 * In the box's list invalid comes after focused, so a wrong field stays red while it is typed
 * into. The input stretches over the height of the box, so a tap above or below the text reaches
 * it too.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: size[52],
    marginBottom: size[24],
    paddingHorizontal: size[16],
    borderWidth: 1,
    borderColor: colors.flashWhite,
    borderRadius: size[8],
  },
  invalid: { borderColor: colors.redSixty },
  text: { flex: 1 },
  typed: { alignSelf: 'stretch', paddingVertical: 0, ...globalStyles.noOutline },
  focused: { borderColor: colors.borderActiveColor },
  capitalized: { textTransform: 'capitalize' },
  placeholder: { color: colors.neutral60 },
  icon: { width: size[24], height: size[24], marginLeft: size[8] },
  // Covers a part of the border.
  caption: { position: 'absolute', top: -size[9], left: size[12], paddingHorizontal: size[4], backgroundColor: colors.white },
});
