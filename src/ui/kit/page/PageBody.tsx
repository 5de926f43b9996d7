import type { ReactElement, ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { FailedRow } from './Failed';
import type { LoadProps } from './loads';
import { RevealingScroll } from './RevealingScroll';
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
    <RevealingScroll ref={ref} refreshControl={pullFor(load)} onScroll={onScroll}>
      {header}
      {!standIn && load.refreshError && <FailedRow error={load.refreshError} onRetry={load.onRefresh ?? load.onLoad} />}
      {standIn ?? <View style={[styles.fill, contentStyle]}>{children}</View>}
    </RevealingScroll>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
