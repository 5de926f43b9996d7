import { icons } from '@/ui/pictures';
import { Choices, type Choice } from './Choices';
import { FieldBox } from './FieldBox';

interface ChoiceFieldProps {
  label: string;
  placeholder?: string;
  choices: readonly Choice[];
  chosen?: string;
  isOpen: boolean;
  onToggle: () => void;
  /** Its owner closes the list. */
  onSelect: (key: string) => void;
}

export function ChoiceField({ label, placeholder, choices, chosen, isOpen, onToggle, onSelect }: ChoiceFieldProps) {
  return (
    <FieldBox
      label={label}
      placeholder={placeholder}
      value={choices.find(({ key }) => key === chosen)?.label}
      picture={icons.downArrow}
      isOpen={isOpen}
      onPress={onToggle}
    >
      <Choices label={label} choices={choices} chosen={chosen} onSelect={onSelect} textStyle={{ textTransform: 'capitalize' }} />
    </FieldBox>
  );
}
