import { useWindowDimensions } from 'react-native';

/** Whether the letters are too large, as the person has set them, for columns beside each other. */
export function useIsNarrow() {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < 320;
}
