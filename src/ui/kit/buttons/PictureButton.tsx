import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import { size, type SizeStep } from '@/ui/theme';
import { SmallPressable } from './SmallPressable';
import type { SmallPressableProps } from './smallPressable.types';

interface PictureButtonProps extends Omit<SmallPressableProps, 'children' | 'accessibilityLabel'> {
  picture: ImageSourcePropType;
  /** What a screen reader calls it. */
  label?: string;
  /** It is as high as wide. */
  pictureSize?: SizeStep;
  pictureStyle?: StyleProp<ImageStyle>;
}

/** A small picture to press, such as a cross or an arrow. */
export const PictureButton = ({ picture, label, pictureSize = 24, pictureStyle, ...press }: PictureButtonProps) => (
  <SmallPressable accessibilityRole="button" accessibilityLabel={label} {...press}>
    <Image
      source={picture}
      style={[{ width: size[pictureSize], height: size[pictureSize] }, pictureStyle]}
      resizeMode="contain"
    />
  </SmallPressable>
);
