/*
 * Keeps a set of listeners for each event name, shared by everything that imports it, and hands an
 * event to all of them.
 */
import type { CameraEvents, CameraListener, CameraModule } from './types';

type Listeners = { [Name in keyof CameraEvents]: Set<CameraListener<Name>> };

/**
 * A set holds a listener once: added twice, it's still called once, and one removal takes it away.
 */
const listeners: Listeners = { EventReminder: new Set(), FaceRegistration: new Set() };

export const addListener: CameraModule['addListener'] = (name, listener) => {
  listeners[name].add(listener);
  return () => void listeners[name].delete(listener);
};

export const removeAllListeners: CameraModule['removeAllListeners'] = (name) => listeners[name].clear();

/** Settles once every listener is done with the event. */
export async function emit<Name extends keyof CameraEvents>(name: Name, event: CameraEvents[Name]): Promise<void> {
  // The copy keeps this round unchanged if a listener adds or removes others meanwhile.
  await Promise.all([...listeners[name]].map((listener) => listener(event)));
}
