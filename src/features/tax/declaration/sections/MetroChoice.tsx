/*
 * Draws a yes or no question as a field that unfolds its two choices. It keeps no state: the
 * parent says whether the list is open and hears of toggles and choices through callbacks. The
 * boolean becomes a string key for the list and is turned back when a choice is made.
 */
import { StyleSheet } from 'react-native';
import { Choices } from '@/ui/kit/fields/Choices';
import { Opened } from '@/ui/kit/page/RevealingScroll';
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

/** Whether the rented home lies in a metropolis. */
export function MetroChoice({ label, value, isOpen, onToggle, onSelect }: MetroChoiceProps) {
  // false becomes "false" and finds "No", while "" matches no key and leaves the field empty.
  const chosen = String(value);
  return (
    <>
      <InputTextField
        label={label}
        value={choices.find(({ key }) => key === chosen)?.label ?? ''}
        rightIcon={icons.downArrow}
        isOpen={isOpen}
        onPress={onToggle}
      />
      {isOpen && (
        <Opened style={styles.list}>
          <Choices label={label} choices={choices} chosen={chosen} onSelect={(key) => onSelect(key === 'true')} />
        </Opened>
      )}
    </>
  );
}

const styles = StyleSheet.create({ list: { marginTop: -size[18], marginBottom: size[24] } });
