import { useState } from 'react';

/**
 * What was typed into a form's `InputRow`s, and whether it's valid: `<InputRow {...field('email')} label=… regex=… />`.
 * The starting values may arrive later: they fill every field that nobody has typed into.
 */
export function useFields<Values extends Record<string, unknown>>(initial: Values) {
  const [typed, setTyped] = useState<Partial<Values>>({});
  const [invalid, setInvalid] = useState<Partial<Record<keyof Values, boolean>>>({});

  const values: Values = { ...initial, ...typed };
  const set = (change: Partial<Values>) => setTyped((before) => ({ ...before, ...change }));
  return {
    values,
    set,
    /** No field shows an error. The form has to check for itself whether a needed field is empty. */
    isValid: !Object.values(invalid).some(Boolean),
    field: <Name extends keyof Values & string>(name: Name) => ({
      formKey: name,
      value: String(values[name] ?? ''),
      onChangeText(text: string, isInvalid: boolean) {
        if (text !== String(values[name] ?? '')) set({ [name]: text } as Partial<Values>);
        setInvalid((before) => ({ ...before, [name]: isInvalid }));
      },
    }),
  };
}
