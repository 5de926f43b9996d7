import { useContext } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { DeviceContext } from '@/session';
import { colors } from '@/ui/theme';
import { networkError } from '../feedback/explainFailure';
import { FailedPage } from './Failed';

/** While a screen's code is on its way. */
export const ScreenWaiting = () => (
  <View style={styles.page}>
    <ActivityIndicator size="large" color={colors.primaryBlue} />
  </View>
);

export function ScreenFailed({ onRetry }: { onRetry(): void }) {
  // Without a connection the page names the network as the cause, and `FailedPage` retries by
  // itself once it returns. With one, the error is plain `true`, which names no cause.
  const { isConnected } = useContext(DeviceContext);
  return <FailedPage error={isConnected || networkError} onRetry={onRetry} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
