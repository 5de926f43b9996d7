/*
 * Draws the coloured top of the page: the bar with close and help, the offline notes, the status
 * line, and for a running shift the clock with the button that ends it. Everything comes from the
 * record and the elapsed time, and presses go straight back to the caller. The colour and the
 * offline notes rely on fields that getDataWithButtonText adds to a record, so a bare record shows
 * neither a status line nor a note.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { HelpButton } from '@/ui/kit/header/HelpIcon';
import { Vector, vectors } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import type { StatusPageData } from '../marking/types';
import { CloseButton } from '../shared/CloseButton';
import { elapsedClock } from './clockTexts';
import { EndShiftButton } from './EndShiftButton';
import { hasStarted, lookOf } from './pageRecords';

interface ShiftHeadProps {
  record: StatusPageData;
  /**
   * Time since the start, not what is left. The clock and the end button get the same value, so
   * they can't drift apart.
   */
  milliseconds: number;
  onHelp(): void;
  onShiftEndPress(): void;
}

/** Tells at a glance whether the shift runs and how long, and ends it. */
export function ShiftHead({ record, milliseconds, onHelp, onShiftEndPress }: ShiftHeadProps) {
  const translate = useTranslate();
  // A failed start has no login time, so it gets neither a clock nor a way to end a shift.
  const isRunning = hasStarted(record);
  // An error decides the colour before a lost connection does. The first entry of the look is the
  // background of the head.
  return (
    <View style={[styles.head, { backgroundColor: lookOf(record)[0] }]}>
      <View style={styles.bar}>
        <CloseButton />
        {record.isNoInternet && (
          <View style={styles.offline}>
            <Vector shapes={vectors.offline} size={20} color={colors.neutralGreyN90} />
            <Text style={styles.offlineText}>{translate('fendra_app.tavrel_revamp.offline')}</Text>
          </View>
        )}
        <View style={styles.help}>
          <HelpButton onPress={onHelp} color={colors.navyBlue} />
        </View>
      </View>

      {record.isNoInternet && <Text style={styles.hint}>{translate('fendra_app.tavrel_revamp.weak_internet_text')}</Text>}
      {!!record.buttonText && (
        <Text accessibilityRole="header" style={styles.status}>
          {record.buttonText}
        </Text>
      )}
      {isRunning && (
        <>
          <Text role="timer" style={styles.clock}>
            {elapsedClock(milliseconds)}
            <Text style={styles.unit}> {translate('fendra_app.tavrel_revamp.hrs')}</Text>
          </Text>
          <EndShiftButton milliseconds={milliseconds} pValue={record.pValue} onPress={onShiftEndPress} />
        </>
      )}
    </View>
  );
}

/**
 * Digits of equal width keep the clock from shifting sideways as the seconds change. The large
 * bottom padding lies partly under the card that follows.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: size[8], paddingHorizontal: size[16], paddingTop: size[8], paddingBottom: 70 },
  bar: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  offline: { flexDirection: 'row', alignItems: 'center', gap: size[6] },
  offlineText: { ...font.interSemiBold, fontSize: size[14], color: colors.neutralGreyN90 },
  help: { width: 40, alignItems: 'flex-end' },
  hint: {
    textAlign: 'center',
    ...font.interReg,
    fontSize: size[13],
    lineHeight: size[19],
    color: colors.neutralGreyN90,
  },
  status: { textAlign: 'center', ...font.interSemiBold, fontSize: size[16], color: colors.navyBlue },
  clock: {
    textAlign: 'center',
    marginBottom: size[8],
    ...font.interBold,
    fontSize: size[44],
    fontVariant: ['tabular-nums'],
    color: colors.navyBlue,
  },
  unit: { ...font.interMed, fontSize: size[16] },
});
