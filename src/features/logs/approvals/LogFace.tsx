/*
 * Looks up the employee's picture in the store and has `files.usePictureSource` make an image
 * source of it, with a placeholder while there is none. The caller's `style` comes last, so it
 * overrides the defaults.
 */
import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { files } from '@/platform/files';
import { useAppSelector } from '@/store';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

/** The stored face of whoever's log it is. */
export function LogFace({ empId, style }: { empId: string; style?: StyleProp<ImageStyle> }) {
  const picture = files.usePictureSource(useAppSelector(({ logs }) => logs.empFacePicObj[empId]));
  return <Image source={picture ?? icons.userPlaceholder} style={[styles.face, style]} />;
}

const styles = StyleSheet.create({
  face: { width: size[44], height: size[44], borderRadius: size[22], backgroundColor: colors.neutralN20 },
});
