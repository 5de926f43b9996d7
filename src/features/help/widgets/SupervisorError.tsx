/*
 * Lays a dimmed overlay with a picture and a message over the page. The parent owns the
 * visibility: the cross and the overlay's back action only call onClose, and the dialog stays
 * until visible turns false.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { Overlay } from '@/ui/kit/overlays/Overlay';
import { icons } from '@/ui/pictures';
import { colors, normalize, normalScale, verticalScale } from '@/ui/theme';
import { ApiFailure } from '../pictures/ApiFailure';
import { helpStyles } from './helpStyles';

interface SupervisorErrorProps {
  visible: boolean;
  onClose: () => void;
  /** Says that the supervisor's number is missing unless given. */
  message?: string;
}

/** Why somebody can't be called. */
export function SupervisorError({ visible, onClose, message }: SupervisorErrorProps) {
  const translate = useTranslate();
  // An empty message falls back to the default text as well, since || is used and not ??. The
  // result serves twice, as the label of the overlay and as the alert in the card.
  const text = message || translate('fendra_app.helpAndSupport.contact_manager_error');
  return (
    <Overlay isOpen={visible} onBack={onClose} label={text} dimStyle={styles.dim} contentStyle={styles.frame}>
      <PictureButton
        picture={icons.crossWhite}
        label={translate('fendra_app.helpAndSupport.close')}
        pictureSize={20}
        onPress={onClose}
        style={styles.close}
      />
      <View style={styles.card}>
        <ApiFailure />
        <Text role="alert" style={[helpStyles.itemTitle, helpStyles.centred]}>
          {text}
        </Text>
      </View>
    </Overlay>
  );
}

/**
 * The frame fills the overlay to centre the card. With box-none it takes no touches itself, while
 * the card and the cross still do, so a press beside them reaches what lies behind the frame. The
 * cross is placed absolutely and so doesn't shift the card.
 */
const styles = StyleSheet.create({
  dim: { backgroundColor: colors.navyBlue85 },
  frame: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  close: { position: 'absolute', top: verticalScale(40), right: normalScale(20) },
  card: {
    alignItems: 'center',
    gap: verticalScale(32),
    marginHorizontal: normalScale(24),
    paddingVertical: verticalScale(100),
    paddingHorizontal: normalScale(16),
    borderRadius: normalize(12),
    backgroundColor: colors.white,
  },
});
