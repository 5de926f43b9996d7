/*
 * Shows an otherwise blank page with a sheet that says the shift has ended. The sheet is open from
 * the first render and nothing here closes it: the sheet's own closing and the button both call
 * onClose, and the caller has to take the page away.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Button } from '@/ui/kit/buttons/Button';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { colors, font, size } from '@/ui/theme';
import { TickDisc } from '../shared/TickDisc';

/** Confirms the end of a shift. */
export function ShiftEnded({ onClose }: { onClose(): void }) {
  const translate = useTranslate();
  // One text for two places: the label of the sheet and the header inside it.
  const message = translate('fendra_app.tavrel_revamp.shift_ended_successfully');
  return (
    <View style={styles.page}>
      <BottomSlider
        isOpen
        isPotrait
        sliderHeight={0.5}
        label={message}
        onClose={onClose}
        sliderBackgroundStyles={styles.backdrop}
        sliderStyles={styles.sheet}
      >
        <View style={styles.content}>
          <View style={styles.news}>
            <TickDisc size={48} />
            <Text accessibilityRole="header" style={styles.message}>
              {message}
            </Text>
          </View>
          <Button
            title={translate('fendra_app.helpAndSupport.close')}
            onPress={onClose}
            buttonWrapper={styles.button}
            titleStyles={styles.buttonTitle}
          />
        </View>
      </BottomSlider>
    </View>
  );
}

/**
 * The backdrop is transparent over a white page, so the shadow marks the edge of the sheet. The
 * news grows into the free height, which pushes the button to the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  backdrop: { backgroundColor: colors.transparent },
  sheet: { boxShadow: `0 -4px 24px ${colors.fadeNavyBlue}` },
  content: { flexGrow: 1 },
  news: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size[16] },
  message: { textAlign: 'center', ...font.interBold, fontSize: size[20], color: colors.navyBlue },
  button: { backgroundColor: colors.navyBlue, borderRadius: size[12] },
  buttonTitle: { ...font.interSemiBold },
});
