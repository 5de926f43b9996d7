import type { DimensionValue } from 'react-native';

/** The `flexBasis` of a text that goes below what it stands beside, rather than break a word. */
export const wordWidth = 'min-content' as DimensionValue;
