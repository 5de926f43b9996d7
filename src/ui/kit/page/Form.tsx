import { useRef, useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import type { Outcome } from '@/services/requests';
import { loaders } from '@/ui/pictures/loaders';
import { colors, size } from '@/ui/theme';
import { Button } from '../buttons/Button';
import { explainFailure } from '../feedback/explainFailure';
import { texts } from './texts';

interface FormProps {
  /** Stands on the button. */
  submitText: string;
  isValid: boolean;
  /**
   * Sends what was typed, once however often the button is pressed. When it fails, or gives the outcome of a call that
   * has, the reason shows above the button and the fields stay as they are.
   */
  onSubmit: () => Promise<Outcome<unknown> | void>;
  /** Stands above the button and doesn't scroll. */
  note?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The body of a page whose fields are sent with one button. The keyboard hides neither. */
export function Form({ submitText, isValid, onSubmit, note, contentStyle, children }: FormProps) {
  const translate = useTranslate();
  const { isSending, failure, send } = useSending(onSubmit);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, contentStyle]}>
        {children}
      </ScrollView>
      <View style={styles.footer}>
        {note}
        {failure !== undefined && (
          <Text role="alert" style={[texts.error, styles.failure]}>
            {Object.values(explainFailure(failure, translate)).join(' ')}
          </Text>
        )}
        <Button
          title={submitText}
          disabled={!isValid}
          loading={isSending}
          loadingMessage={submitText}
          loaderIcon={loaders.barOnDark}
          onPress={send}
        />
      </View>
    </KeyboardAvoidingView>
  );
}

function useSending(onSubmit: FormProps['onSubmit']) {
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  const isOnItsWay = useRef(false);

  async function send() {
    if (isOnItsWay.current) return;
    isOnItsWay.current = true;
    setIsSending(true);
    setFailure(undefined);
    try {
      const outcome = await onSubmit();
      if (outcome && 'error' in outcome) setFailure(outcome.error);
    } catch (error) {
      setFailure(error);
    }
    isOnItsWay.current = false;
    setIsSending(false);
  }
  return { isSending, failure, send };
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
  failure: { textAlign: 'center' },
});
