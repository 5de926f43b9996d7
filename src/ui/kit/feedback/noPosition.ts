import type { TranslationKey } from '@/languages';
import type { LocationFailure } from '@/platform/location/types';

/** Why the phone doesn't know where it is, and the way out. */
export const noPosition: Record<LocationFailure, Record<'title' | 'advice', TranslationKey>> = {
  denied: { title: 'messages.position.denied', advice: 'messages.position.denied_advice' },
  unavailable: { title: 'messages.position.unavailable', advice: 'messages.position.unavailable_advice' },
  timeout: { title: 'messages.position.timeout', advice: 'messages.position.timeout_advice' },
};
