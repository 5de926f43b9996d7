import type { Translate } from '@/languages';
import { LocationError, type LocationFailure } from '@/platform/location/types';
import { failureMessage } from '@/services/requests';
import { noPosition } from './noPosition';

/** The message of a request that got no answer. */
export const networkError = 'Network Error';

const messageFields = ['errorMessage', 'message'] as const;

/** The words of the service, or of whoever gives a text. What the client says by itself is for developers. */
function reasonOf(failure: unknown): string | undefined {
  if (!(failure instanceof Error)) return typeof failure === 'string' ? failure : undefined;
  return messageFields.map((field) => failureMessage(failure, field)).find((words) => words !== failure.message);
}

interface Explanation {
  title: string;
  advice: string;
}

/** By the message that a failed load keeps. */
const positions = new Map<unknown, (typeof noPosition)[LocationFailure]>(
  Object.entries(noPosition).map(([reason, keys]) => [new LocationError(reason as LocationFailure).message, keys]),
);

/** The causes that the app knows by their message. What else a failed load keeps may be for developers. */
export const isKnownCause = (message: unknown) => message === networkError || positions.has(message);

/** What to tell a person of a failure: its reason where one is known, and the way out. */
export function explainFailure(failure: unknown, translate: Translate): Explanation {
  const message = typeof failure === 'string' ? failure : (failure as Error | undefined)?.message;
  if (message === networkError) {
    return {
      title: translate('fendra_app.issue_internet.no_internet_connection'),
      advice: translate('fendra_app.issue_internet.check_connection'),
    };
  }
  const position = positions.get(message);
  if (position) return { title: translate(position.title), advice: translate(position.advice) };
  const reason = reasonOf(failure);
  if (reason) return { title: reason, advice: '' };
  return {
    title: translate('fendra_app.issue_internet.server_down'),
    advice: translate('fendra_app.issue_internet.please_try_again'),
  };
}

/** The same as one text, a line for each. */
export const explainInLines = (failure: unknown, translate: Translate) =>
  Object.values(explainFailure(failure, translate)).filter(Boolean).join('\n');
