import type { Translate } from '@/languages';
import { failureMessage } from '@/services/requests';

/** The message of a request that got no answer. */
export const networkError = 'Network Error';

const messageFields = ['errorMessage', 'message'] as const;

/** The words of the service, or of whoever gives a text. What the client says by itself is for developers. */
function reasonOf(failure: unknown): string | undefined {
  if (!(failure instanceof Error)) return typeof failure === 'string' ? failure : undefined;
  return messageFields.map((field) => failureMessage(failure, field)).find((words) => words !== failure.message);
}

/** What to tell a person of a failure: its reason where one is known, and the way out. */
export function explainFailure(failure: unknown, translate: Translate): { title: string; advice: string } {
  if (failure === networkError || (failure as Error | undefined)?.message === networkError) {
    return {
      title: translate('fendra_app.issue_internet.no_internet_connection'),
      advice: translate('fendra_app.issue_internet.check_connection'),
    };
  }
  const reason = reasonOf(failure);
  if (reason) return { title: reason, advice: '' };
  return {
    title: translate('fendra_app.issue_internet.server_down'),
    advice: translate('fendra_app.issue_internet.please_try_again'),
  };
}
