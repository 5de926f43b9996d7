import { Modal, View } from 'react-native';
import type { LayerProps } from './layer.types';

/** Covers the whole window for as long as it's drawn; nothing below can be reached. */
export function Layer({ children, onBack, label }: LayerProps) {
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={() => onBack?.()}>
      <View accessibilityLabel={label} accessibilityViewIsModal style={{ flex: 1 }}>
        {children}
      </View>
    </Modal>
  );
}
