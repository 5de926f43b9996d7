import type { Alert } from './types';

let open: readonly Alert[] = [];
const listeners = new Set<() => void>();

function set(next: readonly Alert[]) {
  open = next;
  listeners.forEach((listener) => listener());
}

/** What a phone has to say, the oldest first. */
export const openAlerts = {
  first: () => open[0],
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  add: (alert: Alert) => set([...open, alert]),
  remove: (alert: Alert) => set(open.filter((each) => each !== alert)),
};
