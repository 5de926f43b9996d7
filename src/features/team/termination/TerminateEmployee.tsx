/*
 * Lets a user with the right to do so raise a termination, and shows a recorded one for reading.
 * The state of the form and the request come from useTermination; this component adds the question
 * that comes before sending. The save button only opens that question, and its "Yes" sends. Where
 * a resignation is approved or pending, a note takes the place of the save button.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { ActivityLoader } from '@/ui/kit/loaders/ActivityLoader';
import { ConfirmationPopup } from '@/ui/kit/overlays/ConfirmationPopup';
import { Outside } from '@/ui/kit/overlays/Outside';
import { AboveKeyboard } from '@/ui/kit/page/AboveKeyboard';
import { Page } from '@/ui/kit/page/Page';
import { Refusal } from '@/ui/kit/page/Refusal';
import { RevealingScroll } from '@/ui/kit/page/RevealingScroll';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { SaveBar } from '../shared/SaveBar';
import { TerminationFields } from './TerminationFields';
import { useTermination } from './useTermination';

/** Without a translation, as is the question below. */
const resignationNotes: Partial<Record<string, string>> = {
  APPROVED: 'Employee resignation has already been approved',
  PENDING: 'Pending employee resignation present',
};

/** Raises the termination of a team member, or shows the one that is recorded. */
export default function TerminateEmployee() {
  const translate = useTranslate();
  const { leaver, isEditable, isDone, form, isComplete, isSending, failure, terminate } = useTermination();
  const [isAsking, setIsAsking] = useState(false);
  // Any status without a note gives undefined, which leaves the save bar in place. The note
  // replaces only the bar: the fields stay editable.
  const resignation = resignationNotes[leaver.resignationStatus];

  const confirm = async () => {
    // Called without a field, this closes the open one and puts the keyboard away before the
    // request starts.
    form.open();
    // After a success isEditable turns false, which removes the save bar. After a failure the
    // entries are kept, so the user can send them again.
    await terminate();
    // Runs after the wait, so the question stays up while sending, and closes on an error outcome
    // as well.
    setIsAsking(false);
  };
  return (
    <Page header={<TeamHeader isBack name={translate('fendra_app.team_page.terminate_employee.terminate_employee')} />}>
      <AboveKeyboard>
        <RevealingScroll contentContainerStyle={styles.fields}>
          <Outside onPress={() => form.open()} />
          <TerminationFields form={form} isEditable={isEditable} isDone={isDone} />
        </RevealingScroll>
        {isEditable && !resignation && (
          <SaveBar
            title={translate('fendra_app.team_page.terminate_employee.save_and_close')}
            disabled={!isComplete}
            onPress={() => setIsAsking(true)}
          >
            <Refusal failure={failure} />
          </SaveBar>
        )}
        {isEditable && resignation && (
          <View style={styles.resignation}>
            <Text style={[texts.label, styles.resignationText]}>{resignation}</Text>
          </View>
        )}
      </AboveKeyboard>
      <ConfirmationPopup
        isVisible={isAsking}
        header="Please Confirm!"
        text="Are you sure you want to raise a termination request?"
        actions={[
          { text: 'Yes', action: confirm, theme: ButtonTheme.DARK },
          { text: 'Cancel', action: () => setIsAsking(false), theme: ButtonTheme.LIGHT },
        ]}
      />
      <ActivityLoader isLoading={isSending} />
    </Page>
  );
}

/**
 * With flexGrow the content fills the scroll view even when the fields are shorter than it.
 */
const styles = StyleSheet.create({
  fields: { flexGrow: 1, gap: size[12], padding: size[16] },
  resignation: { padding: size[16], backgroundColor: colors.white, boxShadow: '0 -2px 8px rgba(5, 15, 36, 0.12)' },
  resignationText: { textAlign: 'center', color: colors.reasonRed },
});
