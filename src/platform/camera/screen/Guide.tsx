import { StyleSheet, View } from 'react-native';
import type { Area, Size } from '../geometry';
import { colours } from '../colours';

/** A place in a picture, for whatever size the picture is shown in. */
export const placeIn = ({ width, height }: Size, area: Area) =>
  ({
    position: 'absolute',
    left: `${(area.x / width) * 100}%`,
    top: `${(area.y / height) * 100}%`,
    width: `${(area.width / width) * 100}%`,
    height: `${(area.height / height) * 100}%`,
  }) as const;

interface GuideProps {
  area: Area;
  picture: Size;
  isFilled: boolean;
}

/** The square for one's own face; the rest of the preview is darkened. */
export const Guide = ({ area, picture, isFilled }: GuideProps) => (
  <View style={[styles.guide, placeIn(picture, area), isFilled && styles.filled]} />
);

const styles = StyleSheet.create({
  guide: {
    borderWidth: 4,
    borderColor: colours.text,
    borderRadius: 36,
    boxShadow: `0 0 0 2000px ${colours.veil}`,
  },
  filled: { borderColor: colours.good },
});
