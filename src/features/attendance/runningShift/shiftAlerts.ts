/*
 * Turns the results of a marking into at most two alerts: one for refusals, one for captures
 * stored without a position.
 */
import { setKeyTranslate } from '@/languages';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import type { FaceMarkResult } from '../marking/types';
import type { ShiftOutcome } from './shiftOutcome';

const unknownReason = 'Something went wrong, please try again!';

/**
 * An empty message also falls back to the general text.
 */
const reasonOf = ({ message }: FaceMarkResult) => message || unknownReason;

/** Tells what the page itself doesn't show: that the shift goes on, and what became of further faces. */
export function alertAfterMarking({ state, results }: Pick<ShiftOutcome, 'state' | 'results'>, isEnd: boolean): void {
  const isEndRefused = state === 'refused' && isEnd;
  const lacksPosition = (wanted: FaceMarkResult['outcome']) =>
    results.some(({ outcome, hasPosition }) => outcome === wanted && !hasPosition);
  // The page already tells of the first face, except after a refused end, where all of them count.
  const refused = (isEndRefused ? results : results.slice(1)).filter(({ outcome }) => outcome === 'refused');
  // A set, so two faces refused for the same reason give one line.
  const reasons = new Set(refused.map(reasonOf));
  // An end without any face has no result to take a reason from.
  if (isEndRefused && !refused.length) reasons.add(unknownReason);
  if (lacksPosition('refused')) reasons.add(setKeyTranslate('messages.position.needed'));
  if (reasons.size) showAlertMessage('ERROR', [...reasons].join('\n'));
  if (lacksPosition('stored')) showAlertMessage('', setKeyTranslate('messages.position.saved_without'));
}
