import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { font, size } from '@/ui/theme';

interface CountBadgeProps {
  count: number;
  /** Its two colours. */
  style: StyleProp<TextStyle>;
}

/** A number in a small pill. */
export const CountBadge = ({ count, style }: CountBadgeProps) => <Text style={[styles.badge, style]}>{count}</Text>;

const styles = StyleSheet.create({
  badge: {
    minWidth: size[24],
    paddingHorizontal: size[6],
    paddingVertical: size[2],
    borderRadius: size[12],
    overflow: 'hidden',
    textAlign: 'center',
    ...font.interSemiBold,
    fontSize: size[12],
  },
});
