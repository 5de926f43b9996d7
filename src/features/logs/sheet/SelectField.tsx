import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Choices, type Choice } from '@/ui/kit/fields/Choices';
import { Opened } from './FormScroll';

interface SelectFieldProps {
  label: string;
  /** What is chosen, in words. */
  value: string;
  placeholder: string;
  choices: readonly Choice[];
  chosen: string;
  isOpen: boolean;
  isReadOnly: boolean;
  isRequired?: boolean;
  onToggle: () => void;
  onSelect: (key: string) => void;
}

/** A field of the form whose list opens below it. */
export function SelectField({ label, value, placeholder, isRequired, isReadOnly, isOpen, onToggle, ...list }: SelectFieldProps) {
  const isFaint = isReadOnly || !value;
  return (
    <View style={styles.field}>
      <FieldLabel text={label} isRequired={isRequired} />
      <Pressable
        role="combobox"
        accessibilityLabel={label}
        accessibilityValue={{ text: value }}
        aria-expanded={isOpen}
        disabled={isReadOnly}
        onPress={onToggle}
        style={styles.box}
      >
        <Text numberOfLines={2} style={[texts.body, styles.value, isFaint && styles.faint]}>
          {value || placeholder}
        </Text>
        <Image source={isReadOnly ? icons.greyDownArrow : icons.downArrow} style={styles.arrow} />
      </Pressable>
      {isOpen && (
        <Opened>
          <Choices label={label} {...list} />
        </Opened>
      )}
    </View>
  );
}

export const FieldLabel = ({ text, isRequired = true }: { text: string; isRequired?: boolean }) => (
  <Text style={texts.small}>
    {text}
    {isRequired && <Text style={styles.star}> *</Text>}
  </Text>
);

const styles = StyleSheet.create({
  field: { gap: size[4] },
  star: { color: colors.redSixty },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    minHeight: size[44],
    paddingHorizontal: size[12],
    paddingVertical: size[4],
    borderWidth: 1,
    borderColor: colors.textBorderColor,
    borderRadius: size[8],
  },
  value: { flex: 1 },
  faint: { color: colors.greyEighty },
  arrow: { width: size[20], height: size[20] },
});
