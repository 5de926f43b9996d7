import { normalScale, verticalScale } from '@/ui/theme';
import { HelpPicture } from './HelpPicture';
import type { DrawingName } from './shapes';

interface HeaderPictureProps {
  name: DrawingName;
  size?: number;
  right?: number;
  below?: number;
}

/** Stands at the end of a header, partly below the band's edge, which cuts off the disc but not what is drawn on it. */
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
