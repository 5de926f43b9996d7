/*
 * Explains the colours of the day cards with small squares and their names. Entries and order come
 * from mainStatus, and the colours and names from getStatusStyles, which the cards read too, so a
 * change there reaches both. A name is translated first and then shortened by the rules of the
 * user's language.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { colors, font, size } from '@/ui/theme';
import { getStatusStyles, mainStatus } from './dayStatus';

/** Cuts long words, as five of them share a row. */
export function shorten(label: string, language = ''): string {
  // Applies whatever the length: a label of 20 characters becomes its first 5 and three dots.
  if (language === 'ta_IN') return `${label.slice(0, 5)}...`;
  // Up to 12 characters stay whole. A longer label keeps 10 and gains two dots, so the result is
  // again 12.
  const isLong = ['id_ID', 'ms_MY'].includes(language) && label.length > 12;
  return isLong ? `${label.slice(0, 10)}..` : label;
}

export function StatusLegend() {
  const translate = useTranslate();
  // Undefined without a user or a language; `shorten` then falls back to its default and leaves
  // the label whole.
  const language = useAppSelector(({ user }) => user.userData.user?.language?.code);
  return (
    <View style={styles.row}>
      {mainStatus.map((status) => {
        const { color, calendarText } = getStatusStyles(status);
        return (
          <View key={status} style={styles.entry}>
            <View style={[styles.square, { backgroundColor: color }]} />
            <Text style={styles.label}>{calendarText && shorten(translate(calendarText), language)}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: size[12], rowGap: size[4], marginTop: size[8] },
  entry: { flexDirection: 'row', alignItems: 'center' },
  square: { width: size[8], height: size[8], marginRight: size[4], borderRadius: 2 },
  label: { color: colors.blackEleven, ...font.interReg, fontSize: size[12] },
});
