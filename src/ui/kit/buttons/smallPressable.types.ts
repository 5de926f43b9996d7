import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';

/** For a control that is smaller than a finger: presses beside it count too, and nothing moves. */
export interface SmallPressableProps extends Omit<PressableProps, 'children' | 'hitSlop'> {
  children: ReactNode;
}
