/*
 * Shows a bottom sheet that names the person who resigns and asks for a Yes or No. The sheet keeps
 * no state: the parent opens it, runs the approval from onYes and reports its progress through
 * approvalLoader. The EP Number is left out when the record has none.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppButton, ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { Field } from '@/ui/kit/fields/Field';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { tellGoesOn } from '@/ui/kit/overlays/tellGoesOn';
import { colors, size } from '@/ui/theme';
import { nameOf } from '../rules';
import type { Leaver } from '../types';
import { separationRequestStyle } from './separationRequestStyle';

interface ApproveRequestConfirmationBSProps {
  isOpen: boolean;
  onClose: () => void;
  onYes: () => void;
  onNo: () => void;
  /**
   * True while the approval call runs. Yes then shows an indicator and No is disabled, as the
   * answer has already been given.
   */
  approvalLoader: boolean;
  userSpecificInfo: Leaver;
}

const title = 'Are you sure you want to approve this request?';

/** Asks the manager before a resignation is accepted. Closing doesn't stop a call that is on its way. */
export function ApproveRequestConfirmationBS(props: ApproveRequestConfirmationBSProps) {
  const { isOpen, approvalLoader, userSpecificInfo } = props;
  // Shared by the slider, a press outside and the title's close button, so each way out behaves
  // alike. During a running call the manager is first told that it goes on, and then the sheet
  // closes.
  const close = () => {
    if (approvalLoader) tellGoesOn();
    props.onClose();
  };
  return (
    <BottomSlider
      isOpen={isOpen}
      isPotrait
      hasOwnScroll
      sliderHeight={0.6}
      onClose={close}
      outerPress={close}
      label={title}
      sliderStyles={separationRequestStyle.sheet}
    >
      <View style={styles.handle} />
      <SheetTitle title={title} onClose={close} />
      <ScrollView contentContainerStyle={styles.fields}>
        <Field label="Separation request raised by" isRequired={false} value={nameOf(userSpecificInfo)} />
        {!!userSpecificInfo.employeeId && <Field label="EP Number" value={userSpecificInfo.employeeId} />}
      </ScrollView>
      <View style={styles.buttons}>
        <AppButton isWide text="Yes" showIndicator={approvalLoader} onClick={props.onYes} />
        <AppButton isWide text="No" theme={ButtonTheme.LIGHT} disabled={approvalLoader} onClick={props.onNo} />
      </View>
    </BottomSlider>
  );
}

const styles = StyleSheet.create({
  handle: { alignSelf: 'center', width: size[48], height: size[4], borderRadius: size[2], backgroundColor: colors.borderGrey },
  fields: { gap: size[16] },
  buttons: { gap: size[12] },
});
