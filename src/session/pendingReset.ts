import { resetLanguage } from '@/languages';
import { store } from '@/store';

/** The screens of the person who left keep their data until they are gone. */
const resetDelay = 4000;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Empties every slice, for the next person or the same one: no mark of what was under way stays either. */
function forgetPerson() {
  clearTimeout(timer);
  timer = undefined;
  store.dispatch({ type: 'LOGOUT' });
  resetLanguage();
}

export const forgetPersonLater = () => {
  clearTimeout(timer);
  timer = setTimeout(forgetPerson, resetDelay);
};

/** A sign-in doesn't wait for the last person's data to go. */
export const runPendingReset = () => {
  if (timer !== undefined) forgetPerson();
};
