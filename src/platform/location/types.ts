import type { Unsubscribe } from '../types';

export interface Position {
  latitude: number | null;
  longitude: number | null;
  isLocationMocked: boolean;
}

/** The person allows none, or only an approximate one: that may lie kilometres off. */
export type LocationRefusal = 'denied' | 'approximate';

export type LocationFailure = LocationRefusal | 'unavailable' | 'timeout';

export const isLocationRefusal = (reason?: string): reason is LocationRefusal => reason === 'denied' || reason === 'approximate';

/** What a failed reading throws. */
export class LocationError extends Error {
  constructor(readonly reason: LocationFailure) {
    super(`No position: ${reason}`);
  }
}

export interface Location {
  /** A fresh reading with high accuracy; never one from a minute ago. Throws a LocationError. */
  getCurrentPosition(options?: { timeout?: number }): Promise<Position>;
  /** Asks the system to switch the location service on. False when the person refused or it failed. */
  promptForService(): Promise<boolean>;
  /** Called each time the location service is switched off or on. */
  onServiceChange(listener: (isOn: boolean) => void): Unsubscribe;
}
