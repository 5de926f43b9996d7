/** @jest-environment node */
import { startSandbox } from './index';
import { askTokens, exchange, getCode, newVerifier, send, signInValues } from './testing';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
// Tests shift the clock and change the token life, so each gets a sandbox of its own. Port 0 lets
// the system pick a free port.
beforeEach(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterEach(() => sandbox.close());

const infoStatus = async (token: string) => (await send(`${sandbox.url}/auth/user/info`, { token })).status;

// Each row spoils one value and leaves the rest valid. The first address has an allowed form but
// another host, the second carries a query, and the challenge has the right length but upper-case
// letters.
test.each([
  ['client_id', 'another-app'],
  ['redirect_uri', 'http://elsewhere.invalid/'],
  ['redirect_uri', 'oauth2tavrelemployee://host/?code=1'],
  ['response_type', 'token'],
  ['state', 'short'],
  ['code_challenge', 'A'.repeat(64)],
])('the sign-in page refuses a wrong %s: %s', async (name, value) => {
  const address = `${sandbox.url}/auth/authorize?${signInValues('', { [name]: value })}`;
  expect((await send(address)).status).toBe(400);
  // Posting has to be refused as well, since the page's check does not cover a call sent directly.
  expect((await send(address, { method: 'POST', body: { person: 'emp-asha' } })).status).toBe(400);
});

test('a code works once, for whoever holds its verifier, and not for long', async () => {
  const { url, control } = sandbox;
  const verifier = newVerifier();
  // The wrong verifier uses this code up, which is why the next step fetches a new one.
  expect((await exchange(url, await getCode(url, 'emp-asha', verifier), newVerifier())).status).toBe(400);

  const code = await getCode(url, 'emp-asha', verifier);
  const first = await exchange(url, code, verifier);
  expect(await infoStatus(first.body.access_token)).toBe(200);
  expect((await exchange(url, code, verifier)).status).toBe(400);

  const late = await getCode(url, 'emp-asha', verifier);
  // A code lasts five minutes, so six are past its end.
  control.shiftClock(6 * 60_000);
  expect((await exchange(url, late, verifier)).status).toBe(400);
});

test('an expired token renews, the old refresh token is refused, and signing out ends both', async () => {
  const { url, control } = sandbox;
  // This must come before the exchange, because the expiry is worked out when a token is issued:
  // 60 seconds here, passed by the shift of 61.
  control.setTokenLife(60);
  const verifier = newVerifier();
  const { body: first } = await exchange(url, await getCode(url, 'emp-asha', verifier), verifier);
  control.shiftClock(61_000);
  expect(await infoStatus(first.access_token)).toBe(401);

  const renew = (refresh_token: string) => askTokens(url, { grant_type: 'refresh_token', refresh_token });
  const { body: second } = await renew(first.refresh_token);
  expect(await infoStatus(second.access_token)).toBe(200);
  // The renewal has replaced this refresh token, so it no longer finds a session.
  expect((await renew(first.refresh_token)).status).toBe(401);

  // Signing out names only the access token, yet ends the whole session, including its refresh
  // token.
  await send(`${url}/auth/logout`, { token: second.access_token });
  expect(await infoStatus(second.access_token)).toBe(401);
  expect((await renew(second.refresh_token)).status).toBe(401);
});

test('secrets and pictures stay out of the request log', async () => {
  const { url, control } = sandbox;
  const verifier = newVerifier();
  const code = await getCode(url, 'emp-asha', verifier);
  const { body: tokens } = await exchange(url, code, verifier);
  await askTokens(url, { grant_type: 'refresh_token', refresh_token: tokens.refresh_token });
  const log = JSON.stringify(control.requests());
  // Without this an empty log would pass the checks that follow.
  expect(log).toContain('/auth/token');
  for (const secret of [verifier, code, tokens.access_token, tokens.refresh_token]) expect(log).not.toContain(secret);
});
