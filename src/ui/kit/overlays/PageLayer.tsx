import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { colors, columnWidth, deviceWidth } from '@/ui/theme';
import { Layer } from './Layer';
import type { LayerProps } from './layer.types';
import { useKeyboardHeight } from './useKeyboardHeight';

/** A whole page over the one below. It keeps clear of the system's own bars and of the keyboard. */
export function PageLayer({ children, ...layer }: LayerProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const clear = { paddingTop: insets?.top ?? 0, paddingBottom: (insets?.bottom ?? 0) + useKeyboardHeight() };
  return (
    <Layer {...layer}>
      <View style={[styles.page, clear]}>{children}</View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: Math.max(columnWidth, deviceWidth), backgroundColor: colors.white },
});
