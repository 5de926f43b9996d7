import { useContext, type ReactNode } from 'react';
import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** What lies below a page's header, as high as the keyboard leaves it room. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const insets = useContext(SafeAreaInsetsContext);
  /** Where screens begin in the window, by whose upper edge the keyboard's place is told. */
  const top = (insets?.top ?? 0) + (StatusBar.currentHeight ?? 0);
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.page}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
