import { ActivityIndicator, StyleSheet } from 'react-native';
import { Loading } from '@/ui/kit/loaders/Loading';
import { colors, size } from '@/ui/theme';

/** Covers only the page, so that the back arrow can be pressed. */
export const PageLoader = () => (
  <Loading style={styles.cover}>
    <ActivityIndicator size="large" color={colors.primaryBlue} style={styles.box} />
  </Loading>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black50 },
  box: { padding: size[24], borderRadius: size[10], backgroundColor: colors.white },
});
