import type { ReactElement } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

interface ProfileRowProps {
  picture: ReactElement;
  title: string;
  end?: ReactElement;
  onPress: () => void;
}

export const ProfileRow = ({ picture, title, end, onPress }: ProfileRowProps) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    {picture}
    <Text style={[texts.heading, styles.title]}>{title}</Text>
    {end}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    minHeight: size[56],
    paddingHorizontal: size[16],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  pressed: { opacity: 0.7 },
  title: { flex: 1 },
});
