/*
 * Shows a round picture of a face, with a red border when `hasFailed` is set and a placeholder
 * while there is no source.
 */
import { Image, StyleSheet } from 'react-native';
import { files } from '@/platform/files';
import { icons } from '@/ui/pictures';
import { colors } from '@/ui/theme';

interface FacePictureProps {
  /** A picture as data or as "file://" address. */
  imageData: string;
  hasFailed?: boolean;
}

export function FacePicture({ imageData, hasFailed = false }: FacePictureProps) {
  const source = files.usePictureSource(imageData.replace(/^file:\/\//, ''));
  return <Image source={source ?? icons.userPlaceholder} style={[styles.picture, hasFailed && styles.failed]} />;
}

const styles = StyleSheet.create({
  picture: { width: 100, height: 100, borderRadius: 50, borderWidth: 2, borderColor: colors.white_grey },
  failed: { borderColor: colors.red },
});
