import { useLayoutEffect, useMemo, useRef, type ReactElement, type Ref } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View, type FlatListProps } from 'react-native';
import { colors, deviceHeight, size } from '@/ui/theme';
import { FailedRow, failedRowHeight } from './Failed';
import type { FurtherPages, LoadFailure, LoadProps } from './loads';
import './promptRows';
import { pullFor, standInFor } from './standIn';

type Own =
  | 'data'
  | 'keyExtractor'
  | 'refreshing'
  | 'refreshControl'
  | 'onEndReached'
  | 'onLayout'
  | 'onContentSizeChange'
  | 'ListEmptyComponent'
  | 'ListHeaderComponent';

export interface PagedListProps<Row> extends Omit<FlatListProps<Row>, Own | 'onRefresh'>, LoadProps, FurtherPages {
  /** All pages one behind the other. A row that comes twice shows once, in its later form. */
  rows: readonly Row[];
  idOf: (row: Row) => string;
  /** The next page is asked for once so many windows of rows are left below. */
  onEndReachedThreshold?: number;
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
  onEndReachedThreshold = 1,
  ...list
}: PagedListProps<Row>) {
  const load = { isLoading, error, isRefreshing, refreshError, onLoad, onRefresh, placeholder, empty };
  const standIn = standInFor(load, rows.length === 0);
  const shown = useMemo(() => [...new Map(rows.map((row) => [idOf(row), row])).values()], [rows, idOf]);
  const hasMoreBelow = hasMore && !standIn;
  const see = useMoreNearEnd({ canAsk: hasMoreBelow && !isRefreshing, isLoadingMore, threshold: onEndReachedThreshold, onMore });
  return (
    <FlatList
      windowSize={windowSize}
      keyboardShouldPersistTaps="handled"
      {...list}
      data={standIn ? noRows : shown}
      keyExtractor={idOf}
      refreshControl={pullFor(load)}
      onLayout={({ nativeEvent }) => see({ window: nativeEvent.layout.height })}
      onContentSizeChange={(_, height) => see({ content: height })}
      onScroll={(event) => {
        list.onScroll?.(event);
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        see({ offset: contentOffset.y, content: contentSize.height, window: layoutMeasurement.height });
      }}
      ListHeaderComponent={
        <>
          {header}
          {!standIn && refreshError && <FailedRow error={refreshError} onRetry={onRefresh ?? onLoad} />}
        </>
      }
      ListEmptyComponent={standIn}
      ListFooterComponent={
        hasMoreBelow ? (
          <MoreRow
            key={String(isRefreshing)} // laid out anew, also when new rows are as high as the old ones
            isLoading={isLoadingMore}
            error={moreError}
            onRetry={() => onMore?.()}
            onLayout={() => see({})}
          />
        ) : null
      }
      contentContainerStyle={[styles.content, standIn && !header && [styles.fitting, standIn === empty && styles.short], list.contentContainerStyle]}
    />
  );
}

interface EndWatch extends Pick<FurtherPages, 'onMore'> {
  /** Whether the rows are all there and have more behind them. */
  canAsk: boolean;
  isLoadingMore: boolean;
  threshold: number;
}

/**
 * Asks for the next page near the list's end: once for each height, and again when somebody comes back there. The list's
 * own `onEndReached` speaks up while there are no rows yet, and is silent when the end is reached before all are drawn.
 */
function useMoreNearEnd({ canAsk, isLoadingMore, threshold, onMore }: EndWatch) {
  const seen = useRef({ offset: 0, content: 0, window: 0, askedAt: 0 });
  useLayoutEffect(() => {
    seen.current.askedAt = 0;
  }, [canAsk]);
  return (change: Partial<typeof seen.current>) => {
    const now = Object.assign(seen.current, change);
    if (!now.window || !now.content) return; // lies behind another tab
    if (now.content - now.offset > (1 + threshold) * now.window) now.askedAt = 0;
    else if (canAsk && !isLoadingMore && now.askedAt !== now.content) {
      now.askedAt = now.content;
      onMore?.();
    }
  };
}

interface MoreRowProps {
  isLoading: boolean;
  error: LoadFailure;
  onRetry: () => void;
  onLayout: () => void;
}

/** Always of the same height: a failure that changed it would ask for the page again. */
const MoreRow = ({ isLoading, error, onRetry, onLayout }: MoreRowProps) => (
  <View style={styles.more} onLayout={onLayout}>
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
