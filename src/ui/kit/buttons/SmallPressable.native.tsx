import { Pressable } from 'react-native';
import { globalStyles } from '@/ui/theme';
import type { SmallPressableProps } from './smallPressable.types';

export const SmallPressable = (props: SmallPressableProps) => (
  // eslint-disable-next-line no-restricted-syntax -- the browser's twin does it another way
  <Pressable hitSlop={globalStyles.hitslop} {...props} />
);
