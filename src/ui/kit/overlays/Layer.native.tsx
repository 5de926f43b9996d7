import { useEffect } from 'react';
import { Modal, View } from 'react-native';
import { tapGuard } from '@/platform/tapGuard';
import type { LayerProps } from './layer.types';

/** Covers the whole window for as long as it's drawn; nothing below can be reached. */
export function Layer({ children, onBack, label }: LayerProps) {
  useEffect(() => {
    tapGuard.start();
    return tapGuard.start;
  }, []);
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={() => onBack?.()}>
      <View {...tapGuard.holder} accessibilityLabel={label} accessibilityViewIsModal style={{ flex: 1 }}>
        {children}
      </View>
    </Modal>
  );
}
