/*
 * Shows a bottom sheet saying that no optional holiday can be applied for, with the balance under
 * a picture. The parent owns the open state, and every way of closing goes through its onClose.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';

interface NoLeaveItemProps {
  /**
   * The sheet can't close by itself: it stays until the parent sets this to false.
   */
  isOpen: boolean;
  /** Days left and days of the year. */
  balance: string;
  /**
   * Called from the slider, from a press outside it and from the title's close control.
   */
  onClose: () => void;
}

/** Every optional holiday of the year is taken. */
export function NoLeaveItem({ isOpen, balance, onClose }: NoLeaveItemProps) {
  const translate = useTranslate();
  // Used twice, as the label of the sheet and as the visible text at its end.
  const reason = translate('fendra_app.optional_holiday.no_balance_to_apply');
  return (
    <BottomSlider isOpen={isOpen} isPotrait sliderHeight={0} onClose={onClose} outerPress={onClose} label={reason}>
      <SheetTitle title="" onClose={onClose} />
      <View style={styles.content}>
        <Image source={icons.piggyBank} style={styles.picture} />
        <Text style={texts.title}>{balance}</Text>
        <Text style={texts.body}>{translate('fendra_app.optional_holiday.optional_holidays_left')}</Text>
        <Text style={texts.error}>{reason}</Text>
      </View>
    </BottomSlider>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: size[8], paddingBottom: size[24] },
  picture: { width: size[100], height: size[100] },
});
