import { ActivityIndicator, StyleSheet } from 'react-native';
import { Loading } from '@/ui/kit/loaders/Loading';
import { colors, size } from '@/ui/theme';

/** Keeps from the page alone: the way back stays open. */
export const PageLoader = () => (
  <Loading style={styles.cover}>
    <ActivityIndicator size="large" color={colors.primaryBlue} style={styles.box} />
  </Loading>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black50 },
  box: { padding: size[24], borderRadius: size[10], backgroundColor: colors.white },
});
