/*
 * Lets tests act as the app against a running sandbox over real HTTP. Everything goes through
 * send; getCode and exchange do the two halves of signing in, and signIn joins them into a person
 * who can get and post. The verifier given to getCode must be the one given to exchange, because
 * the first sends only its hash.
 */
import { createHash, randomBytes } from 'node:crypto';
import { request } from 'node:http';
import { sandboxValues } from '../src/platform/config/keys';
import { utcText } from './organisation/days';

/** What the tests of the sandbox do as the app does it. */
const redirectUri = `oauth2tavrelemployee://${sandboxValues.REDIRECT_HOST}`;

/**
 * The changes are spread last, so a test can replace any valid value with a wrong one.
 */
export const signInValues = (verifier: string, changes: Record<string, string> = {}) =>
  new URLSearchParams({
    client_id: sandboxValues.CLIENT_ID,
    redirect_uri: redirectUri,
    response_type: 'code',
    state: 'abcd1234',
    code_challenge: createHash('sha256').update(verifier).digest('hex'),
    ...changes,
  });

interface Sent {
  method?: string;
  token?: string;
  headers?: Record<string, string>;
  body?: unknown;
}

/** Node's own client: the one of the app's test set-up answers nothing. */
export function send(url: string, { method = 'GET', token, headers = {}, body }: Sent = {}) {
  return new Promise<{ status: number; body: any; headers: Record<string, unknown> }>((resolve, reject) => {
    const authorization = token ? { Authorization: `Bearer ${token}` } : undefined;
    // Headers of the caller come after the bearer token and can replace it. Without a shared agent
    // no connection is reused between calls.
    const call = request(url, { method, headers: { ...authorization, ...headers }, agent: false }, (answer) => {
      const chunks: Buffer[] = [];
      answer.on('data', (chunk) => chunks.push(chunk));
      answer.on('end', () => {
        // Chunks are joined before decoding, as a character of several bytes may be split between
        // two of them.
        const text = Buffer.concat(chunks).toString('utf8');
        const isJson = answer.headers['content-type']?.startsWith('application/json');
        resolve({ status: answer.statusCode!, body: isJson ? JSON.parse(text) : text, headers: answer.headers });
      });
    });
    call.on('error', reject);
    // A Buffer goes out as it is, an undefined body sends nothing, and an object goes as JSON.
    call.end(Buffer.isBuffer(body) ? body : body && JSON.stringify(body));
  });
}

/**
 * 45 bytes make 90 hex characters, within the 43 to 128 that PKCE allows.
 */
export const newVerifier = () => randomBytes(45).toString('hex');

export async function getCode(url: string, person: string, verifier: string): Promise<string> {
  const { body } = await send(`${url}/auth/authorize?${signInValues(verifier)}`, { method: 'POST', body: { person } });
  // The match stops at "&", so the state is left out. A refused sign-in has no url in its body,
  // and the test then fails here with a TypeError.
  return /[?&]code=(\w+)/.exec(body.url)![1];
}

export const askTokens = (url: string, body: Record<string, string>) =>
  send(`${url}/auth/token`, {
    method: 'POST',
    headers: { Authorization: `Basic ${Buffer.from(sandboxValues.CLIENT_ID).toString('base64')}` },
    body,
  });

/**
 * The redirect address must equal the one the code was created with, so both use the same
 * constant.
 */
export const exchange = (url: string, code: string, verifier: string) =>
  askTokens(url, { code, code_verifier: verifier, redirect_uri: redirectUri, grant_type: 'authorization_code' });

/**
 * The token is fixed at sign-in and not renewed: once it expires, get and post go on sending the
 * old one.
 */
export async function signIn(url: string, person: string) {
  const verifier = newVerifier();
  const { body } = await exchange(url, await getCode(url, person, verifier), verifier);
  const token: string = body.access_token;
  return {
    token,
    get: (path: string) => send(url + path, { token }),
    post: (path: string, content: unknown = {}) => send(url + path, { method: 'POST', token, body: content }),
  };
}

export type Person = Awaited<ReturnType<typeof signIn>>;

/** One face, captured at a moment; the id is padded to its full length. */
export const mark = (person: Person, id: string, time: number, changes: object = {}) =>
  person.post(`/tavrel/mark-attendance?req_uuid=${id.padEnd(32, '0')}`, {
    image: 'data:image/jpeg;base64,AAAA',
    location: { longitude: 77.59, latitude: 12.97 },
    shiftId: 'shift-north-day',
    siteId: 'site-north',
    timestamp: utcText(time),
    channel: 'FENDRA_APP',
    isOffline: false,
    supervisor: false,
    version: '3.4.2',
    roleSiteMapId: 'map-north-guard',
    ...changes,
  });
