import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { dialogs } from '@/platform/dialogs';
import { getEmployeeProfileInfo } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';
import type { Day } from '@/store/types';
import { useFields } from '@/ui/kit/page/useFields';
import { fillResignationForm, mayApply } from '../rules';
import { initiateResignation, setExitContacts, withdrawOwnResignation } from '../service';
import { useStep } from '../shared/useStep';
import type { Leaver, ResignationConfig } from '../types';

const contactsFailed = 'Unable to capture the communication information';

/** What lies over the form, one at a time. */
export type OpenPopup = 'submit' | 'submitted' | 'updated' | 'withdraw';

/** What the employee enters for the own request, and the steps to take with it. */
export function useResignationForm(record: Leaver, rules: ResignationConfig) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const orgId = useAppSelector(selectOrgId) ?? '';
  const empId = useAppSelector(selectEmployeeId) ?? '';
  const [popup, setPopup] = useState<OpenPopup>();

  const { requestDate, lastDatePolicy, ...filled } = fillResignationForm(record, rules);
  const { values, set, isValid, field } = useFields(filled);
  const { requestLastDate, resignationReason, phone, emailID, address } = values;
  const contacts = { phone, emailID, address };

  const isNew = mayApply(record);
  const onEnd = () => getEmployeeProfileInfo(dispatch);

  const submission = useStep(
    async () => {
      await initiateResignation(orgId, { empId, requestedLastWorkingDate: requestLastDate as Day, resignationReason });
      await setExitContacts(orgId, empId, contacts).catch(() => dialogs.toast(contactsFailed));
      setPopup('submitted');
    },
    { onEnd },
  );
  const update = useStep(
    async () => {
      await setExitContacts(orgId, empId, contacts);
      setPopup('updated');
    },
    { failureText: contactsFailed, onEnd },
  );
  const withdrawal = useStep(
    async () => {
      await withdrawOwnResignation(orgId, empId);
      setPopup(undefined);
      if (navigation.isFocused()) navigation.goBack();
    },
    { onEnd },
  );
  const isComplete =
    isValid &&
    !!requestLastDate &&
    (!rules.reasonRequired || !!resignationReason) &&
    Object.values(contacts).every((text) => text !== '');
  return {
    isNew,
    isPending: record.resignationStatus === 'PENDING',
    requestDate,
    lastDatePolicy,
    values,
    contacts,
    set,
    field,
    isComplete,
    popup,
    setPopup,
    submission,
    update,
    withdrawal,
  };
}
