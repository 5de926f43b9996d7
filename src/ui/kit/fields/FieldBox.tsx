import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { colors, size } from '@/ui/theme';
import { texts } from '../page/texts';

interface FieldBoxProps {
  /** Stands in the box while it is empty, and small above it once it has a value. */
  label: string;
  /** In the empty box where it differs from the label, which then always shows. */
  placeholder?: string;
  value?: string;
  picture: ImageSourcePropType;
  /** Of the list below the box. */
  isOpen?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** A field that is filled by choosing. */
export function FieldBox({ label, placeholder, value = '', picture, isOpen, onPress, children }: FieldBoxProps) {
  return (
    <View style={styles.field}>
      <Text style={texts.small}>{value || placeholder ? label : ' '}</Text>
      <Pressable
        role={isOpen === undefined ? 'button' : 'combobox'}
        accessibilityLabel={label}
        accessibilityValue={{ text: value }}
        aria-expanded={isOpen}
        onPress={onPress}
        style={styles.box}
      >
        <Text numberOfLines={1} style={[texts.body, styles.value, !value && styles.faint]}>
          {value || placeholder || label}
        </Text>
        <Image source={picture} style={styles.picture} />
      </Pressable>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: size[4] },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    minHeight: size[48],
    paddingHorizontal: size[12],
    borderWidth: 1,
    borderColor: colors.textBorderColor,
    borderRadius: size[8],
  },
  value: { flex: 1, textTransform: 'capitalize' },
  faint: { color: colors.greyEighty, textTransform: 'none' },
  picture: { width: size[20], height: size[20] },
});
