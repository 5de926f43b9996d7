import { crypto, toHex } from '@/platform/crypto';
import { keyValueStore } from '@/platform/storage';
import { authConfig } from './authConfig';

const stateAlphabet = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';

function randomState(): string {
  // Bytes above the last whole multiple of the alphabet would favour its first characters.
  const limit = 256 - (256 % stateAlphabet.length);
  let state = '';
  while (state.length < 8) {
    const [byte = limit] = crypto.randomBytes(1);
    if (byte < limit) state += stateAlphabet[byte % stateAlphabet.length];
  }
  return state;
}

function authorizationUrl(state: string, challenge: string): string {
  const { authorization_endpoint, client_id, redirect_uri, response_type } = authConfig;
  const query = Object.entries({ client_id, redirect_uri, response_type, state, code_challenge: challenge })
    .filter(([, value]) => value)
    .map(([key, value]) => `${key}=${encodeURIComponent(value).replace(/[!'()*]/g, escapeMark)}`);
  return `${authorization_endpoint}?${query.join('&')}`;
}

const escapeMark = (mark: string) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`;

/** Begins one sign-in: its proof and state are stored, and only the newest ones count. */
export async function createSignInRequest(): Promise<string> {
  const verifier = toHex(crypto.randomBytes(45));
  const challenge = await crypto.sha256(verifier);
  const state = randomState();
  await Promise.all([keyValueStore.setItem('code_verifier', verifier), keyValueStore.setItem('state', state)]);
  return authorizationUrl(state, challenge);
}
