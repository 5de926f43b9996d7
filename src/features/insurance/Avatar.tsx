/*
 * Draws a round picture of a person: the male one for exactly 'MALE', the female one for another
 * or a missing gender.
 */
import { Image, StyleSheet } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

export const Avatar = ({ gender }: { gender?: string }) => (
  <Image source={gender === 'MALE' ? icons.maleAvatar : icons.femaleAvatar} style={styles.avatar} />
);

const styles = StyleSheet.create({
  avatar: { width: size[44], height: size[44], borderRadius: size[22], backgroundColor: colors.white },
});
