/*
 * Shows how many optional holidays are left as a green, lower-case line; a missing count reads as
 * 0.
 */
import { StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { colors } from '@/ui/theme';

export function HolidaysLeft({ count = 0 }: { count?: number }) {
  const translate = useTranslate();
  return <Text style={[texts.label, styles.line]}>{`${count} ${translate('fendra_app.optional_holiday.optional_holidays_left')}`}</Text>;
}

const styles = StyleSheet.create({ line: { color: colors.green, textTransform: 'lowercase' } });
