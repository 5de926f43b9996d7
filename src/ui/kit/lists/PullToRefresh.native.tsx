import { RefreshControl } from 'react-native';
import { colors } from '@/ui/theme';
import type { PullToRefreshProps } from './pullToRefresh.types';

/** For the `refreshControl` of any list or scroll view; it works in a browser too. */
export const PullToRefresh = (props: PullToRefreshProps) => (
  <RefreshControl
    colors={[colors.purpleBlue]}
    tintColor={colors.purpleBlue}
    progressBackgroundColor={colors.white}
    {...props}
  />
);
