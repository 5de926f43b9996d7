/*
 * Draws a labelled text input whose value belongs to the owner, and judges that value against
 * `regex` on each render. Typing goes through `edit`, which tidies the text and reports it
 * together with its validity. Values that come from the owner bypass `edit`, so `useReport`
 * watches them after rendering and reports through the same callback. The owner has to store the
 * text it is given, or the input falls back to the old one.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import type { KeyboardTypeOptions, StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { typedNumber } from '@/services/dial';
import { colors, font, size, verticalScale } from '@/ui/theme';
import { box } from './box';
import { FieldLabel } from './Field';

interface InputRowProps extends Omit<TextInputProps, 'onChangeText' | 'value' | 'maxLength'> {
  /** "mobileNumber" and "email" choose the keyboard. */
  formKey?: string;
  label?: string;
  value?: string;
  /** Also runs when the field is created with an invalid value, and when its validity changes without an edit. */
  onChangeText: (text: string, isInvalid: boolean) => void;
  /**
   * A match anywhere in the text is enough, so a pattern for the whole value needs its own `^` and
   * `$`.
   */
  regex?: RegExp;
  errorMessage?: string;
  /**
   * Only adds the star and tells screen readers; whether an empty value is invalid depends on
   * `regex` alone.
   */
  required?: boolean;
  /** Null for no limit. A field of several lines has one unless said. */
  maxLength?: number | null;
  disabled?: boolean;
  /**
   * When false, every value counts as valid and no error shows.
   */
  checkForErrors?: boolean;
  customStyle?: {
    inputStyle?: StyleProp<TextStyle>;
    labelStyle?: StyleProp<TextStyle>;
    containerStyle?: StyleProp<ViewStyle>;
  };
}

const keyboards: Partial<Record<string, KeyboardTypeOptions>> = { mobileNumber: 'phone-pad', email: 'email-address' };
/**
 * Applies only while `maxLength` is undefined; null isn't replaced by a default, and so lifts the
 * limit.
 */
const longTextLimit = 250;

/** A field to type into, with its label, and with what is wrong in it. */
export function InputRow({
  formKey = '',
  label,
  value = '',
  onChangeText,
  regex,
  errorMessage,
  placeholder,
  required = true,
  multiline = false,
  maxLength = multiline ? longTextLimit : undefined,
  disabled = false,
  checkForErrors = true,
  customStyle = {},
  ...more
}: InputRowProps) {
  // `search` starts from the beginning each time, whereas `test` would remember its position in a
  // pattern with the `g` flag and give changing answers for the same text.
  const isInvalid = (text: string) => checkForErrors && regex !== undefined && text.search(regex) < 0;
  const hasError = isInvalid(value);
  useReport(value, hasError, checkForErrors, onChangeText);

  // Without a limit, a mobile number is treated like any other text, apart from its keyboard.
  const isNumber = formKey === 'mobileNumber' && !!maxLength;
  const edit = (typed: string) => {
    // Other text loses its leading blanks while typing, so "  ab" is reported as "ab" and blanks
    // alone as "". Trailing ones stay, or no one could type a space between two words.
    const text = isNumber ? typedNumber(typed, maxLength) : typed.trimStart();
    onChangeText(text, isInvalid(text));
  };

  // For numbers the input gets no limit of its own, as `typedNumber` has been given it. The rest
  // of the caller's props come last and override what is set here, `style` included. The error
  // text stays mounted while empty, so that the live region exists before its words change.
  return (
    <View style={[styles.row, customStyle.containerStyle]}>
      {!!label && <FieldLabel label={label} isRequired={required} style={[styles.label, customStyle.labelStyle]} />}
      <TextInput
        accessibilityLabel={label}
        aria-invalid={hasError}
        aria-required={required}
        value={value}
        onChangeText={edit}
        placeholder={placeholder}
        placeholderTextColor={colors.neutral60}
        keyboardType={keyboards[formKey] ?? 'default'}
        multiline={multiline}
        numberOfLines={multiline ? 4 : 1}
        maxLength={isNumber ? undefined : (maxLength ?? undefined)}
        editable={!disabled}
        style={[
          styles.field,
          multiline && styles.longField,
          disabled && styles.disabled,
          hasError && styles.invalid,
          customStyle.inputStyle,
        ]}
        {...more}
      />
      <View style={styles.notes}>
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {hasError && errorMessage}
        </Text>
        {multiline && !!maxLength && <Text style={styles.counter}>{`${value.length}/${maxLength}`}</Text>}
      </View>
    </View>
  );
}

/** Tells the owner when a value that it has set itself is invalid, or no longer is. */
function useReport(value: string, hasError: boolean, isChecked: boolean, report: InputRowProps['onChangeText']) {
  // Whether the value was invalid when the effect last ran, so that the return to a valid one is
  // reported too.
  const hadError = useRef(false);
  // An effect event sees the latest `report` and `hasError` without being a dependency; an owner
  // that passes a new function on each render therefore doesn't set off a report each time.
  const tell = useEffectEvent(() => {
    // With a pattern for digits, "12a" is reported as invalid, the following "12" once as valid,
    // and "123" after that not at all from here. While checking is off, each new value is
    // reported, as valid.
    if (!isChecked || hasError || hadError.current) report(value, hasError);
    hadError.current = hasError;
  });
  useEffect(() => tell(), [value, isChecked]);
}

const styles = StyleSheet.create({
  row: { width: '100%', marginBottom: size[4] },
  label: { marginBottom: size[4] },
  field: { ...box, color: colors.navyBlue, ...font.interReg, fontSize: size[14] },
  longField: { height: verticalScale(80), textAlignVertical: 'top' },
  disabled: { color: colors.neutral300, backgroundColor: colors.neutralN20 },
  invalid: { borderColor: colors.red },
  notes: { flexDirection: 'row', justifyContent: 'space-between', marginTop: size[4] },
  error: { flexShrink: 1, color: colors.warningRed, ...font.interReg, fontSize: size[12] },
  counter: { marginLeft: 'auto', color: colors.grey, ...font.interReg, fontSize: size[12] },
});
