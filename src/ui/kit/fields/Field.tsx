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

interface FieldProps extends Omit<FieldLabelProps, 'style'> {
  value: string;
  /** Stands for a value that is still to come. */
  placeholder?: string;
  picture?: ImageSourcePropType;
  /** Opens what the value is chosen from; without it the value can't be changed. */
  onPress?: () => void;
}

/** A value that isn't typed. */
export function Field({ label, isRequired, value, placeholder = '', picture, onPress }: FieldProps) {
  const text = value || placeholder;
  const box = (
    <>
      <Text style={[texts.body, styles.text, !value && styles.faint]}>{text}</Text>
      {picture !== undefined && <Image source={picture} style={styles.picture} resizeMode="contain" />}
    </>
  );
  return (
    <View style={styles.field}>
      <FieldLabel label={label} isRequired={isRequired} />
      {onPress ? (
        <Pressable accessibilityRole="button" accessibilityLabel={[label, text].filter(Boolean).join(', ')} onPress={onPress} style={styles.box}>
          {box}
        </Pressable>
      ) : (
        <View style={[styles.box, styles.fixed]}>{box}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: size[6] },
  star: { color: colors.negativeDark500 },
  box: boxWithPicture,
  fixed: { backgroundColor: colors.neutralN20 },
  text: { flex: 1 },
  faint: { color: colors.neutralN300 },
  picture: { width: size[20], height: size[20] },
});
