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

const capitalised = { textTransform: 'capitalize' } as const;

export function ChoiceField({ label, placeholder, choices, chosen, isOpen, onToggle, onSelect }: ChoiceFieldProps) {
  return (
    <FieldBox
      label={label}
      placeholder={placeholder}
      value={choices.find(({ key }) => key === chosen)?.label}
      valueStyle={capitalised}
      picture={icons.downArrow}
      isOpen={isOpen}
      onPress={onToggle}
    >
      <Choices label={label} choices={choices} chosen={chosen} onSelect={onSelect} textStyle={capitalised} />
    </FieldBox>
  );
}
