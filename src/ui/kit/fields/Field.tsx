import { Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { texts } from '../page/texts';
import { colors, size } from '@/ui/theme';

interface FieldLabelProps {
  label: string;
  isRequired?: boolean;
}

export const FieldLabel = ({ label, isRequired = true }: FieldLabelProps) => (
  <Text style={texts.label}>
    {label}
    {isRequired && <Text style={styles.star}> *</Text>}
  </Text>
);

interface FieldProps extends FieldLabelProps {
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
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    minHeight: size[48],
    paddingHorizontal: size[12],
    paddingVertical: size[10],
    borderWidth: 1,
    borderColor: colors.textBorderColor,
    borderRadius: size[8],
    backgroundColor: colors.white,
  },
  fixed: { backgroundColor: colors.neutralN20 },
  text: { flex: 1 },
  faint: { color: colors.neutralN300 },
  picture: { width: size[20], height: size[20] },
});
