import type { ReactElement, ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { FailedRow } from './Failed';
import type { LoadProps } from './loads';
import { pullFor, standInFor } from './standIn';

interface PageBodyProps extends LoadProps {
  ref?: Ref<ScrollView>;
  /** Scrolls with the content and stays while it loads. */
  header?: ReactElement;
  /** The service has answered that there is nothing. */
  isEmpty?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  onScroll?: ScrollViewProps['onScroll'];
  children?: ReactNode;
}

/** The scrolling body of a page that shows one record. */
export function PageBody({ ref, header, isEmpty = false, contentStyle, onScroll, children, ...load }: PageBodyProps) {
  const standIn = standInFor(load, isEmpty);
  return (
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      refreshControl={pullFor(load)}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={styles.fill}
    >
      {header}
      {!standIn && load.refreshError && <FailedRow error={load.refreshError} onRetry={load.onRefresh ?? load.onLoad} />}
      {standIn ?? <View style={[styles.fill, contentStyle]}>{children}</View>}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
