import { Pressable } from 'react-native';
import type { SmallPressableProps } from './smallPressable.types';

export const SmallPressable = (props: SmallPressableProps) => (
  // eslint-disable-next-line no-restricted-syntax -- the browser's twin does it another way
  <Pressable hitSlop={14} {...props} />
);
