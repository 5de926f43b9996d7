/*
 * Plays the authorization server: the page opens with the app's values, posting a chosen person to
 * the same address with the same query gives a code, and the token address turns that code into
 * tokens or renews them. Codes and tokens live in the world's sessions, so the steps share nothing
 * else.
 */
import { sandboxValues } from '../../src/platform/config/keys';
import type { Call } from '../http/call';
import { html, Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { signInPage, signInRefusedPage } from '../pages/signIn';
import { followZone } from '../world';

/**
 * The first rule that fails names the fault, so the order decides what is reported. A redirect
 * address may hold no "?" or "#", because the answer appends "?code=" to it. The challenge must be
 * lower-case hex, as it is later compared as text with a hex digest.
 */
const rules: [name: string, pattern: RegExp][] = [
  ['client_id', new RegExp(`^${sandboxValues.CLIENT_ID}$`)],
  ['redirect_uri', /^(oauth2tavrelemployee|http):\/\/[^?#]+$/],
  ['response_type', /^code$/],
  ['state', /^[A-Za-z0-9]{8}$/],
  ['code_challenge', /^[0-9a-f]{64}$/],
];

/** A web address has to be one of the app that the sandbox serves. */
const isElsewhere = (redirectUri: string, host = '') =>
  redirectUri.startsWith('http') && !redirectUri.startsWith(`http://${host}/`);

function faultyValue({ query, headers }: Call) {
  const faulty = rules.find(([name, pattern]) => !pattern.test(query.get(name) ?? ''))?.[0];
  // This runs only when no pattern has failed, so redirect_uri is present by now.
  return faulty ?? (isElsewhere(query.get('redirect_uri')!, headers.host) ? 'redirect_uri' : undefined);
}

/**
 * Browsers then show the page in a frame only within pages of its own origin.
 */
const framing = { 'Content-Security-Policy': "frame-ancestors 'self'" };
const clientHeader = `Basic ${Buffer.from(sandboxValues.CLIENT_ID).toString('base64')}`;

interface TokenRequest {
  grant_type?: string;
  code?: string;
  code_verifier?: string;
  redirect_uri?: string;
  refresh_token?: string;
}

export const signIn: Service = {
  at: '',
  access: 'open',
  routes: {
    [`GET ${pathOf('AUTH_ENDPOINT')}`]: (call, { organisation }) => {
      const faulty = faultyValue(call);
      return faulty
        ? html(signInRefusedPage(faulty), 400, framing)
        : html(signInPage(organisation.employees), 200, framing);
    },

    /** Sent by the page itself with the values it was opened with. */
    [`POST ${pathOf('AUTH_ENDPOINT')}`]: (call, world) => {
      const faulty = faultyValue(call);
      if (faulty) throw new Refusal(400, `${faulty} is missing or wrong`);
      const { person, timeZone } = call.json<{ person: string; timeZone?: string }>();
      const employee = world.organisation.employees.find(({ uuid }) => uuid === person);
      if (!employee) throw new Refusal(404, 'There is no such person');
      if (timeZone) followZone(world, timeZone);
      const redirectUri = call.query.get('redirect_uri')!;
      // The challenge and the redirect address are kept with the code, so that the exchange can
      // demand the matching verifier and the same address.
      const code = world.sessions.createCode(employee.userId, call.query.get('code_challenge')!, redirectUri);
      return { url: `${redirectUri}?code=${code}&state=${call.query.get('state')}` };
    },

    [`POST ${pathOf('TOKEN_ENDPOINT')}`]: (call, { sessions }) => {
      if (call.headers.authorization !== clientHeader) throw new Refusal(401, 'Unknown client');
      const body = call.json<TokenRequest>();
      if (body.grant_type === 'refresh_token') {
        // Renewing replaces both tokens of the session; the refresh token just sent does not work
        // again.
        const tokens = sessions.renew(body.refresh_token ?? '');
        if (!tokens) throw new Refusal(401, 'The session has ended');
        return tokens;
      }
      if (body.grant_type !== 'authorization_code') throw new Refusal(400, 'Unknown grant_type');
      // A failed exchange uses the code up too, so the app has to sign in anew after a wrong
      // verifier.
      const tokens = sessions.exchange(body.code ?? '', body.code_verifier ?? '', body.redirect_uri ?? '');
      if (!tokens) throw new Refusal(400, 'The code is wrong, used or too old');
      return tokens;
    },
  },
};
