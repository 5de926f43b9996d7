/*
 * Draws a phone and a service in a row, with a dashed line between them that a red cross
 * interrupts. The picture is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Vector } from '@/ui/pictures/vector';
import { colors, normalScale } from '@/ui/theme';
import { HelpPicture } from './HelpPicture';

/** Shapes from Lucide (ISC licence). */
const phone = [{ path: 'M8 2h8a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2z' }, { path: 'M12 18h.01' }];
/**
 * The strokes of length .01 show as dots.
 */
const service = [
  { path: 'M4 2h16a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2z' },
  { path: 'M4 14h16a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-4a2 2 0 0 1 2-2z' },
  { path: 'M6 6h.01' },
  { path: 'M6 18h.01' },
];

/** The phone doesn't reach the service. */
export const ApiFailure = () => (
  <View aria-hidden style={styles.row}>
    <Vector shapes={phone} size={height} color={colors.navyBlue} />
    <View style={styles.line} />
    <HelpPicture name="RedCross" size={24} />
    <View style={styles.line} />
    <Vector shapes={service} size={height} color={colors.neutralGrey} />
  </View>
);

/**
 * The component reads this only when it renders, so it may stand below it. The styles read it at
 * once, so it has to stay above them.
 */
const height = normalScale(36);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: normalScale(171), height },
  line: { flex: 1, height: 0, marginHorizontal: 4, borderTopWidth: 2, borderStyle: 'dashed', borderColor: colors.neutralGrey },
});
