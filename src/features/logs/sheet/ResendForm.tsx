import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/buttons/Button';
import { size } from '@/ui/theme';
import { LogForm } from './LogForm';
import { canResend } from './shownStep';
import type { SheetHandle } from './useSheet';

/** The form of one of the overlapping logs, with a button of its own. */
export function ResendForm({ sheet: handle, title }: { sheet: SheetHandle; title: string }) {
  const { sheet, answers, submit } = handle;
  return (
    <View style={styles.form}>
      <LogForm sheet={handle} />
      <Button title={title} disabled={!canResend(sheet) || answers.isBusy} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: size[12] } });
