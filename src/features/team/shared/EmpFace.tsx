import { Image, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { useEmpFaceRegImage } from '@/services/pictures';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

interface EmpFaceProps {
  /** "" when no face is registered; nothing when that isn't known. */
  path?: string;
  /** Marks who has no registered face. */
  hasBadge?: boolean;
  style?: StyleProp<ImageStyle>;
}

/** A team member's registered face in a circle. */
export function EmpFace({ path, hasBadge = false, style }: EmpFaceProps) {
  const source = useEmpFaceRegImage(path, icons.userPlaceholderGreyRound);
  return (
    <View>
      <Image source={source} style={[styles.face, style]} />
      {hasBadge && path === '' && <Image source={icons.exclamationOutlineRed} style={styles.badge} />}
    </View>
  );
}

const styles = StyleSheet.create({
  face: { width: size[40], height: size[40], borderRadius: size[112] },
  badge: { position: 'absolute', right: -size[2], bottom: -size[2], width: size[16], height: size[16] },
});
