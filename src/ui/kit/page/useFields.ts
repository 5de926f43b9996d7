import { useState } from 'react';

/** What was typed into a form's `InputRow`s, and whether it's valid: `<InputRow {...field('email')} label=… regex=… />`. */
export function useFields<Values extends Record<string, unknown>>(initial: Values) {
  const [values, setValues] = useState(initial);
  const [invalid, setInvalid] = useState<Partial<Record<keyof Values, boolean>>>({});

  const set = (change: Partial<Values>) => setValues((before) => ({ ...before, ...change }));
  return {
    values,
    set,
    /** No field shows an error. Whether all that is needed is there is for the form to say. */
    isValid: !Object.values(invalid).some(Boolean),
    field: <Name extends keyof Values & string>(name: Name) => ({
      formKey: name,
      value: String(values[name] ?? ''),
      onChangeText(text: string, isInvalid: boolean) {
        set({ [name]: text } as Partial<Values>);
        setInvalid((before) => ({ ...before, [name]: isInvalid }));
      },
    }),
  };
}
