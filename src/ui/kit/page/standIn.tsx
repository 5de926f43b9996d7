import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, size } from '@/ui/theme';
import { PullToRefresh } from '../lists/PullToRefresh';
import { FailedPage } from './Failed';
import type { LoadProps } from './loads';

/** What shows in place of a page's content; undefined when the content itself may show. */
export function standInFor(load: LoadProps, isEmpty: boolean) {
  const failure = load.error || (isEmpty && load.refreshError);
  if (load.isLoading) return load.placeholder ?? <Spinner />;
  if (failure) return <FailedPage error={failure} onRetry={load.onLoad} />;
  return isEmpty ? load.empty : undefined;
}

/** Pulling down a page that has failed asks for all of it again. */
export function pullFor({ isLoading, error, isRefreshing = false, onLoad, onRefresh }: LoadProps) {
  if (!onRefresh) return undefined;
  const refresh = () => {
    if (!isLoading) (error ? onLoad : onRefresh)();
  };
  return <PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />;
}

function Spinner() {
  const translate = useTranslate();
  return (
    <View role="progressbar" accessibilityLabel={translate('fendra_app.tavrel_and_shifts.loading')} style={styles.place}>
      <ActivityIndicator size="large" color={colors.blueBlack} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: size[200] },
});
