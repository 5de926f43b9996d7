import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** The list itself sets these two. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
}
