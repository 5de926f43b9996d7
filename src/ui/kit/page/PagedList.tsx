import { useEffect, useEffectEvent, useMemo, useRef, type ReactElement, type Ref } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View, type FlatListProps, type NativeScrollEvent } from 'react-native';
import { colors, deviceHeight, size } from '@/ui/theme';
import { FailedRow, failedRowHeight } from './Failed';
import type { FurtherPages, LoadFailure, LoadProps } from './loads';
import './promptRows';
import { pullFor, standInFor } from './standIn';

type Own = 'data' | 'keyExtractor' | 'refreshing' | 'refreshControl' | 'onEndReached' | 'ListEmptyComponent' | 'ListHeaderComponent';

export interface PagedListProps<Row> extends Omit<FlatListProps<Row>, Own | 'onRefresh'>, LoadProps, FurtherPages {
  /** All pages one behind the other. A row that comes twice shows once, in its later form. */
  rows: readonly Row[];
  idOf: (row: Row) => string;
  ref?: Ref<FlatList<Row>>;
  /** Scrolls with the rows and stays while they load. */
  header?: ReactElement;
}

const noRows: never[] = [];

/**
 * In windows. Keeps about 2,800 points of rows around the visible ones, whatever the window's height: a hundred rows at
 * most.
 */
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
  const shown = useMemo(() => [...new Map(rows.map((row) => [idOf(row), row])).values()], [rows, idOf]);
  const onEndReached = useMoreAtEnd({ canAsk: hasMore && !isRefreshing && !standIn, isLoadingMore, onMore });
  return (
    <FlatList
      windowSize={windowSize}
      onEndReachedThreshold={1}
      keyboardShouldPersistTaps="handled"
      {...list}
      data={standIn ? noRows : shown}
      keyExtractor={idOf}
      refreshControl={pullFor(load)}
      onEndReached={onEndReached}
      onScroll={(event) => {
        list.onScroll?.(event);
        if (!moreError && isNearEnd(event.nativeEvent)) onEndReached();
      }}
      ListHeaderComponent={
        <>
          {header}
          {!standIn && refreshError && <FailedRow error={refreshError} onRetry={onRefresh ?? onLoad} />}
        </>
      }
      ListEmptyComponent={standIn}
      ListFooterComponent={hasMore && !standIn ? <MoreRow isLoading={isLoadingMore} error={moreError} onRetry={() => onMore?.()} /> : null}
      contentContainerStyle={[styles.content, standIn && !header && [styles.fitting, standIn === empty && styles.short], list.contentContainerStyle]}
    />
  );
}

/**
 * A list that isn't done with its new rows misses its end. Whoever scrolls there so early, as on a slow phone, would have
 * to scroll up and down again for the next page.
 */
const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y <= 2 * layoutMeasurement.height;

/**
 * Asks for the next page at the list's end. A list tells only once that its end is reached: if no page can be asked for
 * at that moment, this asks later.
 */
function useMoreAtEnd({ canAsk, isLoadingMore, onMore }: { canAsk: boolean; isLoadingMore: boolean; onMore?: () => void }) {
  const isOwed = useRef(false);
  /** Until the list is drawn with what came of it. */
  const hasAsked = useRef(false);
  useEffect(() => {
    hasAsked.current = false;
  });
  const ask = () => {
    if (!hasAsked.current) onMore?.();
    hasAsked.current = true;
  };
  const askOwed = useEffectEvent(() => {
    if (canAsk && isOwed.current) ask();
    if (canAsk) isOwed.current = false;
  });
  useEffect(() => askOwed(), [canAsk]);
  return () => {
    if (isLoadingMore) return;
    if (canAsk) ask();
    else isOwed.current = true;
  };
}

/** Always of the same height: if a failure changed it, the list would report its end again. */
const MoreRow = ({ isLoading, error, onRetry }: { isLoading: boolean; error: LoadFailure; onRetry: () => void }) => (
  <View style={styles.more}>
    {isLoading && <ActivityIndicator color={colors.blueBlack} />}
    {error && !isLoading && <FailedRow error={error} onRetry={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  /** Where there is little room, such as below a calendar, the picture shrinks and the words stay whole. */
  fitting: { flexShrink: 1, minHeight: size[160] },
  /** Has no second text and no button, as a failure has. */
  short: { minHeight: size[120] },
  more: { height: failedRowHeight, justifyContent: 'center', overflow: 'hidden' },
});
