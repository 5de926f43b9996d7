import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';

/** For a control that is smaller than a finger: presses just beside it count too. The layout stays as it is. */
export interface SmallPressableProps extends Omit<PressableProps, 'children' | 'hitSlop'> {
  children: ReactNode;
}
