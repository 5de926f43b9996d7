import { isCancel } from 'axios';
import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { session } from '@/session';

/** Who were signed out in the middle of a change. No screen was left to say so, so they hear of it when they are back. */
const cutOff = new Set<string>();

session.listen({
  onIdentified({ empId }) {
    if (cutOff.delete(empId)) dialogs.toast(setKeyTranslate('messages.cut_off'));
  },
});

/** Gives the result of a change. Whoever is signed out before it's done hears so when they are back. */
export async function untilCutOff<Result>(change: Promise<Result>): Promise<Result> {
  const state = session.get();
  const sender = state.phase === 'signedIn' ? state.user.empId : undefined;
  try {
    return await change;
  } catch (error) {
    if (isCancel(error) && sender) cutOff.add(sender);
    throw error;
  }
}
