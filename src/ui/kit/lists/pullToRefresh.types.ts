import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** False switches it off, so that what lies in the list gets the pull. */
  enabled?: boolean;
  /** The list itself sets these two. */
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
}
