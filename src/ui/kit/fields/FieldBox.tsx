import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextStyle } from 'react-native';
import { colors, size } from '@/ui/theme';
import { texts } from '../page/texts';
import { boxWithPicture } from './box';
import { FieldLabel } from './Field';

export interface FieldBoxProps {
  /** Stands in the box while it is empty, and small above it once it has a value. */
  label: string;
  /** In the empty box where it differs from the label, which then always shows. */
  placeholder?: string;
  value?: string;
  valueStyle?: StyleProp<TextStyle>;
  isRequired?: boolean;
  isReadOnly?: boolean;
  picture: ImageSourcePropType;
  /** Of the list below the box. */
  isOpen?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/** A field that is filled by choosing. */
export function FieldBox(props: FieldBoxProps) {
  const { label, placeholder, value = '', valueStyle, isRequired = false, isReadOnly = false, picture, isOpen } = props;
  return (
    <View style={styles.field}>
      <FieldLabel label={value || placeholder ? label : ' '} isRequired={isRequired} style={texts.small} />
      <Pressable
        role={isOpen === undefined ? 'button' : 'combobox'}
        accessibilityLabel={label}
        accessibilityValue={{ text: value }}
        aria-expanded={isOpen}
        disabled={isReadOnly}
        onPress={props.onPress}
        style={styles.box}
      >
        <Text numberOfLines={2} style={[texts.body, styles.value, valueStyle, (isReadOnly || !value) && styles.faint]}>
          {value || placeholder || label}
        </Text>
        <Image source={picture} style={styles.picture} />
      </Pressable>
      {isOpen && props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: size[4] },
  box: boxWithPicture,
  value: { flex: 1 },
  faint: { color: colors.greyEighty, textTransform: 'none' },
  picture: { width: size[20], height: size[20] },
});
