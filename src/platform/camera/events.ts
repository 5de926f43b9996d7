import type { CameraEvents, CameraModule } from './types';

type Listeners = { [Name in keyof CameraEvents]: Set<(event: CameraEvents[Name]) => void> };

const listeners: Listeners = { EventReminder: new Set(), FaceRegistration: new Set() };

export const addListener: CameraModule['addListener'] = (name, listener) => {
  listeners[name].add(listener);
  return () => void listeners[name].delete(listener);
};

export const removeAllListeners: CameraModule['removeAllListeners'] = (name) => listeners[name].clear();

export function emit<Name extends keyof CameraEvents>(name: Name, event: CameraEvents[Name]) {
  for (const listener of [...listeners[name]]) listener(event);
}
