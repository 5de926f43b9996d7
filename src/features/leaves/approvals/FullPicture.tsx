/*
 * Shows an applicant's face enlarged in an overlay, with a cross above it. Whether it is open is
 * up to the parent: the cross and the way back both just call `onClose`, and the picture stays
 * until `isOpen` changes.
 */
import { Image, StyleSheet } from 'react-native';
import { Face, type Applicant } from '@/features/approvals';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { Overlay } from '@/ui/kit/overlays/Overlay';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

interface FullPictureProps {
  /**
   * May be missing; the overlay then has no label, and `Face` gets undefined.
   */
  applicant?: Applicant;
  isOpen: boolean;
  onClose: () => void;
}

export function FullPicture({ applicant, isOpen, onClose }: FullPictureProps) {
  const translate = useTranslate();
  return (
    <Overlay isOpen={isOpen} onBack={onClose} label={applicant?.nameInLowerCase} dimStyle={styles.dim} contentStyle={styles.frame}>
      <SmallPressable accessibilityRole="button" accessibilityLabel={translate('fendra_app.helpAndSupport.close')} onPress={onClose} style={styles.close}>
        <Image source={icons.whiteClose} style={styles.cross} />
      </SmallPressable>
      <Face applicant={applicant} style={styles.picture} />
    </Overlay>
  );
}

/**
 * The cross sits at the end of the frame's width, above the picture.
 */
const styles = StyleSheet.create({
  dim: { alignItems: 'center', justifyContent: 'center' },
  frame: { gap: size[12] },
  close: { alignSelf: 'flex-end' },
  cross: { width: size[24], height: size[24] },
  picture: { width: size[320], height: size[320], borderRadius: size[12] },
});
