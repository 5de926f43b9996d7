import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ErrorHandler } from '@/ui/kit/feedback/ErrorHandler';
import { colors } from '@/ui/theme';

/** While a screen's code is on its way. */
export const ScreenWaiting = () => (
  <View style={styles.page}>
    <ActivityIndicator size="large" color={colors.primaryBlue} />
  </View>
);

export const ScreenFailed = ({ onRetry }: { onRetry(): void }) => <ErrorHandler onRefresh={onRetry} />;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
