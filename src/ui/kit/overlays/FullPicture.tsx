/*
 * Lays a picture over the dimmed screen with a close button above its right end. The button and
 * the back key both call `onClose`, and the owner then has to set `isOpen` to false.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { PictureButton } from '../buttons/PictureButton';
import { Overlay } from './Overlay';

interface FullPictureProps {
  isOpen: boolean;
  /**
   * A tap beside the picture doesn't run this, as no outer press is handed on.
   */
  onClose: () => void;
  label?: string;
  children: ReactNode;
}

/** A picture over the dimmed screen. */
export function FullPicture({ isOpen, onClose, label, children }: FullPictureProps) {
  const translate = useTranslate();
  return (
    <Overlay isOpen={isOpen} onBack={onClose} label={label} dimStyle={styles.dim} contentStyle={styles.frame}>
      <PictureButton
        picture={icons.whiteClose}
        label={translate('fendra_app.helpAndSupport.close')}
        onPress={onClose}
        style={styles.close}
      />
      {children}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  dim: { alignItems: 'center', justifyContent: 'center' },
  frame: { gap: size[12] },
  close: { alignSelf: 'flex-end' },
});
