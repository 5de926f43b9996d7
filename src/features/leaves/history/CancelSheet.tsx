/*
 * Asks for a confirmation before a leave is cancelled. The sheet holds no state and sends nothing:
 * the parent decides whether it is open, and both answers go back to it through the callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Button } from '@/ui/kit/buttons/Button';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';

interface CancelSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Does not close the sheet by itself. The parent has to clear isOpen too, as confirm in
   * useCancel does by emptying the asked row.
   */
  onContinue: () => void;
}

export function CancelSheet({ isOpen, onClose, onContinue }: CancelSheetProps) {
  const translate = useTranslate();
  // Serves as the visible title and as the label of the whole sheet.
  const title = translate('fendra_app.leaves.cancel_your_request');
  return (
    <BottomSlider isOpen={isOpen} isPotrait sliderHeight={0} onClose={onClose} label={title}>
      <View style={styles.content}>
        <SheetTitle title={title} onClose={onClose} />
        <Text style={texts.body}>{translate('fendra_app.leaves.are_you_sure_you_want_to_cancel')}</Text>
        <Button title={translate('fendra_app.leaves.applyforleave.continue')} onPress={onContinue} />
      </View>
    </BottomSlider>
  );
}

const styles = StyleSheet.create({
  content: { gap: size[20] },
});
