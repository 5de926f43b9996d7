/*
 * Draws a row of tabs that scrolls sideways, one for each figure, and keeps the selected one in
 * sight. Every tab reports its horizontal place when it is laid out, and a change of selection
 * scrolls to the place noted for it. Which tab is selected is the parent's to decide: a press
 * merely hands the metric up.
 */
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import type { Metrics } from '@/store/types';
import { CountBadge } from '@/ui/kit/feedback/CountBadge';
import { colors, font, size } from '@/ui/theme';
import { countOf, type Metric } from './metrics';

interface StatusTabsProps {
  statuses: readonly Metric[];
  /**
   * The `type` of a metric, which is also the key under which the tab's place is noted.
   */
  selected: string;
  /**
   * Until it arrives, the badges show 0.
   */
  metrics?: Metrics;
  onPress: (metric: Metric) => void;
}

/** Every figure of the day with its count. The selected one scrolls into view. */
export function StatusTabs({ statuses, selected, metrics, onPress }: StatusTabsProps) {
  const translate = useTranslate();
  const row = useRef<ScrollView>(null);
  // A ref and not state, because noting a place need not draw the row again.
  const places = useRef<Record<string, number>>({});
  useEffect(() => {
    // The place is read when the timer fires, so tabs measured in the meantime count. Taking off
    // the row's side padding leaves that much space before the tab; the first tab starts right at
    // the padding and so scrolls to 0.
    const scrolling = setTimeout(() => row.current?.scrollTo({ x: (places.current[selected] ?? 0) - size[16] }), 300);
    // A second choice within 300 ms, or leaving the page, cancels the scroll still pending.
    return () => clearTimeout(scrolling);
  }, [selected]);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {statuses.map((metric) => {
        const isSelected = metric.type === selected;
        return (
          <Pressable
            key={metric.type}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onPress(metric)}
            onLayout={({ nativeEvent }) => {
              places.current[metric.type] = nativeEvent.layout.x;
            }}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <Text style={[styles.label, isSelected && styles.selectedText]}>{translate(metric.tab)}</Text>
            <CountBadge count={countOf(metrics, metric)} style={isSelected ? styles.selectedCount : styles.count} />
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * A horizontal ScrollView grows by default; `flexGrow: 0` keeps the row from taking height away
 * from the list under it.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { gap: size[8], paddingHorizontal: size[16], paddingVertical: size[8] },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    minHeight: 44,
    paddingHorizontal: size[14],
    borderRadius: size[20],
  },
  selected: { backgroundColor: colors.navyBlue },
  label: { color: colors.navyBlue, ...font.interReg, fontSize: size[14] },
  selectedText: { color: colors.white, ...font.interBold },
  count: { backgroundColor: colors.lightgreyThree, color: colors.navyBlue, ...font.interMed },
  selectedCount: { backgroundColor: colors.transparent, ...font.interBold },
});
