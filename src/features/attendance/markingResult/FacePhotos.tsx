/*
 * Draws the faces of one result card in one of two ways. UnknownFaces lays them over each other
 * and ends with a question mark; FacePhotos sets them side by side, each with a spinner of its own
 * and one badge shared by all.
 */
import { ActivityIndicator, Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import type { MarkingImage } from '@/store/types';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { getShiftingStyles } from './cardStyles';
import { loginStatusStyles } from './loginStatusStyles';

/**
 * An empty picture, as when the file couldn't be read, gives way to the placeholder.
 */
const pictureOf = ({ img }: MarkingImage) => (img ? { uri: img } : icons.userPlaceholder);

/** The faces for which the service found nobody, one over the other, with a question mark at the end. */
export function UnknownFaces({ images }: { images: readonly MarkingImage[] }) {
  // The question mark takes the last place, hence one more than there are faces.
  const count = images.length + 1;
  // Two faces give a count of 3, so places 1, 2 and 3 move by 20, 0 and -20 and close up towards
  // the middle. A single face gives `false`, which React Native ignores as a style, and stays
  // beside the mark.
  const shift = (position: number) => images.length > 1 && getShiftingStyles(count, position);
  return (
    <View style={styles.row}>
      {images.map((image, index) => (
        <Image key={index} source={pictureOf(image)} style={[loginStatusStyles.groupOverlapProfile, shift(index + 1)]} />
      ))}
      <Image source={icons.questionMark} style={[loginStatusStyles.groupEmptyProfile, shift(count)]} />
    </View>
  );
}

/** Each face with what became of it; a spinner while that isn't known. */
export const FacePhotos = ({ images, badge }: { images: readonly MarkingImage[]; badge?: ImageSourcePropType }) => (
  <View style={[styles.row, styles.apart]}>
    {images.map((image, index) => (
      <View key={index}>
        <Image source={pictureOf(image)} style={loginStatusStyles.profileIcon} />
        {image.loading && <ActivityIndicator color={colors.primaryBlue} style={StyleSheet.absoluteFill} />}
        {badge && <Image source={badge} style={loginStatusStyles.checkIcon} />}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', padding: size[16] },
  apart: { gap: size[12] },
});
