import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { size } from '@/ui/theme';
import { AboveKeyboard } from './AboveKeyboard';
import { SubmitBar, type SubmitBarProps } from './SubmitBar';

interface FormProps extends SubmitBarProps {
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The body of a page whose fields are sent with one button. The keyboard hides neither. */
export const Form = ({ contentStyle, children, ...bar }: FormProps) => (
  <AboveKeyboard>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, contentStyle]}>
      {children}
    </ScrollView>
    <SubmitBar {...bar} />
  </AboveKeyboard>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, padding: size[16] } });
