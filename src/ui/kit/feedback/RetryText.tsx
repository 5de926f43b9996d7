import { Pressable, StyleSheet, Text } from 'react-native';
import { colors, font, globalStyles, size } from '@/ui/theme';

export const RetryText = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Pressable accessibilityRole="button" hitSlop={globalStyles.hitslop} onPress={onPress} style={styles.place}>
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  place: { padding: size[12] },
  text: { color: colors.primaryOrange, ...font.interSemiBold, fontSize: size[16], textAlign: 'center' },
});
