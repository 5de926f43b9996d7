/*
 * Puts a question in a card in the middle of the dimmed window, with its answers as buttons side
 * by side. It hands the overlay neither a back handler nor an outer press, so the back key and a
 * tap beside the card don't dismiss it. Pressing a button runs its action and nothing more: the
 * owner hides the popup through `isVisible`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, deviceWidth, font, letterSize, normalize, normalScale, verticalScale } from '@/ui/theme';
import { AppButton, type ButtonTheme } from '../buttons/AppButton';
import { Overlay } from './Overlay';

interface ConfirmationAction {
  /**
   * Also the React key of the button, so two actions of one popup need different texts.
   */
  text: string;
  /**
   * Without it the button still shows, but a press does nothing.
   */
  action?: () => void;
  theme?: ButtonTheme;
  /**
   * The work is under way, and both buttons are off: a second press would start it again, and "Cancel" wouldn't stop
   * it.
   */
  showIndicator?: boolean;
}

interface ConfirmationPopupProps {
  isVisible?: boolean;
  /**
   * Names the popup for screen readers; when it is missing or empty, `text` takes over.
   */
  header?: string;
  text?: string;
  actions?: readonly ConfirmationAction[];
}

export function ConfirmationPopup({ isVisible = false, header, text, actions = [] }: ConfirmationPopupProps) {
  // One busy action blocks them all. If "Yes" shows its indicator, "No" is disabled, and "Yes"
  // isn't disabled but its press is dropped in `onClick`. With no actions this is false.
  const isBusy = actions.some(({ showIndicator }) => showIndicator);
  return (
    <Overlay isOpen={isVisible} label={header || text} dimStyle={styles.dim} contentStyle={styles.card}>
      {!!header && (
        <Text accessibilityRole="header" style={styles.header}>
          {header}
        </Text>
      )}
      {!!text && <Text style={styles.text}>{text}</Text>}
      <View style={styles.actions}>
        {actions.map((item) => (
          <View key={item.text} style={styles.action}>
            <AppButton
              text={item.text}
              theme={item.theme}
              showIndicator={item.showIndicator}
              disabled={isBusy && !item.showIndicator}
              onClick={() => !isBusy && item.action?.()}
              customButtonStyle={styles.button}
            />
          </View>
        ))}
      </View>
    </Overlay>
  );
}

/**
 * The card leaves a margin of 14 scaled units on either side of the device's width. `flex: 1` on
 * the actions gives the buttons equal shares of the row.
 */
const styles = StyleSheet.create({
  dim: { justifyContent: 'center', alignItems: 'center', backgroundColor: colors.modalOverlayColor },
  card: {
    width: deviceWidth - 2 * normalScale(14),
    backgroundColor: colors.white,
    borderRadius: normalize(16),
    paddingHorizontal: normalScale(14),
    paddingTop: verticalScale(60),
    paddingBottom: verticalScale(32),
  },
  header: {
    textAlign: 'center',
    color: colors.navyBlue,
    ...font.interMed,
    fontSize: normalize(16),
    lineHeight: normalize(24),
  },
  text: {
    textAlign: 'center',
    color: colors.neutralGreyN90,
    ...font.interMed,
    fontSize: letterSize(12),
    lineHeight: letterSize(16),
    marginHorizontal: normalScale(8),
    marginTop: verticalScale(4),
  },
  actions: { flexDirection: 'row', justifyContent: 'center', marginTop: verticalScale(28) },
  action: { flex: 1 },
  button: { paddingVertical: verticalScale(12) },
});
