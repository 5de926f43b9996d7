import type { Translate, TranslationKey } from '@/languages';
import { lateAnswer } from '@/platform/inTime';
import { alreadyDecided, changedSince, wordsOf } from '@/services/requests';
import { noPosition, positionFailureOf } from './noPosition';

/** The message of a request that got no answer. */
export const networkError = 'Network Error';

const messageFields = ['errorMessage', 'message'] as const;

/** The service's words, or a text that the caller gives. The HTTP client's own messages are for developers. */
function reasonOf(failure: unknown): string | undefined {
  if (!(failure instanceof Error)) return typeof failure === 'string' ? failure : undefined;
  return messageFields.map((field) => wordsOf(failure, field)).find(Boolean);
}

const lateSteps: Partial<Record<string, TranslationKey>> = {
  [alreadyDecided]: 'messages.already_decided',
  [changedSince]: 'messages.changed_since',
};

/** What to say of a step that has come too late: somebody else has acted first. */
export const lateStepText = (message: unknown) => (typeof message === 'string' ? lateSteps[message] : undefined);

interface Explanation {
  title: string;
  advice: string;
}

/**
 * Whether the app has texts for a failure with this message. Other messages may be for developers, and aren't shown.
 */
export const isKnownCause = (message: unknown) =>
  message === networkError || message === lateAnswer || lateStepText(message) !== undefined || positionFailureOf(message) !== undefined;

/** What to tell a person of a failure: its reason where one is known, and the way out. */
export function explainFailure(failure: unknown, translate: Translate): Explanation {
  const message = typeof failure === 'string' ? failure : (failure as Error | undefined)?.message;
  if (message === networkError) {
    return {
      title: translate('fendra_app.issue_internet.no_internet_connection'),
      advice: translate('fendra_app.issue_internet.check_connection'),
    };
  }
  if (message === lateAnswer) {
    return {
      title: translate('fendra_app.splash.internet_slow'),
      advice: translate('fendra_app.issue_internet.please_try_again'),
    };
  }
  const lateText = lateStepText(message);
  if (lateText) return { title: translate(lateText), advice: '' };
  const position = positionFailureOf(message);
  if (position) return { title: translate(noPosition[position].title), advice: translate(noPosition[position].advice) };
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
