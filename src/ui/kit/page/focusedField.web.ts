/*
 * Gives the text field that has focus, through a method the typings lack.
 */
import { TextInput } from 'react-native';

type Field = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

export const focusedField = () => (TextInput.State as unknown as { currentlyFocusedField(): Field }).currentlyFocusedField();
