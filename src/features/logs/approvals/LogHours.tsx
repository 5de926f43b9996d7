import { StyleSheet, Text, View } from 'react-native';
import type { WorkedTimes } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import { clockTimeOf, getElapsedHours } from './logTexts';

interface LogHoursProps extends Partial<WorkedTimes> {
  /** For the times that are asked for, beside the present ones. */
  isLarge?: boolean;
}

/** When a log began, how long it lasted, and when it ended. */
export function LogHours({ loginTime, logoutTime, elapsedTime, isLarge = false }: LogHoursProps) {
  const text = isLarge ? styles.large : texts.label;
  return (
    <View style={[styles.row, isLarge && styles.centred]}>
      <Text style={text}>{clockTimeOf(loginTime)}</Text>
      <Text style={isLarge ? [styles.large, styles.blue] : texts.small}>{getElapsedHours(elapsedTime)}</Text>
      <Text style={text}>{clockTimeOf(logoutTime)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size[12] },
  centred: { justifyContent: 'center' },
  large: { color: colors.navyBlue, ...font.interBold, fontSize: size[18] },
  blue: { color: colors.primaryBlue },
});
