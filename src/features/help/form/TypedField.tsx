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
  const { labelKey, placeholderKey, errorKey, ...checks } = typedFields[name];
  const isNeeded = isRequired(name, values);
  return (
    <InputRow
      {...field(name)}
      {...checks}
      label={translate(`fendra_app.helpAndSupport.${labelKey}`)}
      placeholder={translate(`fendra_app.helpAndSupport.${placeholderKey}`)}
      errorMessage={translate(`fendra_app.helpAndSupport.${errorKey}`)}
      multiline={name === 'description'}
      disabled={isFixed[name]}
      required={isNeeded}
      checkForErrors={isNeeded}
    />
  );
}
