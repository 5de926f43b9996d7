/*
 * Draws the shutter as a disc within a ring, with the number of faces on it if there is one. While
 * disabled it is dimmed and takes no presses.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { letters } from '../../letters';
import { colours } from '../colours';

interface ShutterProps {
  label: string;
  /** Shown on the button where several faces are taken at once. */
  count?: number;
  isEnabled: boolean;
  onPress(): void;
}

/**
 * A count of 0 is treated like none: `!!count` keeps a bare 0 off the disc, and the label stays
 * without a number.
 */
export const Shutter = ({ label, count, isEnabled, onPress }: ShutterProps) => (
  <Pressable
    role="button"
    aria-label={count ? `${label}: ${count}` : label}
    aria-disabled={!isEnabled}
    disabled={!isEnabled}
    onPress={onPress}
    style={[styles.ring, !isEnabled && styles.waiting]}
  >
    <View style={styles.disc}>{!!count && <Text style={styles.count}>{count}</Text>}</View>
  </Pressable>
);

/**
 * Border and padding leave the disc 80 - 2 * (4 + 5) = 62 across.
 */
const styles = StyleSheet.create({
  ring: {
    width: 80,
    height: 80,
    padding: 5,
    borderRadius: 40,
    borderWidth: 4,
    borderColor: colours.text,
  },
  waiting: { opacity: 0.35 },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: colours.text,
  },
  count: { ...letters.bold, color: colours.background, fontSize: 26 },
});
