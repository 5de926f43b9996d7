/*
 * Draws an optional multi-line input of at most 150 characters, whose text its owner holds. While
 * there is no value the label is a single space, because the placeholder already shows the same
 * words; the accessibility label carries them throughout.
 */
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { size } from '@/ui/theme';
import { texts } from '../page/texts';
import { InputRow } from './InputRow';

interface MessageFieldProps {
  value?: string;
  onChangeText: (text: string) => void;
}

export function MessageField(field: MessageFieldProps) {
  const translate = useTranslate();
  const label = translate('fendra_app.leaves.applyforleave.message');
  return (
    <InputRow
      {...field}
      label={field.value ? label : ' '}
      accessibilityLabel={label}
      placeholder={label}
      required={false}
      multiline
      maxLength={150}
      customStyle={{ inputStyle: styles.message, labelStyle: texts.small }}
    />
  );
}

const styles = StyleSheet.create({ message: { height: size[160] } });
