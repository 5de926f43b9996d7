/*
 * Keeps one value in a closure and tells its listeners when it changes. They get no argument and
 * read the value through get, so set stores it before it calls them.
 */
import type { Unsubscribe } from './types';

/** A value that components and modules can follow. */
export function createObservable<Value>(initial: Value) {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next: Value) {
      // Compares by identity: an object that was changed in place and is set again tells nobody.
      if (next === value) return;
      value = next;
      listeners.forEach((listener) => listener());
    },
    subscribe(listener: () => void): Unsubscribe {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
