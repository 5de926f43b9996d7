import { icons } from '@/ui/pictures';
import { Opened } from '../page/RevealingScroll';
import { Choices, type Choice } from './Choices';
import { Field, type FieldProps } from './Field';

interface ChoiceFieldProps<Key extends string> extends Pick<FieldProps, 'placeholder' | 'isRequired' | 'valueStyle'> {
  label: string;
  choices: readonly Choice<Key>[];
  chosen?: string;
  /** Shows when the chosen entry is no longer in the list. */
  value?: string;
  isOpen: boolean;
  /** Without it the choice can't be changed. */
  onToggle?: () => void;
  /** The list stays open until its owner closes it. */
  onSelect: (key: Key) => void;
}

/** A field that is filled with one of several texts, from a list below it. */
export function ChoiceField<Key extends string>(props: ChoiceFieldProps<Key>) {
  const { choices, chosen, onToggle, onSelect, isRequired = false, ...field } = props;
  return (
    <Field
      value={choices.find(({ key }) => key === chosen)?.label}
      {...field}
      isRequired={isRequired}
      hasLabelInside={field.placeholder === undefined}
      picture={onToggle ? icons.downArrow : icons.greyDownArrow}
      onPress={onToggle}
    >
      <Opened>
        <Choices label={field.label} choices={choices} chosen={chosen} onSelect={onSelect} textStyle={field.valueStyle} />
      </Opened>
    </Field>
  );
}
