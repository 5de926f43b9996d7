/*
 * Draws the bar with the period's name between two arrows. It holds no state: the arrows report a
 * step of -1 or 1, a press on the name asks for the picker, and the parent passes in the new
 * period. The arithmetic of periods is left to periods.ts.
 */
import { Pressable, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { useTranslate } from '@/languages';
import type { Period, Tenure } from '@/store/types';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { isCurrentPeriod, periodLabel, stepPeriod } from './periods';

interface PeriodBarProps {
  period: Period;
  type: Tenure;
  onStep: (step: 1 | -1) => void;
  /** Opens the choice of any other period. */
  onPick: () => void;
}

/** Names the period on show, and leads to the one before and, up to now, after it. */
export function PeriodBar({ period, type, onStep, onPick }: PeriodBarProps) {
  useTranslate(); // draws the dates again in another language
  // True for the week or month that holds today; the forward arrow then gets its inactive picture
  // and is disabled, so the two agree.
  const isLast = isCurrentPeriod(period, type);
  // The arrow is labelled with the period it leads to: at January 2025 the one back reads
  // "December 2024". stepPeriod serves only this label here; the move itself is the parent's.
  const arrow = (step: 1 | -1, picture: ImageSourcePropType, isDisabled = false) => (
    <PictureButton
      picture={picture}
      label={periodLabel(stepPeriod(period, type, step), type)}
      disabled={isDisabled}
      onPress={() => onStep(step)}
      style={styles.target}
      pictureSize={20}
    />
  );
  return (
    <View style={styles.bar}>
      {arrow(-1, icons.previousArrow)}
      <Pressable accessibilityRole="button" onPress={onPick} style={styles.middle}>
        <Text accessibilityLiveRegion="polite" style={styles.label}>
          {periodLabel(period, type)}
        </Text>
      </Pressable>
      {arrow(1, isLast ? icons.nextArrowInactive : icons.nextArrow, isLast)}
    </View>
  );
}

/**
 * The middle takes all the room between two arrows of equal size, which keeps the name centred.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: size[8],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  target: { padding: size[12] },
  middle: { flex: 1, minHeight: size[48], justifyContent: 'center' },
  label: { textAlign: 'center', color: colors.primaryBlue, ...font.interSemiBold, fontSize: size[14] },
});
