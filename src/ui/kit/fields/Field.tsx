import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextStyle } from 'react-native';
import { colors, size } from '@/ui/theme';
import { texts } from '../page/texts';
import { boxWithPicture } from './box';

interface FieldLabelProps {
  label: string;
  /** Marked with a star. */
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
}

export const FieldLabel = ({ label, isRequired = true, style }: FieldLabelProps) => (
  <Text style={[texts.label, style]}>
    {label}
    {isRequired && <Text style={styles.star}>{'\u00a0*'}</Text>}
  </Text>
);

export interface FieldProps extends Partial<Omit<FieldLabelProps, 'style'>> {
  value?: string;
  valueStyle?: StyleProp<TextStyle>;
  /** Shows while there is no value. */
  placeholder?: string;
  /** The label stands in the box while that is empty, and above it afterwards. */
  hasLabelInside?: boolean;
  picture?: ImageSourcePropType;
  /** Opens what the value is chosen from; without it the value can't be changed. */
  onPress?: () => void;
  /** Whether the list below the box is open. */
  isOpen?: boolean;
  /** The list below the box. */
  children?: ReactNode;
}

/** A field whose value is chosen, not typed. */
export function Field(props: FieldProps) {
  const { label, isRequired, value = '', valueStyle, placeholder = '', hasLabelInside = false, picture, onPress, isOpen } = props;
  const isEmpty = hasLabelInside && !value;
  const text = value || placeholder;
  const content = (
    <>
      <Text style={[texts.body, styles.text, valueStyle, !value && styles.faint]}>{isEmpty ? label : text}</Text>
      {picture !== undefined && <Image source={picture} style={styles.picture} resizeMode="contain" />}
    </>
  );
  const role =
    isOpen === undefined
      ? { role: 'button', accessibilityLabel: [label, text].filter(Boolean).join(', ') }
      : { role: 'combobox', accessibilityLabel: label, accessibilityValue: { text: value }, 'aria-expanded': isOpen };
  return (
    <View style={styles.field}>
      {!!label && <FieldLabel label={isEmpty ? ' ' : label} isRequired={isRequired && !isEmpty} style={hasLabelInside && texts.small} />}
      {onPress ? (
        <Pressable {...(role as object)} onPress={onPress} style={styles.box}>
          {content}
        </Pressable>
      ) : (
        <View style={[styles.box, styles.fixed]}>{content}</View>
      )}
      {isOpen && props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: size[4] },
  star: { color: colors.negativeDark500 },
  box: boxWithPicture,
  fixed: { backgroundColor: colors.neutralN20 },
  text: { flex: 1 },
  faint: { color: colors.neutralN300, textTransform: 'none' },
  picture: { width: size[20], height: size[20] },
});
