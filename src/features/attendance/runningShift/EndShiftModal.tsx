/*
 * Asks for confirmation before a shift ends early, showing the time worked and the time remaining.
 * Both clocks are computed from the same `milliseconds`, so they belong to one moment. It keeps no
 * state and runs no timer: the parent passes new times and decides what closing and ending do.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { Duration } from '@/store/types';
import { Button } from '@/ui/kit/buttons/Button';
import { Vector, vectors } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import { durationOf } from '../marking/shiftProgress';
import { elapsedClock, remainingClock } from './clockTexts';

interface EndShiftModalProps {
  milliseconds?: number;
  /**
   * The default of zero applies only when this is undefined.
   */
  pValue?: Duration;
  /**
   * Called straight from the button; the modal doesn't close itself afterwards.
   */
  onShiftEnd(): void;
  onClose(): void;
}

/** Asks before a shift is ended whose time isn't over. */
export function EndShiftModal({
  milliseconds = 0,
  pValue = { hours: 0, minutes: 0 },
  onShiftEnd,
  onClose,
}: EndShiftModalProps) {
  const translate = useTranslate();
  // The whole header row closes the modal, not just the cross. Its label makes a screen reader
  // announce closing, where the visible title would suggest that pressing it ends the shift.
  return (
    <View style={styles.content}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('fendra_app.helpAndSupport.close')}
        onPress={onClose}
        style={styles.header}
      >
        <Text style={styles.title}>{translate('fendra_app.tavrel_and_shifts.assigned.end_shift')}</Text>
        <Vector shapes={vectors.close} size={24} color={colors.navyBlue} />
      </Pressable>
      <View style={styles.times}>
        <Text style={styles.label}>{translate('fendra_app.tavrel_revamp.ongoing_shift')}</Text>
        <Text style={styles.elapsed}>
          {elapsedClock(milliseconds)} {translate('fendra_app.tavrel_revamp.hrs')}
        </Text>
        <Text style={styles.remaining}>
          {remainingClock(durationOf(pValue), milliseconds)} {translate('fendra_app.tavrel_revamp.hrs_remaining')}
        </Text>
      </View>
      <Text style={styles.warning}>{translate('fendra_app.tavrel_revamp.make_sure_warning_text')}</Text>
      <Button
        title={translate('fendra_app.tavrel_revamp.end_shift_before_time')}
        onPress={onShiftEnd}
        buttonWrapper={styles.button}
        titleStyles={styles.buttonTitle}
      />
    </View>
  );
}

/**
 * Digits of equal width keep the clocks from shifting as they change. The inner cast keeps
 * `fontVariant` a mutable array, as the text style type wants it; `as const` alone would make it
 * read-only.
 */
const digits = { fontVariant: ['tabular-nums'] as 'tabular-nums'[], textAlign: 'center' } as const;

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: size[16] },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  title: { flexShrink: 1, ...font.interBold, fontSize: size[18], color: colors.navyBlue },
  times: { alignItems: 'center', gap: size[6] },
  label: { ...font.interMed, fontSize: size[14], color: colors.grey },
  elapsed: { ...digits, ...font.interBold, fontSize: size[28], color: colors.navyBlue },
  remaining: { ...digits, ...font.interSemiBold, fontSize: size[16], color: colors.reasonRed },
  warning: {
    textAlign: 'center',
    ...font.interReg,
    fontSize: size[14],
    lineHeight: size[20],
    color: colors.neutralGreyN90,
  },
  button: { backgroundColor: colors.reasonRed, borderRadius: size[12] },
  buttonTitle: { ...font.interSemiBold },
});
