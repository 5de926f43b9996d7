import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { session } from '@/session';

/** Who was signed out in the middle of a change. No screen was left to say so, so they hear of it when they are back. */
let cutOff: string | undefined;

session.listen({
  onIdentified({ empId }) {
    if (cutOff !== undefined && empId === cutOff) dialogs.toast(setKeyTranslate('messages.cut_off'));
    cutOff = undefined;
  },
});

/** Gives what notes that the change of whoever is signed in now was cut off. */
export function rememberSender() {
  const state = session.get();
  const sender = state.phase === 'signedIn' ? state.user.empId : undefined;
  return () => {
    cutOff = sender;
  };
}
