/*
 * Joins a FieldBox and a list of choices under one label, with the open state, the value and the
 * choice all held by the caller.
 */
import { Choices, type Choice } from '@/ui/kit/fields/Choices';
import { FieldBox, type FieldBoxProps } from '@/ui/kit/fields/FieldBox';
import { icons } from '@/ui/pictures';
import { Opened } from './FormScroll';

/**
 * A field is required unless the caller says otherwise, since the passed props are spread after
 * isRequired.
 */
interface SelectFieldProps extends Pick<FieldBoxProps, 'label' | 'value' | 'placeholder' | 'isOpen' | 'isRequired' | 'isReadOnly'> {
  choices: readonly Choice[];
  chosen: string;
  onToggle: () => void;
  onSelect: (key: string) => void;
}

/** A field of the form whose list opens below it. */
export const SelectField = ({ choices, chosen, onToggle, onSelect, ...field }: SelectFieldProps) => (
  <FieldBox isRequired {...field} picture={field.isReadOnly ? icons.greyDownArrow : icons.downArrow} onPress={onToggle}>
    <Opened>
      <Choices label={field.label} choices={choices} chosen={chosen} onSelect={onSelect} />
    </Opened>
  </FieldBox>
);
