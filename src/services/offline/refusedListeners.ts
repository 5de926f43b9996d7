import type { Unsubscribe } from '@/platform/types';
import type { RefusedCapture } from './sync';

/** "home" when the home screen asked for the sync. */
export type SyncMode = 'home' | '';

type Listener = (capture: RefusedCapture, mode: SyncMode) => void | Promise<void>;

const listeners = new Set<Listener>();

/** Tells of each stored capture that is refused for good, so that a shift which it opened is forgotten. */
export function onCaptureRefused(listener: Listener): Unsubscribe {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export async function tellRefused(capture: RefusedCapture, mode: SyncMode): Promise<void> {
  for (const listener of listeners) {
    try {
      await listener(capture, mode);
    } catch (error) {
      console.warn('A refused capture was not followed up', (error as Error).message);
    }
  }
}
