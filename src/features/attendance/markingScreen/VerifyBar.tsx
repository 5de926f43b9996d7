/*
 * Draws the bar with the button that leads to the camera, and above it a note for a day off.
 * Whether the button works is decided before: the bar takes the fields of Readiness as they are
 * and keeps no clock, so a running countdown needs a new render with a new text.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Vector } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import type { Readiness } from './choice';
import { shapes } from '../shared/shapes';

/**
 * Takes over `isReady`, `reason` and `countdown`, so the result of `readReadiness` can be spread
 * straight into it.
 */
interface VerifyBarProps extends Readiness {
  /** What the roster says of a day without a shift. */
  dayOffNote?: string;
  onPress(): void;
}

/** The button to the camera. While it can't be pressed it says why. */
export function VerifyBar({ isReady, reason, countdown, dayOffNote, onPress }: VerifyBarProps) {
  const translate = useTranslate();
  // The icon and the label share this colour, which has to stand out from the background that
  // `isReady` picks below: white on navy, or navy on grey.
  const colour = isReady ? colors.white : colors.navyBlue;
  // The day-off note takes the place of the reason but doesn't disable the button; only `isReady`
  // does. The countdown doesn't depend on that either: in the last second of the wait the button
  // is ready and still shows "00:00".
  return (
    <View style={styles.bar}>
      {!!dayOffNote && (
        <View style={styles.note}>
          <Text style={styles.noteText}>{dayOffNote}</Text>
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        disabled={!isReady}
        onPress={onPress}
        style={({ pressed }) => [styles.button, isReady ? styles.ready : styles.disabled, pressed && styles.pressed]}
      >
        <View style={styles.row}>
          <Vector shapes={shapes.face} size={24} color={colour} />
          <Text style={[styles.label, { color: colour }]}>
            {translate('fendra_app.tavrel_revamp.verify_face')}
            {!!countdown && ` ${countdown}`}
          </Text>
        </View>
        {!!reason && !dayOffNote && <Text style={styles.reason}>{reason}</Text>}
      </Pressable>
    </View>
  );
}

/**
 * `pressed` comes last in the button's style array and changes only the opacity, so it works over
 * either background.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: '18%',
    justifyContent: 'center',
    gap: size[10],
    paddingVertical: size[12],
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  note: { padding: size[8], borderRadius: size[8], backgroundColor: colors.navyBlue },
  noteText: { textAlign: 'center', color: colors.yellow100, ...font.interSemiBold, fontSize: size[14] },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: size[2],
    minHeight: size[56],
    padding: size[12],
    borderRadius: size[12],
  },
  ready: { backgroundColor: colors.navyBlue },
  disabled: { backgroundColor: colors.disabledGrey },
  pressed: { opacity: 0.8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[10] },
  reason: { textAlign: 'center', color: colors.navyBlue, ...font.interMed, fontSize: size[13] },
  label: { flexShrink: 1, ...font.interBold, fontSize: size[18] },
});
