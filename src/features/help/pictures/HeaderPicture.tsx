import { normalScale, verticalScale } from '@/ui/theme';
import { HelpPicture } from './HelpPicture';
import type { DrawingName } from './shapes';

interface HeaderPictureProps {
  name: DrawingName;
  size?: number;
  right?: number;
  below?: number;
}

/** A picture at the end of a header. It reaches below the band, whose edge cuts off the disc but not the drawing. */
export const HeaderPicture = ({ name, size = 80, right = 24, below = 20 }: HeaderPictureProps) => (
  <HelpPicture
    name={name}
    size={size}
    reach={0.44}
    style={{
      alignSelf: 'flex-end',
      marginRight: normalScale(right),
      marginBottom: verticalScale(-below),
      paddingBottom: verticalScale(below),
    }}
  />
);
