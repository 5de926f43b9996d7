/*
 * Holds the place of the list while its first requests load, with shimmer blocks for headings and
 * cards.
 */
import { StyleSheet } from 'react-native';
import { Loading } from '@/ui/kit/loaders/Loading';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { size } from '@/ui/theme';

/** Two days with their cards. */
export function ListLoader() {
  // The blocks are fixed and don't move, so their index will do as key.
  return (
    <Loading style={styles.frame}>
      {(['day', 'card', 'card', 'day', 'card'] as const).map((block, index) => (
        <ShimmerLoader key={index} loaderStyle={styles[block]} />
      ))}
    </Loading>
  );
}

const styles = StyleSheet.create({
  frame: { gap: size[16], padding: size[16] },
  day: { width: '30%', height: size[20] },
  card: { height: size[130], borderRadius: size[12] },
});
