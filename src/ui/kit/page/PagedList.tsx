import type { ReactElement } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View, type FlatListProps } from 'react-native';
import { colors, deviceHeight, size } from '@/ui/theme';
import { FailedRow } from './Failed';
import type { FurtherPages, LoadProps } from './loads';
import { pullFor, standInFor } from './standIn';

type Own = 'data' | 'keyExtractor' | 'refreshing' | 'refreshControl' | 'onEndReached' | 'ListEmptyComponent' | 'ListHeaderComponent';

interface PagedListProps<Row> extends Omit<FlatListProps<Row>, Own | 'onRefresh'>, LoadProps, FurtherPages {
  /** Further pages are simply added at the end: a row that comes again takes the place of the earlier one. */
  rows: readonly Row[];
  idOf: (row: Row) => string;
  /** Scrolls with the rows and stays while they load. */
  header?: ReactElement;
}

/** However tall the window, about as many rows are kept above and below it: a hundred in all at most. */
const windowSize = 1 + 2800 / deviceHeight;

/** A list that is loaded page by page. It takes every other property of a `FlatList` too. */
export function PagedList<Row>({
  rows,
  idOf,
  header,
  hasMore = false,
  onMore,
  isLoadingMore = false,
  moreError = false,
  isLoading,
  error,
  isRefreshing,
  refreshError,
  onLoad,
  onRefresh,
  placeholder,
  empty,
  ...list
}: PagedListProps<Row>) {
  const load = { isLoading, error, isRefreshing, refreshError, onLoad, onRefresh, placeholder, empty };
  const standIn = standInFor(load, rows.length === 0);
  const isAsking = isLoadingMore || isRefreshing;
  return (
    <FlatList
      windowSize={windowSize}
      keyboardShouldPersistTaps="handled"
      {...list}
      data={standIn ? [] : [...new Map(rows.map((row) => [idOf(row), row])).values()]}
      keyExtractor={idOf}
      refreshControl={pullFor(load)}
      onEndReached={() => hasMore && !isAsking && !standIn && onMore?.()}
      ListHeaderComponent={
        <>
          {header}
          {!standIn && refreshError && <FailedRow error={refreshError} onRetry={onRefresh ?? onLoad} />}
        </>
      }
      ListEmptyComponent={standIn}
      ListFooterComponent={hasMore && !standIn ? <MoreRow error={!isLoadingMore && moreError} onRetry={() => onMore?.()} /> : null}
      contentContainerStyle={[styles.content, list.contentContainerStyle]}
    />
  );
}

/** Always as high, so that the end of the list isn't reached anew when a page fails. */
const MoreRow = ({ error, onRetry }: { error: string | boolean; onRetry: () => void }) =>
  error ? (
    <FailedRow error={error} onRetry={onRetry} />
  ) : (
    <View style={styles.more}>
      <ActivityIndicator color={colors.blueBlack} />
    </View>
  );

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  more: { height: size[56], alignItems: 'center', justifyContent: 'center' },
});
