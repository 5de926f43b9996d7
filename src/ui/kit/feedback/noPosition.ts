import type { TranslationKey } from '@/languages';
import { LocationError, type LocationFailure } from '@/platform/location/types';

/** Why the phone doesn't know where it is, and the way out. */
export const noPosition: Record<LocationFailure, Record<'title' | 'advice', TranslationKey>> = {
  denied: { title: 'messages.position.denied', advice: 'messages.position.denied_advice' },
  approximate: { title: 'messages.position.approximate', advice: 'messages.position.approximate_advice' },
  unavailable: { title: 'messages.position.unavailable', advice: 'messages.position.unavailable_advice' },
  timeout: { title: 'messages.position.timeout', advice: 'messages.position.timeout_advice' },
};

const failures = new Map<unknown, LocationFailure>(
  (Object.keys(noPosition) as LocationFailure[]).map((reason) => [new LocationError(reason).message, reason]),
);

/** The reason that a failed load's message stands for. */
export const positionFailureOf = (message: unknown) => failures.get(message);
