import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FailedRow } from './Failed';
import type { LoadProps } from './loads';
import { pullFor, standInFor } from './standIn';

interface PageBodyProps extends LoadProps {
  /** The service has answered that there is nothing. */
  isEmpty?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The scrolling body of a page that shows one record. */
export function PageBody({ isEmpty = false, contentStyle, children, ...load }: PageBodyProps) {
  const standIn = standInFor(load, isEmpty);
  return (
    <ScrollView refreshControl={pullFor(load)} contentContainerStyle={[styles.content, !standIn && contentStyle]}>
      {!standIn && load.refreshError && <FailedRow error={load.refreshError} onRetry={load.onRefresh ?? load.onLoad} />}
      {standIn ?? children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
