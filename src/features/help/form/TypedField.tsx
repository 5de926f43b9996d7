/*
 * Connects one typed field of the form to an input row, joining its state from the form with its
 * texts and checks from the field table.
 */
import { useTranslate } from '@/languages';
import { InputRow } from '@/ui/kit/fields/InputRow';
import { isRequired, typedFields, type TypedKey } from './fields';
import type { useQueryForm } from './useQueryForm';

interface TypedFieldProps {
  name: TypedKey;
  form: ReturnType<typeof useQueryForm>;
}

export function TypedField({ name, form: { values, field, isFixed } }: TypedFieldProps) {
  const translate = useTranslate();
  const { label, placeholder, errorMessage, ...checks } = typedFields[name];
  // For a description this is true only with the issue "Other"; otherwise the row is neither
  // marked as required nor told to check for errors.
  const isNeeded = isRequired(name, values);
  return (
    <InputRow
      {...field(name)}
      {...checks}
      label={translate(label)}
      placeholder={translate(placeholder)}
      errorMessage={translate(errorMessage)}
      multiline={name === 'description'}
      disabled={isFixed[name]}
      required={isNeeded}
      checkForErrors={isNeeded}
    />
  );
}
