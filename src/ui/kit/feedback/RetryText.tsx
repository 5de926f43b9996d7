import { StyleSheet } from 'react-native';
import { colors, size } from '@/ui/theme';
import { TextButton } from '../buttons/TextButton';

/** What it calls gets nothing of the press: some loads take a key. */
export const RetryText = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <TextButton text={text} onPress={() => onPress?.()} style={styles.place} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  place: { padding: size[12] },
  text: { color: colors.primaryOrange, fontSize: size[16], textAlign: 'center' },
});
