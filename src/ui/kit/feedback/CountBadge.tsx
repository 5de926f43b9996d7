/*
 * Draws a number on a rounded badge that doesn't shrink in a tight row and has a minimum width for
 * short numbers. The caller's style comes last and can override the badge's own; without a count
 * the badge stays, but empty.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { colors, font, size } from '@/ui/theme';

/** How many wait, beside the name of what they are. */
export const CountBadge = ({ count, style }: { count?: number; style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.badge, style]}>{count}</Text>
);

const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    minWidth: size[24],
    paddingHorizontal: size[6],
    paddingVertical: size[2],
    borderRadius: size[12],
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: colors.bloodRed,
    color: colors.white,
    ...font.interSemiBold,
    fontSize: size[12],
  },
});
