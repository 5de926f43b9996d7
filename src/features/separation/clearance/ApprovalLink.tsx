import { Pressable, StyleSheet, Text } from 'react-native';
import { colors, font, size } from '@/ui/theme';

interface ApprovalLinkProps {
  text: string;
  /** How many of the employee's requests wait; missing when that isn't known. */
  count?: number;
  onPress: () => void;
}

/** Leads to what still waits for the manager's decision. */
export const ApprovalLink = ({ text, count, onPress }: ApprovalLinkProps) => (
  <Pressable accessibilityRole="link" disabled={count === 0} onPress={onPress} style={styles.link}>
    <Text style={[styles.text, count === 0 && styles.inert]}>{count === undefined ? text : `${text} (${count})`}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: 44 },
  text: { color: colors.hyperlinkBlue, ...font.interSemiBold, fontSize: size[13] },
  inert: { color: colors.disabledGrey },
});
