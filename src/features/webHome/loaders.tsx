/*
 * Draws the grey shapes that stand in for a page while it loads.
 */
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/ui/kit/loaders/Loading';
import { colors, normalScale } from '@/ui/theme';

/**
 * Heights repeat within a list, so they can't serve as keys; the index can, as the lists are
 * fixed.
 */
const Bars = ({ heights }: { heights: readonly number[] }) => (
  <View style={styles.bars}>
    {heights.map((height, index) => (
      <View key={index} style={[styles.shape, { height }]} />
    ))}
  </View>
);

/** Shows while the home page or the web profile loads. */
export const HomeWebViewLoader = () => (
  <Loading style={styles.page}>
    <Bars heights={[42, 42, 72]} />
    <View style={[styles.shape, styles.block]} />
    <Bars heights={[42, 72, 42, 72]} />
  </Loading>
);

/**
 * The bars and their gaps add up to 730 points, and `overflow: 'hidden'` on the page cuts off what
 * a short screen can't hold.
 */
export const FeedWebViewLoader = () => (
  <Loading style={styles.page}>
    <Bars heights={[150, 250, 150, 150]} />
  </Loading>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  bars: { gap: 10, margin: normalScale(24) },
  shape: { borderRadius: 8, backgroundColor: '#f0f0f0' },
  block: { height: 288, margin: 24, marginTop: -10 },
});
