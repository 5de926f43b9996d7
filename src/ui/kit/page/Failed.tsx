import { useContext, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { DeviceContext } from '@/session';
import { colors, size } from '@/ui/theme';
import { ErrorHandler } from '../feedback/ErrorHandler';
import { explainFailure, isKnownCause } from '../feedback/explainFailure';
import { RetryText } from '../feedback/RetryText';
import type { LoadFailure } from './loads';
import { texts } from './texts';

interface FailedProps {
  error: LoadFailure;
  onRetry: () => void;
}

/** Asks again when the network comes back, if it was missing. */
function useRetryWhenConnected(onRetry: () => void) {
  const { isConnected } = useContext(DeviceContext);
  const wasConnected = useRef(isConnected);
  const onConnection = useEffectEvent(() => {
    if (isConnected && !wasConnected.current) onRetry();
    wasConnected.current = isConnected;
  });
  // Before anything is painted: the failure may be told as another one now.
  useLayoutEffect(() => onConnection(), [isConnected]);
}

/** Fills the page when nothing could be loaded. */
export function FailedPage({ error, onRetry }: FailedProps) {
  useRetryWhenConnected(onRetry);
  const said = typeof error === 'object' ? error.said : undefined;
  return <ErrorHandler error={said ?? String(error)} message={said} onRefresh={onRetry} />;
}

/** How high the row is, unless its words need more. */
export const failedRowHeight = size[56];

/** Stands beside what is there when a part couldn't be loaded. */
export function FailedRow({ error, onRetry }: FailedProps) {
  const translate = useTranslate();
  useRetryWhenConnected(onRetry);
  return (
    <View style={styles.row}>
      <Text role="alert" style={[texts.detail, styles.text]}>
        {explainFailure(isKnownCause(error) && error, translate).title}
      </Text>
      <View style={styles.retry}>
        <RetryText text={translate('fendra_app.issue_internet.try_again')} onPress={onRetry} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: failedRowHeight,
    paddingLeft: size[16],
    backgroundColor: colors.orangeTen,
  },
  text: { flex: 1, minWidth: 0 },
  retry: { maxWidth: '55%' },
});
