import { TextInput } from 'react-native';

/** The field that is typed into. */
export const focusedField = () => TextInput.State.currentlyFocusedInput();
