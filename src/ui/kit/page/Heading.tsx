/*
 * Draws a section's title as a picture line of fixed size and colour; the header role is passed
 * through to the text, where screen readers look for headings.
 */
import type { ImageSourcePropType } from 'react-native';
import { colors } from '@/ui/theme';
import { PictureLine } from './PictureLine';
import { texts } from './texts';

interface HeadingProps {
  picture: ImageSourcePropType;
  title: string;
}

/** Names a part of a page. */
export const Heading = ({ picture, title }: HeadingProps) => (
  <PictureLine
    accessibilityRole="header"
    picture={picture}
    pictureSize={24}
    pictureColor={colors.primaryBlue}
    text={title}
    textStyle={texts.heading}
  />
);
