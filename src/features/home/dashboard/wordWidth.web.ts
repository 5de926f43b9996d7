import type { DimensionValue } from 'react-native';

/** As a text's `flexBasis`: the text goes below its neighbour before a word has to break. */
export const wordWidth = 'min-content' as DimensionValue;
