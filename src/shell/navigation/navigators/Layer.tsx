import { useTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One screen among those that lie on top of each other. A hidden one stays as it was left. */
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
