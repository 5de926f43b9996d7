/*
 * Holds the state of the resignation form and the three steps that send a request, update the
 * contacts or withdraw. Record and rules are turned into form values on each render, and typed
 * values replace the day and the reason only while a new request may be made. Each step ends by
 * awaiting the employee's profile before the popup changes or the page closes.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { dialogs } from '@/platform/dialogs';
import { useToday } from '@/services/dates/useToday';
import { getEmployeeProfileInfo } from '@/services/user';
import { session } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';
import type { Day } from '@/store/types';
import { useFields } from '@/ui/kit/page/useFields';
import { fillResignationForm, mayApply, stillOpen } from '../rules';
import { initiateResignation, setExitContacts, withdrawOwnResignation } from '../service';
import { useStep } from '../shared/useStep';
import type { Leaver, ResignationConfig } from '../types';

const contactsFailed = 'Unable to capture the communication information';

/** The popup over the form, one at a time. */
type OpenPopup = 'submit' | 'submitted' | 'updated' | 'withdraw';

/** What the employee enters for the own request, and the steps to take with it. */
export function useResignationForm(record: Leaver, rules: ResignationConfig) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const orgId = useAppSelector(selectOrgId) ?? '';
  const empId = useAppSelector(selectEmployeeId) ?? '';
  const [popup, setPopup] = useState<OpenPopup>();

  useToday(); // a new request is one of the day on which it is sent
  const isNew = mayApply(record);
  const { requestDate, lastDatePolicy, ...filled } = fillResignationForm(record, rules);
  const { values, set, isValid, field } = useFields(filled);
  const { phone, emailID, address } = values;
  const contacts = { phone, emailID, address };
  const { resignationReason } = isNew ? values : filled;
  // For a new request a typed day outside the window becomes '', which makes isComplete false
  // while lapsedDate still holds the typed day. A request under way keeps its stored day, even one
  // in the past.
  const requestLastDate = isNew ? stillOpen(values.requestLastDate, lastDatePolicy) : filled.requestLastDate;
  /** Whether the chosen day can no longer be chosen. */
  const lapsedDate = values.requestLastDate !== requestLastDate && values.requestLastDate;

  // The profile is fetched again whether or not the step was taken, but next runs only if it was.
  const endWith = (next: () => void) => async (isTaken: boolean) => {
    await getEmployeeProfileInfo(dispatch);
    if (isTaken) next();
  };
  const submission = useStep(
    async () => {
      await initiateResignation(orgId, { empId, requestedLastWorkingDate: requestLastDate as Day, resignationReason });
      // The resignation has been accepted by now, so a failure here only shows a toast. Letting it
      // through would make the whole submission fail although the request exists.
      await session.during(setExitContacts(orgId, empId, contacts)).catch(() => dialogs.toast(contactsFailed));
    },
    { onEnd: endWith(() => setPopup('submitted')) },
  );
  const update = useStep(() => setExitContacts(orgId, empId, contacts), {
    failureText: contactsFailed,
    onEnd: endWith(() => setPopup('updated')),
  });
  const withdrawal = useStep(() => withdrawOwnResignation(orgId, empId), {
    onEnd: endWith(() => {
      setPopup(undefined);
      // Somebody may have moved to another page while the withdrawal ran, and going back then
      // would close the wrong one.
      if (navigation.isFocused()) navigation.goBack();
    }),
  });
  const hasContacts = isValid && Object.values(contacts).every((text) => text !== '');
  return {
    isNew,
    isPending: record.resignationStatus === 'PENDING',
    requestDate,
    lastDatePolicy,
    requestLastDate,
    lapsedDate,
    resignationReason,
    contacts,
    set,
    field,
    hasContacts,
    isComplete: hasContacts && !!requestLastDate && (!rules.reasonRequired || !!resignationReason),
    popup,
    setPopup,
    submission,
    update,
    withdrawal,
  };
}
