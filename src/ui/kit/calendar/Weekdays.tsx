/*
 * Draws one heading for each entry of weekdayKeys, in that order. The cells share the width
 * equally, as the day cells below do, so the columns line up; the weeks start on Sunday, and the
 * keys must too.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate, weekdayKeys } from '@/languages';
import { colors, font, size } from '@/ui/theme';

/** The head of a month: the first letters of each day of the week. */
export function Weekdays({ isUpperCase = false }: { isUpperCase?: boolean }) {
  const translate = useTranslate();
  return (
    <View role="row" style={styles.row}>
      {weekdayKeys.map((key) => {
        // The cut comes after the translation, so "Wednesday" shows as "Wed" while the aria-label
        // keeps the whole word.
        const short = translate(key).slice(0, 3);
        return (
          <View key={key} role="columnheader" aria-label={translate(key)} style={styles.cell}>
            <Text numberOfLines={1} style={styles.weekday}>
              {isUpperCase ? short.toUpperCase() : short}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginVertical: size[2] },
  cell: { flex: 1 },
  weekday: {
    textAlign: 'center',
    paddingVertical: size[4],
    color: colors.grey,
    ...font.interMed,
    fontSize: size[12],
  },
});
