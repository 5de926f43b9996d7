/*
 * Finds out whom the termination concerns, keeps what is filled in and sends it. The form can be
 * edited only with the right to terminate, and until a termination is recorded or has been sent
 * from here. A local flag marks the sending, so the form locks without waiting for the profile to
 * change.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { useToday } from '@/services/dates/useToday';
import { useParams } from '@/services/navigation';
import { failureMessage } from '@/services/requests';
import { useAppDispatch } from '@/store';
import { useRight } from '@/store/selectors';
import type { Day } from '@/store/types';
import { lateStepText } from '@/ui/kit/feedback/explainFailure';
import { useSending } from '@/ui/kit/page/useSending';
import { useIsHere } from '@/ui/kit/useIsHere';
import { getEmployeeTerminated } from '../service/changes';
import { useAnswer } from '../shared/useAnswer';
import { isTerminated, leaverOf, listedLeaver } from './leaverOf';

interface Termination {
  terminationDate: Day;
  /** A key of `exitReason`; "" while none is chosen. */
  terminationType: string;
  terminationReason: string;
}

/** What can be open on the page, one at a time. */
export type Field = 'date' | 'exit' | 'reason';

function useLeaver() {
  const { empDetails, terminatedEmpDetails } = useParams<'TerminateEmployee'>();
  const { value } = useAnswer('empProfileDetails', { empId: empDetails?.empId });
  // A record from the separation lists wins over the profile. The check comes after useAnswer
  // because hooks must run on every render.
  if (terminatedEmpDetails) return listedLeaver(terminatedEmpDetails);
  // The route's copy fills in until the profile has been loaded.
  return leaverOf(value ?? empDetails);
}

/** The termination of the employee whom the route names: as it is recorded, else as it's being filled in. */
export function useTermination() {
  const dispatch = useAppDispatch();
  const { isReporteesCount } = useParams<'TerminateEmployee'>();
  const isHere = useIsHere();
  const leaver = useLeaver();
  const mayTerminate = useRight('EMP_MGMT:TERMINATE');
  const day = useToday();
  const [changed, setChanged] = useState<Partial<Termination>>({});
  // Only touched fields are in changed, so an untouched date keeps following useToday.
  const entered: Termination = { terminationDate: day, terminationType: '', terminationReason: '', ...changed };
  const [openField, setOpenField] = useState<Field>();
  const [isSent, setIsSent] = useState(false);

  const { isSending, failure, send } = useSending(async () => {
    const { empId, location } = leaver;
    const payload = { clientIds: [] as [], entityList: [empId] as [string], location, ...entered };
    const outcome = await dispatch(getEmployeeTerminated({ empId, payload, isReporteesCount }));
    // An outcome without an answer is a failure; its toast is skipped once the user has left the
    // page.
    if ('answer' in outcome) setIsSent(true);
    else if (isHere()) {
      const lateText = lateStepText(failureMessage(outcome.error));
      dialogs.toast(lateText ? setKeyTranslate(lateText) : 'Something went wrong. Please try again later!');
    }
    return outcome;
  });

  // Takes all three fields: a date and a reason without a type don't count, and the form then
  // shows the entries.
  const isRecorded = isTerminated(leaver);
  const isDone = isRecorded || isSent;
  return {
    leaver,
    isDone,
    isEditable: mayTerminate && !isDone,
    form: {
      shown: isRecorded ? leaver : entered,
      // Builds on the latest state, so two changes in a row both last.
      change: (changes: Partial<Termination>) => setChanged((before) => ({ ...before, ...changes })),
      openField,
      /** Closes whatever is open, and opens this one. */
      open(part?: Field) {
        // The reason is the one field that is typed.
        if (part !== 'reason') Keyboard.dismiss();
        setOpenField(part);
      },
    },
    isComplete: Object.values(entered).every((value) => value !== ''),
    isSending,
    failure,
    terminate: send,
  };
}
