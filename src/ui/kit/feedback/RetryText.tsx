import { StyleSheet, Text } from 'react-native';
import { colors, font, size } from '@/ui/theme';
import { SmallPressable } from '../buttons/SmallPressable';

export const RetryText = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <SmallPressable accessibilityRole="button" onPress={onPress} style={styles.place}>
    <Text style={styles.text}>{text}</Text>
  </SmallPressable>
);

const styles = StyleSheet.create({
  place: { padding: size[12] },
  text: { color: colors.primaryOrange, ...font.interSemiBold, fontSize: size[16], textAlign: 'center' },
});
