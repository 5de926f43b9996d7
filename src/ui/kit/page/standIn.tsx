import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors, size } from '@/ui/theme';
import { PullToRefresh } from '../lists/PullToRefresh';
import { Loading } from '../loaders/Loading';
import { FailedPage } from './Failed';
import type { LoadProps } from './loads';

/** What shows in place of a page's content; undefined when the content itself may show. */
export function standInFor(load: LoadProps, isEmpty: boolean) {
  const failure = load.error || (isEmpty && load.refreshError);
  if (load.isLoading) return load.placeholder ?? <Spinner />;
  if (failure) return <FailedPage error={failure} onRetry={load.onLoad} />;
  return isEmpty ? load.empty : undefined;
}

/** Pulling down a page whose first load has failed starts that load again. */
export function pullFor({ isLoading, error, isRefreshing = false, onLoad, onRefresh }: LoadProps) {
  if (!onRefresh) return undefined;
  const refresh = () => {
    if (!isLoading) (error ? onLoad : onRefresh)();
  };
  return <PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />;
}

function Spinner() {
  return (
    <Loading style={styles.place}>
      <ActivityIndicator size="large" color={colors.blueBlack} />
    </Loading>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: size[200] },
});
