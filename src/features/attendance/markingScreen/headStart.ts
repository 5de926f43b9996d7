import { store } from '@/store';
import { loadSites } from './siteActions';

/** Whoever takes it over can end it: then it changes no list any more. */
interface BegunLoad {
  ending: AbortController;
  lastPage: ReturnType<ReturnType<typeof loadSites>>;
}

let begun: BegunLoad | undefined;

/** Loads the sites while the person still reads the entry's card. */
export function beginLoadingSites(): void {
  const ending = new AbortController();
  begun = { ending, lastPage: store.dispatch(loadSites(ending.signal)) };
  begun.lastPage.catch(() => undefined); // the screen that takes it tells why
}

/** The load that the entry has begun, once. */
export function takeBegunLoad(): typeof begun {
  const load = begun;
  begun = undefined;
  return load;
}

let hasArrived = false;

/** The entry has found no running shift, and opens the marking screen. */
export const noteArrival = (): void => void (hasArrived = true);

/** Whether the screen was opened by the entry, once. */
export function takeArrival(): boolean {
  const arrival = hasArrived;
  hasArrived = false;
  return arrival;
}
