import { Modal, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { colours } from './colours';
import type { CoverProps } from './types';

export const FullScreen = ({ label, onDismiss, children }: CoverProps) => (
  <Modal visible animationType="fade" statusBarTranslucent navigationBarTranslucent onRequestClose={onDismiss}>
    <SafeAreaProvider>
      <SafeAreaView aria-label={label} style={styles.page}>
        {children}
      </SafeAreaView>
    </SafeAreaProvider>
  </Modal>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colours.background } });
