import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Button } from '@/ui/kit/buttons/Button';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { Vector } from '@/ui/pictures/vector';
import { colors, FontFamily, size } from '@/ui/theme';
import { shapes } from '../markingScreen/shapes';

/** The last word of a shift. */
export function ShiftEnded({ onClose }: { onClose(): void }) {
  const translate = useTranslate();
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
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.news}>
            <View style={styles.tick}>
              <Vector shapes={shapes.tick} size={28} color={colors.white} />
            </View>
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
        </ScrollView>
      </BottomSlider>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  backdrop: { backgroundColor: colors.transparent },
  sheet: { boxShadow: `0 -4px 24px ${colors.fadeNavyBlue}` },
  content: { flexGrow: 1, padding: size[10] },
  news: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size[16] },
  tick: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.greenTextColor,
  },
  message: { textAlign: 'center', fontFamily: FontFamily.interBold, fontSize: size[20], color: colors.navyBlue },
  button: { backgroundColor: colors.navyBlue, borderRadius: size[12] },
  buttonTitle: { fontFamily: FontFamily.interSemiBold },
});
