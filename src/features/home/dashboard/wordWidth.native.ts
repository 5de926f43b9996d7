import { PixelRatio, type DimensionValue } from 'react-native';

/** A phone can't lay out by the longest word, but it knows when letters are large. */
export const wordWidth: DimensionValue = PixelRatio.getFontScale() > 1.1 ? '100%' : 0;
