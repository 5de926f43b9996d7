import { StyleSheet } from 'react-native';
import { colors, size } from '@/ui/theme';
import { TextButton } from '../buttons/TextButton';

/** Calls `onPress` without the press event, since some loads would take it for a key. */
export const RetryText = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <TextButton text={text} onPress={() => onPress?.()} style={styles.place} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  place: { padding: size[12] },
  text: { color: colors.primaryOrange, fontSize: size[16], textAlign: 'center' },
});
