import { resetLanguage } from '@/languages';
import { store } from '@/store';

/** In ms. The screens of the person who signs out still need the data until they have closed. */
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

/** A sign-in empties the slices at once if that is still to come. */
export const runPendingReset = () => {
  if (timer !== undefined) forgetPerson();
};
