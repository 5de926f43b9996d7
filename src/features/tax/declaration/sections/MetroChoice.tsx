import { StyleSheet, View } from 'react-native';
import { Choices } from '@/ui/kit/fields/Choices';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { InputTextField } from '../fields/InputTextField';

const choices = [
  { key: 'true', label: 'Yes' },
  { key: 'false', label: 'No' },
];

interface MetroChoiceProps {
  label: string;
  /** "" while nothing is chosen. */
  value: boolean | '';
  isOpen: boolean;
  onToggle: () => void;
  onSelect: (value: boolean) => void;
}

/** Whether the rented home lies in a metropolis. The list floats over the fields below. */
export function MetroChoice({ label, value, isOpen, onToggle, onSelect }: MetroChoiceProps) {
  const chosen = String(value);
  return (
    <View style={isOpen && styles.above}>
      <InputTextField
        label={label}
        value={choices.find(({ key }) => key === chosen)?.label ?? ''}
        rightIcon={icons.downArrow}
        isOpen={isOpen}
        onPress={onToggle}
      />
      {isOpen && (
        <Choices label={label} choices={choices} chosen={chosen} onSelect={(key) => onSelect(key === 'true')} style={styles.list} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  list: { position: 'absolute', top: size[56], width: '100%', boxShadow: '0 4px 16px rgba(5, 15, 36, 0.2)' },
});
