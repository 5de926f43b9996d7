import type { LocationFailure } from '@/platform/location/types';

/** Why the phone doesn't know where it is, and the way out. */
export const noPosition: Record<LocationFailure, { title: string; advice: string }> = {
  denied: {
    title: 'Location access is denied',
    advice: 'Your site is found by the location of this device. Allow this app to use it, then try again.',
  },
  unavailable: {
    title: 'Your location can’t be found',
    advice: 'Switch on the location of this device, then try again.',
  },
  timeout: {
    title: 'Your location is taking too long',
    advice: 'Step outside or to a window, then try again.',
  },
};
