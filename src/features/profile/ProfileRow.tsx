/*
 * Draws one pressable row of the profile: a picture, a title that takes the free width, and
 * optionally something at the end.
 */
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

interface ProfileRowProps {
  picture: ReactElement;
  title: string;
  /**
   * Left out, the row ends after its title unless it's busy.
   */
  end?: ReactElement;
  /** What the row has begun is under way. */
  isBusy?: boolean;
  onPress: () => void;
}

/**
 * While busy, the spinner takes the place of the end element, and aria-busy tells assistive
 * technology the same.
 */
export const ProfileRow = ({ picture, title, end, isBusy = false, onPress }: ProfileRowProps) => (
  <PressableRow aria-busy={isBusy} onPress={onPress} style={styles.row}>
    {picture}
    <Text style={[texts.heading, styles.title]}>{title}</Text>
    {isBusy ? <ActivityIndicator color={colors.primaryBlue} /> : end}
  </PressableRow>
);

const styles = StyleSheet.create({
  row: {
    minHeight: size[56],
    paddingHorizontal: size[16],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  title: { flex: 1 },
});
