/*
 * Lays out a block of words and its children in one row, and lets the children wrap below when
 * useIsNarrow says so.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useIsNarrow } from '@/ui/kit/page/useIsNarrow';
import { colors, size } from '@/ui/theme';

interface WordsRowProps {
  words: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * These sit directly in the row, so several children become separate items with the row's gap
   * between them.
   */
  children: ReactNode;
}

/** Words with something to see or press beside them, or below them for large letters. */
export function WordsRow({ words, style, children }: WordsRowProps) {
  const isNarrow = useIsNarrow();
  return (
    <View style={[styles.row, isNarrow && styles.wrapped, style]}>
      <View style={[styles.words, isNarrow && styles.wide]}>{words}</View>
      {children}
    </View>
  );
}

/**
 * When wrapped, the basis of 100% makes the words fill the first line, which pushes the children
 * onto the next.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12], padding: size[16], backgroundColor: colors.white },
  wrapped: { flexWrap: 'wrap' },
  words: { flex: 1, gap: size[4] },
  wide: { flexBasis: '100%' },
});
