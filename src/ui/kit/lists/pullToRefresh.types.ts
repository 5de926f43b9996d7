import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** False leaves each pull to what lies in the list. */
  enabled?: boolean;
  /** The list itself sets these two. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
}
