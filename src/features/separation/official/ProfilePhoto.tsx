/*
 * Fills its sheet with a dark layer, centres the picture on it and offers a button to close.
 * Whether it is shown is up to the parent, which also takes the close.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface ProfilePhotoProps {
  /**
   * An image source as Image takes it, not a bare address.
   */
  imageURL: ImageSourcePropType;
  onClose: () => void;
}

/** The own picture in full, on a sheet that covers the page. */
export function ProfilePhoto({ imageURL, onClose }: ProfilePhotoProps) {
  const translate = useTranslate();
  return (
    <View style={styles.page}>
      <PictureButton
        picture={icons.whiteClose}
        label={translate('fendra_app.helpAndSupport.close')}
        onPress={onClose}
        style={styles.close}
      />
      <Image source={imageURL} style={styles.picture} />
    </View>
  );
}

/**
 * The button comes before the picture in the tree, so `zIndex` is what keeps it on top where they
 * overlap. The aspect ratio gives the picture a height equal to its width; a remote image has no
 * size of its own and would not show without one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.modalOverlayColor },
  close: { position: 'absolute', top: size[48], right: size[24], zIndex: 1 },
  picture: { width: '100%', aspectRatio: 1 },
});
