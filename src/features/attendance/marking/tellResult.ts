import { setKeyTranslate } from '@/languages';
import { session } from '@/session';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import type { Marking } from './markings';
import type { FaceMarkResult } from './types';

const unknownReason = 'Something went wrong, please try again!';

/** Tells in a box why faces were refused, and which lack a position; a screen may show the first face's reason itself. */
export function alertAfterMarking(results: readonly FaceMarkResult[], isFirstShown: boolean): void {
  const lacksPosition = (wanted: FaceMarkResult['outcome']) =>
    results.some(({ outcome, hasPosition }) => outcome === wanted && !hasPosition);
  const refused = results.slice(isFirstShown ? 1 : 0).filter(({ outcome }) => outcome === 'refused');
  const reasons = new Set(refused.map(({ message }) => message || unknownReason));
  if (!isFirstShown && !results.length) reasons.add(unknownReason);
  if (lacksPosition('refused')) reasons.add(setKeyTranslate('messages.position.needed'));
  if (reasons.size) showAlertMessage('ERROR', [...reasons].join('\n'));
  if (lacksPosition('stored')) showAlertMessage('', setKeyTranslate('messages.position.saved_without'));
}

/** In milliseconds. */
const timeToRead = 5000;

/** Whether the session ends before a result can have been read: it takes screens and boxes away. */
const endsUnread = () =>
  new Promise<boolean>((resolve) => {
    const stop = session.listen({ onEnded: () => resolve(true) });
    setTimeout(() => {
      stop();
      resolve(false);
    }, timeToRead);
  });

/** The marking whose result a screen shows, or is about to. */
let onScreen: Marking | undefined;

/** For that screen, as the person comes back to it, or leaves it: then it shows none. */
export const noteOnScreen = (marking?: Marking): void => void (onScreen = marking);

/**
 * Tells in a box what became of a marking when no screen does: its person has left that screen, or was signed out. Whoever
 * has signed in since isn't told.
 */
export async function tellUnseen(marking: Marking): Promise<void> {
  onScreen = marking;
  const { press, faces } = marking;
  const results = await Promise.all(faces.map(({ result }) => result));
  if (press.isOwnerHere()) {
    if (onScreen !== marking) alertAfterMarking(results, false);
    const isLost = results.some(({ isUnlisted }) => isUnlisted);
    if (!isLost || !(await endsUnread())) return;
  }
  if (session.get().phase === 'signedIn') return;
  if (results.some(({ outcome }) => outcome === 'stored')) showAlertMessage('', setKeyTranslate('messages.marking.saved_signed_out'));
  else alertAfterMarking(results, false);
}
