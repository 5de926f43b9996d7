import { Image, StyleSheet } from 'react-native';
import { dial } from '@/services/dial';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

/** Calls a team member. */
export const DialButton = ({ contactNumber }: { contactNumber: string }) => (
  <SmallPressable
    accessibilityRole="button"
    accessibilityLabel={contactNumber}
    onPress={() => dial(contactNumber)}
  >
    <Image source={icons.dialIcon} style={styles.picture} />
  </SmallPressable>
);

const styles = StyleSheet.create({ picture: { width: size[32], height: size[32] } });
