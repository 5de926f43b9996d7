/*
 * Lays out the employee's own request in its three stages. A new one has an open date, reason and
 * contacts, plus the declaration and Submit. A pending one lets only the contacts change and
 * offers the withdrawal, and a decided one is for reading. Values, checks and calls live in
 * useResignationForm, and this component passes its parts to the fields and to RequestPopup.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { AppButton, ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { Field } from '@/ui/kit/fields/Field';
import { PickedField } from '@/ui/kit/fields/PickedField';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { dateText } from '../rules';
import type { Leaver, ResignationConfig } from '../types';
import { ContactInputs } from './ContactInputs';
import { DayField } from './DayField';
import { RequestFacts } from './RequestFacts';
import { RequestPopup } from './RequestPopup';
import { useResignationForm } from './useResignationForm';

/**
 * Must be ticked before Submit is enabled. The tick is kept apart from the form's values.
 */
const declaration =
  'I here by declare that I shall be submitting all the non IT and IT assets assigned to me on my LWD. If not submitted, the corresponding amount will be deducted from F & F settlement.';

/**
 * The record should be loaded before this is mounted, because the fields start from it. OwnRequest
 * uses its uuid as the key, so another record starts a fresh form.
 */
interface ResignationFormProps {
  record: Leaver;
  rules: ResignationConfig;
}

/** The own request: new, waiting with contacts that can still change, or decided. */
export function ResignationForm({ record, rules }: ResignationFormProps) {
  const navigation = useNavigation();
  const form = useResignationForm(record, rules);
  // Submit and "Withdraw request" only set the popup, and their calls start from there. "Update
  // contacts" calls update.start directly, without a question.
  const { isNew, isPending, requestLastDate, resignationReason, set, submission, update, withdrawal } = form;
  // Starts unticked at each mount, so the employee has to declare it anew after leaving the page.
  const [isDeclared, setIsDeclared] = useState(false);
  // Controls the contacts, not the date or the reason, which depend on isNew alone. During an
  // update the contacts are locked, so that the inputs can't drift away from what is being sent.
  const canChange = (isNew || isPending) && !update.isBusy;
  return (
    <>
      <RequestFacts record={record} requestDate={form.requestDate} lastDatePolicy={form.lastDatePolicy} />
      <DayField
        label="Requested LWD"
        day={requestLastDate}
        placeholder={form.lapsedDate ? `${dateText(form.lapsedDate)} is no longer possible. Please choose another day` : undefined}
        last={form.lastDatePolicy}
        onChoose={isNew ? (day) => set({ requestLastDate: day }) : undefined}
      />
      <Field
        label="Approved LWD"
        isRequired={false}
        value={canChange ? '' : dateText(record.approvedLastWorkingDate)}
        placeholder="Awaiting approval"
        picture={icons.calendarIcon}
      />
      {rules.reasonRequired && (
        <PickedField
          label="Reason for leaving"
          value={resignationReason}
          picture={icons.downGreyArrow}
          options={(rules.resignationReasons ?? []).map((text) => ({ key: text, text }))}
          chosen={resignationReason}
          onChoose={isNew ? (reason) => set({ resignationReason: reason }) : undefined}
        />
      )}
      <ContactInputs
        contacts={form.contacts}
        onChange={canChange ? (name, text, isInvalid) => form.field(name).onChangeText(text, isInvalid) : undefined}
      />
      {isNew && (
        <>
          <Pressable role="checkbox" aria-checked={isDeclared} onPress={() => setIsDeclared(!isDeclared)} style={styles.declaration}>
            <Image source={isDeclared ? icons.filledCircle : icons.blankCircle} style={styles.mark} />
            <Text style={[texts.body, styles.text]}>{declaration}</Text>
          </Pressable>
          <AppButton
            isWide
            text="Submit"
            disabled={!form.isComplete || !isDeclared}
            showIndicator={submission.isBusy}
            onClick={() => form.setPopup('submit')}
          />
        </>
      )}
      {isPending && (
        <>
          <AppButton isWide text="Update contacts" disabled={!form.hasContacts} showIndicator={update.isBusy} onClick={update.start} />
          <AppButton
            isWide
            text="Withdraw request"
            theme={ButtonTheme.LIGHT}
            showIndicator={withdrawal.isBusy}
            onClick={() => form.setPopup('withdraw')}
          />
        </>
      )}
      <RequestPopup
        form={form}
        onDone={() => {
          // Visibility hangs on the form's state and going back doesn't reset that, so the notice
          // is cleared first and the page left afterwards.
          form.setPopup(undefined);
          navigation.goBack();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  declaration: { flexDirection: 'row', gap: size[12], paddingVertical: size[8] },
  mark: { width: size[24], height: size[24] },
  text: { flex: 1 },
});
