/*
 * Stacks optional content above a single button that carries the caller's title. It holds no
 * state: the page decides through `disabled` whether saving is possible, and passes the work
 * itself as `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/buttons/Button';
import { colors, size } from '@/ui/theme';

interface SaveBarProps {
  title: string;
  /**
   * Sets the button's behaviour together with its background and title colour, so the look can't
   * contradict what a press does.
   */
  disabled: boolean;
  onPress: () => void;
  /** Stands above the button. */
  children?: ReactNode;
}

/** Ends a page on which a supervisor changes something of a member. */
export const SaveBar = ({ title, disabled, onPress, children }: SaveBarProps) => (
  <View style={styles.bar}>
    {children}
    <Button
      title={title}
      disabled={disabled}
      onPress={onPress}
      buttonWrapper={disabled ? styles.disabled : styles.enabled}
      titleStyles={disabled && styles.disabledTitle}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { gap: size[12], padding: size[16] },
  enabled: { backgroundColor: colors.blackEleven },
  disabled: { backgroundColor: colors.deniedBackground },
  disabledTitle: { color: colors.disableButton },
});
