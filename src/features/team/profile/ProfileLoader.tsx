/*
 * Draws a placeholder shaped like the member card: a round face, a name beside the dial button,
 * and three lines of text.
 */
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/ui/kit/loaders/Loading';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { size } from '@/ui/theme';

export function ProfileLoader() {
  return (
    <Loading style={styles.card}>
      <ShimmerLoader loaderStyle={styles.face} />
      <View style={styles.row}>
        <ShimmerLoader loaderStyle={styles.name} />
        <ShimmerLoader loaderStyle={styles.dial} />
      </View>
      {[1, 2, 3].map((line) => (
        <ShimmerLoader key={line} loaderStyle={styles.line} />
      ))}
    </Loading>
  );
}

/**
 * The face has the size and radius of the one in the member card; keep them equal, or the picture
 * would jump when the card appears.
 */
const styles = StyleSheet.create({
  card: { gap: size[8] },
  face: { width: size[80], height: size[80], borderRadius: size[40] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { width: '60%', height: size[28] },
  dial: { width: size[32], height: size[32] },
  line: { width: '40%', height: size[16] },
});
