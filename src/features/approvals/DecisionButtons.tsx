/*
 * Draws the two round picture buttons that reject or approve a request. It keeps no state and
 * decides nothing itself: a press goes straight to the callbacks of its owner.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

/**
 * Kept apart from the looks, so that other components can take the same pair of callbacks and hand
 * it on.
 */
export interface Decide {
  onReject: () => void;
  onApprove: () => void;
}

interface DecisionButtonsProps extends Decide {
  isLarge?: boolean;
  /**
   * Replaces the black tick, which is used when this is left out.
   */
  approvePicture?: ImageSourcePropType;
  /** For whoever may only reject. */
  cannotApprove?: boolean;
}

export function DecisionButtons(props: DecisionButtonsProps) {
  const { onReject, onApprove, isLarge, approvePicture = icons.tickRoundBlack, cannotApprove } = props;
  const translate = useTranslate();
  // Both buttons share this size, 60 when large and 40 otherwise; the large row is also centred,
  // with a wider gap.
  const pictureSize = isLarge ? 60 : 40;
  return (
    <View style={[styles.row, isLarge && styles.centred]}>
      <PictureButton
        picture={icons.greyRoundCross}
        label={translate('fendra_app.team_page.leave_approval.reject_request')}
        onPress={onReject}
        pictureSize={pictureSize}
      />
      <PictureButton
        picture={approvePicture}
        label={translate('fendra_app.team_page.leave_approval.approved')}
        disabled={cannotApprove}
        onPress={onApprove}
        pictureSize={pictureSize}
        pictureStyle={cannotApprove && styles.off}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[16] },
  centred: { justifyContent: 'center', gap: size[40] },
  off: { opacity: 0.35 },
});
