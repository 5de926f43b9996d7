import { useContext, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  StatusBar,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { Button } from '../buttons/Button';
import { Refusal } from './Refusal';
import { useSending, type Send } from './useSending';

interface FormProps {
  /** Stands on the button. */
  submitText: string;
  isValid: boolean;
  /** Sends what was typed. When that fails, the reason shows above the button and the fields stay as they are. */
  onSubmit: Send;
  /** Stands above the button and doesn't scroll. */
  note?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The body of a page whose fields are sent with one button. The keyboard hides neither. */
export function Form({ submitText, isValid, onSubmit, note, contentStyle, children }: FormProps) {
  const { isSending, failure, send } = useSending(onSubmit);
  const insets = useContext(SafeAreaInsetsContext);
  /** Where screens begin in the window, by whose upper edge the keyboard's place is told. */
  const top = (insets?.top ?? 0) + (StatusBar.currentHeight ?? 0);
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, contentStyle]}>
        {children}
      </ScrollView>
      <View style={styles.footer}>
        {note}
        <Refusal failure={failure} />
        <Button
          title={submitText}
          disabled={!isValid}
          loading={isSending}
          loadingMessage={submitText}
          loaderIcon={icons.buttonLoader}
          onPress={send}
        />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: size[16] },
  footer: {
    gap: size[12],
    padding: size[16],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
    backgroundColor: colors.white,
  },
});
