import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { colors, size } from '@/ui/theme';
import { SendButton } from '../buttons/SendButton';
import { Refusal } from './Refusal';
import { useSending, type Send } from './useSending';

export interface SubmitBarProps {
  /** Stands on the button. */
  submitText: string;
  submitPicture?: ImageSourcePropType;
  isValid: boolean;
  /** Sends what was typed. After a failure the reason shows above the button, and the fields stay as they are. */
  onSubmit: Send;
  /** Stands above the button and doesn't scroll. */
  note?: ReactNode;
}

/** The button that sends a page's fields; a `Form` has it by itself. */
export function SubmitBar({ submitText, submitPicture, isValid, onSubmit, note }: SubmitBarProps) {
  const { isSending, failure, send } = useSending(onSubmit);
  return (
    <View style={styles.bar}>
      {note}
      <Refusal failure={failure} />
      <SendButton title={submitText} icon={submitPicture} disabled={!isValid} isSending={isSending} onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: size[12],
    padding: size[16],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
    backgroundColor: colors.white,
  },
});
