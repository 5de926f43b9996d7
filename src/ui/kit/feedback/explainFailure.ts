import type { Translate } from '@/languages';
import { failureMessage } from '@/services/requests';

/** The message of a request that got no answer. */
export const networkError = 'Network Error';

/** What the client says by itself of an answer without a reason. */
const bareMessage = /^(Request failed with status code|timeout of) /;

/** What to tell a person of a failure or its message: the service's own words, where it gave some. */
export function explainFailure(failure: unknown, translate: Translate): { title: string; advice: string } {
  const messages =
    failure instanceof Error ? [failureMessage(failure, 'errorMessage'), failureMessage(failure, 'message')] : [failure];
  if (messages.includes(networkError)) {
    return {
      title: translate('fendra_app.issue_internet.no_internet_connection'),
      advice: translate('fendra_app.issue_internet.check_connection'),
    };
  }
  const reason = messages.find((message) => typeof message === 'string' && message && !bareMessage.test(message));
  if (reason) return { title: String(reason), advice: '' };
  return {
    title: translate('fendra_app.issue_internet.server_down'),
    advice: translate('fendra_app.issue_internet.please_try_again'),
  };
}
