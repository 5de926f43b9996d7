/*
 * Completes a sign-in: reads code and state from the returned link, compares the state with the
 * stored one, trades the code for tokens and has the new person identified.
 */
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { authConfig, headers } from './authConfig';
import { identifyNewcomer } from './identify';
import { runPendingReset } from './pendingReset';
import { apiRetry, fail, tokens } from './session';
import { isTokens } from './tokens';

const signInKeys = ['state', 'code_verifier'] as const;

function giveUp(): void {
  // A held session goes on in spite of a failed sign-in.
  if (!tokens.get()) fail('error');
}

async function exchange(code: string, code_verifier: string | null): Promise<void> {
  // Noted before the wait, so that begin gets the epoch of the asking.
  const askedIn = tokens.epoch();
  const outcome = await apiRetry({
    endpoint: authConfig.token_endpoint,
    payload: {
      code,
      code_verifier: code_verifier ?? undefined,
      redirect_uri: authConfig.redirect_uri,
      grant_type: 'authorization_code',
    },
    headers,
  });
  if (!('answer' in outcome) || !isTokens(outcome.answer.data)) return giveUp();
  await keyValueStore.forget('session'); // items that a failing store has kept from the last session
  if (await tokens.begin(outcome.answer.data, askedIn)) await identifyNewcomer();
}

let exchanging: string | null = null;

/** Takes the link that ends a sign-in. Any other link, or one that answers an older request, changes nothing. */
export async function handleRedirectUri(url: string): Promise<void> {
  const query = new URLSearchParams(url.split('?')[1]?.split('#')[0]);
  const [code, returned] = [query.get('code'), query.get('state')];
  // The same link can arrive twice; the second is dropped while the first is being exchanged.
  if (!code || !returned || exchanging === returned) return;
  exchanging = returned;
  runPendingReset();
  try {
    const [expected, verifier] = await Promise.all(signInKeys.map((key) => keyValueStore.getItem(key)));
    if (returned !== expected) return;
    // Removed before the exchange, so a repeated link finds no matching state, even after a
    // failure.
    await keyValueStore.multiRemove(signInKeys);
    await exchange(code, verifier ?? null);
  } catch (error) {
    warn('[Failed Access-Token Request - Error: ]', error);
    giveUp();
  } finally {
    exchanging = null;
  }
}
