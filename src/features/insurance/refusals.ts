import { wordsOf } from '@/services/requests';
import { isKnownCause } from '@/ui/kit/feedback/explainFailure';
import type { LoadFailure } from '@/ui/kit/page/loads';

/** What the slice keeps of a failure: the service's words, a cause that the app has texts for, or true. */
export function failureOf(error: unknown): string | true {
  const { message } = error as Error;
  return wordsOf(error, 'message') ?? (isKnownCause(message) ? message : true);
}

/** Lets the insurance pages show the service's own words. */
export const toLoadFailure = (failure: string | boolean): LoadFailure => (typeof failure === 'string' ? { said: failure } : failure);
