import { createObservable } from '../observable';
import type { Alert } from './types';

const open = createObservable<readonly Alert[]>([]);

/** What a phone has to say, the oldest first. */
export const openAlerts = {
  first: () => open.get()[0],
  subscribe: open.subscribe,
  add: (alert: Alert) => open.set([...open.get(), alert]),
  remove: (alert: Alert) => open.set(open.get().filter((each) => each !== alert)),
};
