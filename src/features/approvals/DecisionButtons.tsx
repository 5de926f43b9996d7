import { Image, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

export interface Decide {
  onReject: () => void;
  onApprove: () => void;
}

export function DecisionButtons({ onReject, onApprove, isLarge }: Decide & { isLarge?: boolean }) {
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
        onPress={onApprove}
      >
        <Image source={icons.tickRoundBlack} style={picture} />
      </SmallPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[16] },
  centred: { justifyContent: 'center', gap: size[40] },
  small: { width: size[40], height: size[40] },
  large: { width: size[60], height: size[60] },
});
