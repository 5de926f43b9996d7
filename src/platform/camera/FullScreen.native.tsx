/*
 * Covers the app with a native modal whose content keeps clear of the screen's edges. The tap
 * guard starts when the cover opens and again when it goes, and its `holder` props sit on the
 * outermost view inside the modal.
 */
import { useEffect } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { tapGuard } from '../tapGuard';
import { colours } from './colours';
import type { CoverProps } from './types';

export function FullScreen({ label, onDismiss, children }: CoverProps) {
  useEffect(() => {
    tapGuard.start();
    // Returned without a call: React runs it as the cleanup.
    return tapGuard.start;
  }, []);
  return (
    <Modal visible animationType="fade" statusBarTranslucent navigationBarTranslucent onRequestClose={onDismiss}>
      <SafeAreaProvider {...tapGuard.holder}>
        <SafeAreaView aria-label={label} style={styles.page}>
          {children}
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colours.background } });
