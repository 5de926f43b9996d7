/*
 * Turns a failure into centred, translated lines that are marked as an alert, or renders nothing.
 */
import { StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { explainInLines } from '../feedback/explainFailure';
import { texts } from './texts';

/** Why something could not be sent; nothing without a failure. */
export function Refusal({ failure }: { failure: unknown }) {
  const translate = useTranslate();
  // Only `undefined` means no failure; `null` would be explained like any other value. The hook
  // above has to run before this return, to keep the order of hooks.
  if (failure === undefined) return null;
  return (
    <Text role="alert" style={[texts.error, styles.centred]}>
      {explainInLines(failure, translate)}
    </Text>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
