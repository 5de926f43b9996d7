import { store } from '@/store';

/** The screens of the person who left keep their data until they are gone. */
const resetDelay = 4000;

let timer: ReturnType<typeof setTimeout> | undefined;

export const resetStore = () => {
  clearTimeout(timer);
  timer = undefined;
  store.dispatch({ type: 'LOGOUT' });
};

export const resetStoreLater = () => {
  clearTimeout(timer);
  timer = setTimeout(resetStore, resetDelay);
};

/** A sign-in doesn't wait for the last person's data to go. */
export const runPendingReset = () => {
  if (timer !== undefined) resetStore();
};
