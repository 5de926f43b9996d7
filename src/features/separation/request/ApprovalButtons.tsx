/*
 * Draws the bar with the manager's Accept button. It holds no state: the parent decides when the
 * button is disabled, which also fades it to 0.4 opacity, and what a press leads to.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { officialStyles } from '../shared/officialStyles';

interface ApprovalButtonsProps {
  /**
   * Runs on a press while the button is enabled. ReporteeRequest opens its confirmation here and
   * doesn't accept the request yet.
   */
  onAccept: () => void;
  /** The name is a given one. */
  acceptDiabled?: boolean;
}

/** The buttons below a request that waits for the manager. */
export const ApprovalButtons = ({ onAccept, acceptDiabled = false }: ApprovalButtonsProps) => (
  <View style={officialStyles.bar}>
    <PressableRow disabled={acceptDiabled} onPress={onAccept} style={[styles.button, acceptDiabled && styles.faded]}>
      <Image source={icons.tickRoundBlack} style={styles.mark} />
      <Text style={texts.heading}>Accept</Text>
    </PressableRow>
  </View>
);

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    gap: size[8],
    minHeight: size[48],
    borderWidth: 1,
    borderColor: colors.navyBlue,
    borderRadius: size[12],
  },
  faded: { opacity: 0.4 },
  mark: { width: size[20], height: size[20] },
});
