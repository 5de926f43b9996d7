import { Pressable, StyleSheet, Text } from 'react-native';
import { colors, FontFamily, globalStyles, size } from '@/ui/theme';

export const RetryText = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Pressable accessibilityRole="button" hitSlop={globalStyles.hitslop} onPress={onPress} style={styles.place}>
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  place: { padding: size[12] },
  text: { color: colors.primaryOrange, fontFamily: FontFamily.interSemiBold, fontSize: size[16], textAlign: 'center' },
});
