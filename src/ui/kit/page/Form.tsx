import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { size } from '@/ui/theme';
import { AboveKeyboard } from './AboveKeyboard';
import { RevealingScroll } from './RevealingScroll';
import { SubmitBar, type SubmitBarProps } from './SubmitBar';

interface FormProps extends SubmitBarProps {
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The body of a page whose fields are sent with one button. The keyboard hides neither. */
export const Form = ({ contentStyle, children, ...bar }: FormProps) => (
  <AboveKeyboard>
    <RevealingScroll contentContainerStyle={[styles.content, contentStyle]}>{children}</RevealingScroll>
    <SubmitBar {...bar} />
  </AboveKeyboard>
);

const styles = StyleSheet.create({ content: { padding: size[16] } });
