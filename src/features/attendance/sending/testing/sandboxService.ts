/*
 * Signs a person in to a running service over HTTP and returns a function that fits the phone's
 * post option. The sign-in is the OAuth authorization code flow with PKCE: the first request
 * carries the hash of a verifier, the second trades the code for a token by showing the verifier
 * itself, and later calls carry that token.
 */
import { createHash } from 'node:crypto';
import { request } from 'node:http';
import type { Outcome } from '../verdict';

const post = (url: string, body: object, headers: Record<string, string>) =>
  new Promise<Outcome>((resolve, reject) => {
    const sending = request(url, { method: 'POST', headers }, async (answer) => {
      let text = '';
      for await (const part of answer) text += part;
      // A page or an empty body stays text, so the verdict can tell it from an answer in JSON.
      resolve({ status: answer.statusCode, body: text.startsWith('{') ? JSON.parse(text) : text });
    });
    sending.on('error', reject).end(JSON.stringify(body));
  });

/** Signs a person of the demo organisation in and gives the way their phone sends. */
export async function connectPhone(url: string, person: string) {
  const verifier = 'a-verifier';
  const redirect_uri = 'oauth2tavrelemployee://sandbox.invalid';
  const query = new URLSearchParams({
    client_id: 'demo-app',
    response_type: 'code',
    state: 'abcd1234',
    code_challenge: createHash('sha256').update(verifier).digest('hex'),
    redirect_uri,
  });
  const redirect = await post(`${url}/auth/authorize?${query}`, { person }, {});
  const code = new URL((redirect.body as { url: string }).url).searchParams.get('code');
  const grant = { grant_type: 'authorization_code', code, code_verifier: verifier, redirect_uri };
  const tokens = await post(`${url}/auth/token`, grant, { Authorization: `Basic ${btoa('demo-app')}` });
  const { access_token } = tokens.body as { access_token: string };

  // A failed connection becomes an outcome without a status, as the sync expects; during the
  // sign-in above it rejects.
  return (path: string, body: object): Promise<Outcome> =>
    post(`${url}/tavrel${path}`, body, { Authorization: `Bearer ${access_token}` }).catch(() => ({}));
}
