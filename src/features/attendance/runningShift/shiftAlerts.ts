import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import type { FaceMarkResult } from '../marking/types';
import type { ShiftOutcome } from './markShift';

const unknownReason = 'Something went wrong, please try again!';
const noPosition =
  'Your attendance is saved without your location, as it could not be found. Please switch your location on.';

const reasonOf = ({ message }: FaceMarkResult) => message || unknownReason;

/** Tells what the page itself doesn't show: that the shift goes on, and what became of further faces. */
export function alertAfterMarking({ state, results }: ShiftOutcome, isEnd: boolean): void {
  const isEndRefused = state === 'refused' && isEnd;
  const refused = (isEndRefused ? results : results.slice(1)).filter(({ outcome }) => outcome === 'refused');
  if (refused.length) showAlertMessage('ERROR', [...new Set(refused.map(reasonOf))].join('\n'));
  else if (isEndRefused) showAlertMessage('ERROR', unknownReason);
  if (results.some(({ outcome, hasPosition }) => outcome === 'stored' && !hasPosition)) showAlertMessage('', noPosition);
}
