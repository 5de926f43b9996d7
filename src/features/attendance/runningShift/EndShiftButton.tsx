/*
 * Draws the button that ends a shift, in one of two states. While `countdownToEnd` gives a text,
 * the button is grey, disabled and shows that countdown after its title. Afterwards it can be
 * pressed and a green bar fills it in proportion to the time worked.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, font, size } from '@/ui/theme';
import { getPercentageEndShift } from '../marking/shiftProgress';
import type { StatusPageData } from '../marking/types';
import { countdownToEnd } from './clockTexts';

interface EndShiftButtonProps {
  milliseconds: number;
  pValue: StatusPageData['pValue'];
  onPress(): void;
}

/** Fills up with the time worked. */
export function EndShiftButton({ milliseconds, pValue, onPress }: EndShiftButtonProps) {
  const translate = useTranslate();
  const title = translate('fendra_app.tavrel_and_shifts.assigned.end_shift');
  const countdown = countdownToEnd(milliseconds);
  // Compared with undefined, since that alone means the waiting is over.
  const isWaiting = countdown !== undefined;
  // A missing planned duration is passed as zero hours and minutes. The cast is needed because the
  // style type accepts percentages only as such a template.
  const width = getPercentageEndShift(milliseconds, pValue || { hours: 0, minutes: 0 }) as `${number}%`;
  // The bar comes before the title, so the title is painted over it.
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isWaiting}
      onPress={onPress}
      style={({ pressed }) => [styles.button, isWaiting && styles.waiting, pressed && styles.pressed]}
    >
      {!isWaiting && <View style={[styles.progress, { width }]} />}
      <Text style={[styles.title, isWaiting && styles.waitingTitle]}>{isWaiting ? `${title} ${countdown}` : title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    borderRadius: size[12],
    overflow: 'hidden',
    backgroundColor: colors.navyBlue,
  },
  pressed: { opacity: 0.85 },
  waiting: { backgroundColor: colors.greyThirteen },
  progress: { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: colors.green },
  title: { color: colors.white, ...font.interSemiBold, fontSize: size[16], fontVariant: ['tabular-nums'] },
  waitingTitle: { color: colors.neutralGreyN90 },
});
