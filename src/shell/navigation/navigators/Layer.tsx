import { useTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One screen of a stack or tab. A hidden one keeps its state. */
export function Layer({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View
      aria-hidden={!isShown}
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.background }, !isShown && styles.hidden]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
