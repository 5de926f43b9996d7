import { PixelRatio, type DimensionValue } from 'react-native';

/** A phone has no such width. It goes by the letter size instead. */
export const wordWidth: DimensionValue = PixelRatio.getFontScale() > 1.1 ? '100%' : 0;
