import { Image, StyleSheet, Text, View, type ImageSourcePropType, type StyleProp, type TextProps, type ViewStyle } from 'react-native';
import { size, type SizeStep } from '@/ui/theme';
import { texts } from './texts';

interface PictureLineProps extends Omit<TextProps, 'style' | 'children'> {
  picture: ImageSourcePropType;
  /** It is as high as wide. */
  pictureSize?: SizeStep;
  /** Of all its lines; their own unless said. */
  pictureColor?: string;
  text?: string;
  textStyle?: TextProps['style'];
  style?: StyleProp<ViewStyle>;
}

/** A text behind a small picture. */
export const PictureLine = ({ picture, pictureSize = 20, pictureColor, text, textStyle, style, ...more }: PictureLineProps) => (
  <View style={[styles.row, style]}>
    <Image source={picture} tintColor={pictureColor} style={{ width: size[pictureSize], height: size[pictureSize] }} resizeMode="contain" />
    <Text {...more} style={[texts.body, styles.text, textStyle]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  text: { flexShrink: 1, minWidth: 0 }, // else a long word would push the rest out of the row in a browser
});
