/*
 * Holds the state behind the clearance form. A look-up fetches the employee's record and both
 * counts of open requests; the counts preset the first answer, and the record tells whether a
 * clearance was already filed. Typed answers live in `values`, but a filed form takes their place.
 * Filing sends the answers, announces the change, and then either leaves the page or looks
 * everything up again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { tellChanged, useReloadAfterChange } from '@/services/changes';
import { fetchEmployee } from '@/services/employees';
import { useParams } from '@/services/navigation';
import { failureMessage } from '@/services/requests';
import type { RootState } from '@/store';
import { selectOrgId } from '@/store/selectors';
import { filedClearance } from '../rules';
import { fileResignationClearance, fileTerminationClearance } from '../service';
import { useLookUp } from '../shared/useLookUp';
import { useStep } from '../shared/useStep';
import type { Leaver } from '../types';
import { canFile, presetFor, toAnswers, toForm, unanswered, type ClearanceAnswers } from './answers';
import { countCorrections, countLeaves } from './pendingRequests';

const valueOf = <Value>(result: PromiseSettledResult<Value>) => (result.status === 'fulfilled' ? result.value : undefined);
const failureOf = (result: PromiseSettledResult<unknown>) => result.status === 'rejected' && failureMessage(result.reason);

/** The clearance of somebody who leaves: to be filled in, or as it was filed. */
export function useClearanceForm() {
  const navigation = useNavigation();
  // The store is read when needed and not subscribed to, so a look-up works with the state of its
  // own moment and a change in the store alone renders nothing.
  const { getState } = useStore<RootState>();
  const { reporteeData: row } = useParams<'ClearanceForm'>();
  const orgId = selectOrgId(getState()) ?? '';
  const [values, setValues] = useState(unanswered);
  // Merges into the latest values and not those of the last render, so two changes in a row both
  // survive.
  const change = (changes: Partial<ClearanceAnswers>) => setValues((before) => ({ ...before, ...changes }));

  const found = useLookUp(
    async () => {
      // allSettled lets the three requests fail one by one: the record still shows when a count is
      // missing, and the failure is reported beside it.
      const [record, leaves, corrections] = await Promise.allSettled([
        fetchEmployee(orgId, row.uuid),
        countLeaves(getState(), row.uuid),
        countCorrections(getState(), row.uuid),
      ]);
      const failure = failureOf(record) || failureOf(leaves) || failureOf(corrections);
      return { record: valueOf(record), leaves: valueOf(leaves), corrections: valueOf(corrections), failure };
    },
    { onReturn: true },
  );
  useReloadAfterChange('approvals', found.load);

  const [presetFrom, setPresetFrom] = useState(found.answer);
  // Setting state while rendering applies the preset before the new counts are drawn. Remembering
  // the answer ends the repeat and makes the preset run once per look-up, so what the manager
  // picks afterwards stays until the next one.
  if (found.answer && found.answer !== presetFrom) {
    setPresetFrom(found.answer);
    const preset = presetFor(found.answer.leaves, found.answer.corrections);
    // A preset of 0 changes nothing. Two open leaves and a missing count give -1, no leaves and a
    // missing count give 0, and two counts of 0 give 1.
    if (preset) change({ attencenceAndLeavesApproved: preset });
  }

  const isTerminated = row.resignationStatus === 'TERMINATED';
  // Later spreads win: the fetched record refreshes the row, but a termination known from the row
  // outlasts the fetched status. The same flag picks the service that files the form.
  const record: Leaver = { ...row, ...found.answer?.record, ...(isTerminated && { resignationStatus: 'TERMINATED' }) };
  const filed = filedClearance(record);
  const answers = filed ? toAnswers(filed) : values;

  // toForm writes the three questions as true without looking at them, so this step relies on
  // canFile having held before it starts.
  const filing = useStep(
    () => (isTerminated ? fileTerminationClearance : fileResignationClearance)(orgId, row.uuid, toForm(answers)),
    {
      onEnd(isTaken) {
        // Announced after a failed try too, since the request may have been carried out although
        // its reply was lost.
        tellChanged('separations');
        if (!isTaken) found.load(); // an earlier try may have arrived
        else if (navigation.isFocused()) navigation.goBack();
      },
    },
  );
  const { leaves, corrections, failure } = found.answer ?? {};
  return {
    record,
    answers,
    isFiled: !!filed,
    /** Missing while the answers can't be changed. */
    change: filed || filing.isBusy ? undefined : change,
    leaves,
    corrections,
    isLoading: found.isLoading,
    /** The first failure among the look-ups. */
    failure,
    load: found.load,
    canFile: canFile(answers),
    filing,
  };
}
