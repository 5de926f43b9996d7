import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

export interface Decide {
  onReject: () => void;
  onApprove: () => void;
}

interface DecisionButtonsProps extends Decide {
  isLarge?: boolean;
  approvePicture?: ImageSourcePropType;
  /** For whoever may only reject. */
  cannotApprove?: boolean;
}

export function DecisionButtons(props: DecisionButtonsProps) {
  const { onReject, onApprove, isLarge, approvePicture = icons.tickRoundBlack, cannotApprove } = props;
  const translate = useTranslate();
  const picture = isLarge ? styles.large : styles.small;
  return (
    <View style={[styles.row, isLarge && styles.centred]}>
      <SmallPressable
        accessibilityRole="button"
        accessibilityLabel={translate('fendra_app.team_page.leave_approval.reject_request')}
        onPress={onReject}
      >
        <Image source={icons.greyRoundCross} style={picture} />
      </SmallPressable>
      <SmallPressable
        accessibilityRole="button"
        accessibilityLabel={translate('fendra_app.team_page.leave_approval.approved')}
        disabled={cannotApprove}
        onPress={onApprove}
      >
        <Image source={approvePicture} style={[picture, cannotApprove && styles.off]} />
      </SmallPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[16] },
  centred: { justifyContent: 'center', gap: size[40] },
  small: { width: size[40], height: size[40] },
  off: { opacity: 0.35 },
  large: { width: size[60], height: size[60] },
});
