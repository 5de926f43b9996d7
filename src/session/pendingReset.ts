import { resetLanguage } from '@/languages';
import { store } from '@/store';

/** The screens of the person who left keep their data until they are gone. */
const resetDelay = 4000;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Whose data the slices hold. */
let holder: string | undefined;

/** Empties every slice, for the next person. */
export const forgetPerson = () => {
  clearTimeout(timer);
  timer = undefined;
  holder = undefined;
  store.dispatch({ type: 'LOGOUT' });
  resetLanguage();
};

export const forgetPersonLater = () => {
  clearTimeout(timer);
  timer = setTimeout(forgetPerson, resetDelay);
};

/** A sign-in doesn't wait for the last person's data to go. */
export const runPendingReset = () => {
  if (timer !== undefined) forgetPerson();
};

/** Another person than the last one finds nothing of theirs, but all that has come since they left, such as a link. */
export function makeRoomFor(userId: string): void {
  if (holder && holder !== userId) forgetPerson();
  holder = userId;
}
