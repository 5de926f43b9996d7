/*
 * Offers to download a payslip and to view its details. The two missing props act differently:
 * without a payslipId the download button is left out, while without onViewDetails its button
 * stays, greyed and disabled. A download runs through useSending, whose isSending turns into the
 * button's spinner.
 */
import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { useSending } from '@/ui/kit/page/useSending';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { downloadPayslip } from '../service';

interface PayslipButtonsProps {
  /** Missing while the payslip can't be saved. */
  payslipId?: string;
  onViewDetails?: () => void;
}

/**
 * Counted in characters. A caption of 15 stays whole, while "View salary details" with its 19
 * becomes "View salary det...", since the dots come on top of the 15.
 */
const longest = 15;
/** Cuts a caption that would take two lines. */
const shorten = (caption: string) => (caption.length > longest ? `${caption.slice(0, longest)}...` : caption);

export function PayslipButtons({ payslipId, onViewDetails }: PayslipButtonsProps) {
  const translate = useTranslate();
  // The button shows only with an id, so the check inside mainly satisfies the type of
  // downloadPayslip.
  const { isSending, send } = useSending(async () => {
    if (payslipId) await downloadPayslip(payslipId);
  });
  return (
    <View style={styles.row}>
      {payslipId && (
        <CardButton
          picture={icons.downloadPdfBlue}
          title={translate('fendra_app.salary.download')}
          isBusy={isSending}
          onPress={send}
        />
      )}
      <CardButton picture={icons.openEye} title={shorten(translate('fendra_app.salary.view_details'))} onPress={onViewDetails} />
    </View>
  );
}

interface CardButtonProps {
  picture: ImageSourcePropType;
  title: string;
  /**
   * Swaps the picture for a spinner and is announced through aria-busy. It doesn't disable the
   * button; only a missing onPress does.
   */
  isBusy?: boolean;
  onPress?: () => void;
}

const CardButton = ({ picture, title, isBusy = false, onPress }: CardButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={isBusy}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.button, !onPress && styles.disabled]}
  >
    {isBusy ? <ActivityIndicator color={colors.primaryBlue} /> : <Image source={picture} tintColor={onPress ? colors.primaryBlue : colors.grey} style={styles.picture} />}
    <Text style={[texts.label, styles.title, !onPress && styles.disabledTitle]}>{title}</Text>
  </Pressable>
);

/**
 * Both buttons share the width equally, and the details button fills the row when it stands alone.
 * The title may shrink, so that a long one wraps instead of pushing past the border. The disabled
 * styles have to follow the normal ones to override their blue.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size[12] },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size[8],
    minHeight: size[48],
    paddingHorizontal: size[8],
    borderWidth: 1,
    borderColor: colors.primaryBlue,
    borderRadius: size[8],
  },
  disabled: { borderColor: colors.lightgrey, backgroundColor: colors.lightgreyOne },
  picture: { width: size[20], height: size[20], resizeMode: 'contain' },
  title: { flexShrink: 1, color: colors.primaryBlue },
  disabledTitle: { color: colors.grey },
});
