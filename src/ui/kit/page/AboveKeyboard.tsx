import { useContext, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** Keeps what lies below a page's header above the keyboard. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const insets = useContext(SafeAreaInsetsContext);
  return (
    // Screens begin below the status bar, but the keyboard's place is measured from the window's upper edge.
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={insets?.top} style={styles.page}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
