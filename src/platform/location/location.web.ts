/*
 * Wraps the browser's callback-style geolocation in a promise that gives a position or rejects
 * with a LocationError. The two methods for the location service are fixed answers.
 */
import { LocationError, type Location, type LocationFailure } from './types';

const reasons: Record<number, LocationFailure> = { 1: 'denied', 2: 'unavailable', 3: 'timeout' };

export const location: Location = {
  // With maximumAge 0 the browser may not answer from its cache. A code outside the table counts
  // as "unavailable".
  getCurrentPosition: ({ timeout = 20_000 } = {}) =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude, isLocationMocked: false }),
        ({ code }) => reject(new LocationError(reasons[code] ?? 'unavailable')),
        { enableHighAccuracy: true, maximumAge: 0, timeout },
      ),
    ),
  promptForService: async () => true,
  onServiceChange: () => () => undefined,
};
