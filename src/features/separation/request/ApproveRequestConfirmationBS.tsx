import { ScrollView, StyleSheet, View } from 'react-native';
import { AppButton, ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { Field } from '@/ui/kit/fields/Field';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { colors, size } from '@/ui/theme';
import { nameOf } from '../rules';
import type { Leaver } from '../types';
import { separationRequestStyle } from './separationRequestStyle';

interface ApproveRequestConfirmationBSProps {
  isOpen: boolean;
  onClose: () => void;
  onYes: () => void;
  onNo: () => void;
  approvalLoader: boolean;
  userSpecificInfo: Leaver;
}

const title = 'Are you sure you want to approve this request?';

/** Asks the manager before a resignation is accepted. */
export const ApproveRequestConfirmationBS = (props: ApproveRequestConfirmationBSProps) => (
  <BottomSlider
    isOpen={props.isOpen}
    isPotrait
    sliderHeight={0.6}
    onClose={props.onClose}
    outerPress={props.onClose}
    label={title}
    sliderStyles={separationRequestStyle.sheet}
  >
    <View style={styles.handle} />
    <SheetTitle title={title} onClose={props.onClose} />
    <ScrollView contentContainerStyle={styles.fields}>
      <Field label="Separation request raised by" isRequired={false} value={nameOf(props.userSpecificInfo)} />
      {!!props.userSpecificInfo.employeeId && <Field label="EP Number" value={props.userSpecificInfo.employeeId} />}
    </ScrollView>
    <View style={styles.buttons}>
      <AppButton text="Yes" showIndicator={props.approvalLoader} onClick={props.onYes} />
      <AppButton text="No" theme={ButtonTheme.LIGHT} onClick={props.onNo} />
    </View>
  </BottomSlider>
);

const styles = StyleSheet.create({
  handle: { alignSelf: 'center', width: size[48], height: size[4], borderRadius: size[2], backgroundColor: colors.borderGrey },
  fields: { gap: size[16] },
  buttons: { gap: size[12] },
});
