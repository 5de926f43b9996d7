/*
 * A round button that shows nothing but an icon, so its label reaches people through the screen
 * reader alone.
 */
import { Pressable, StyleSheet } from 'react-native';
import { colours } from '../colours';
import { Icon } from './Icon';
import type { IconName } from './icons';

interface RoundButtonProps {
  icon: IconName;
  label: string;
  onPress(): void;
}

export const RoundButton = ({ icon, label, onPress }: RoundButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.button}>
    <Icon name={icon} />
  </Pressable>
);

/**
 * The radius is half of the side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colours.panel,
  },
});
