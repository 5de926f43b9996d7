/*
 * Draws two round pins: a dot in a translucent halo for the person, and an icon on a coloured disc
 * for a site. The exported sizes also set the circles here, so code that uses them keeps in step
 * with what is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { Vector } from '@/ui/pictures/vector';
import { colors } from '@/ui/theme';
import { circle } from '../shared/circle';
import { shapes } from '../shared/shapes';

/**
 * The size of the halo; the dot inside it has its own, smaller one.
 */
export const personPinSize = 64;
export const sitePinSize = 32;

export const PersonPin = () => (
  <View style={styles.halo}>
    <View style={styles.dot} />
  </View>
);

/** Pale while nothing can be marked at the site. */
export const SitePin = ({ isActive }: { isActive: boolean }) => (
  <View style={[styles.site, !isActive && styles.inactiveSite]}>
    <Vector shapes={shapes.place} size={18} color={colors.white} />
  </View>
);

/**
 * inactiveSite holds only the background: it follows site in the style array, so it replaces that
 * colour and keeps the rest.
 */
const styles = StyleSheet.create({
  halo: {
    ...circle(personPinSize),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(47, 111, 228, 0.2)',
  },
  dot: { ...circle(18), borderWidth: 3, borderColor: colors.white, backgroundColor: colors.highlightBlue },
  site: {
    ...circle(sitePinSize),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.greenTextColor,
  },
  inactiveSite: { backgroundColor: colors.negativeDark500 },
});
