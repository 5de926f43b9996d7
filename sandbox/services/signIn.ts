import { sandboxValues } from '../../src/platform/config/keys';
import type { Call } from '../http/call';
import { html, picture, Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { permissionsOf } from '../organisation/rights';
import type { Language } from '../organisation/types';
import { escape, layout } from '../pages/layout';
import { signInPage, signInRefusedPage } from '../pages/signIn';
import { portraitOf } from '../portraits';

const rules: [name: string, pattern: RegExp][] = [
  ['client_id', new RegExp(`^${sandboxValues.CLIENT_ID}$`)],
  ['redirect_uri', /^oauth2tavrelemployee:\/\/[\w.-]+$/],
  ['response_type', /^code$/],
  ['state', /^[A-Za-z0-9]{8}$/],
  ['code_challenge', /^[0-9a-f]{64}$/],
];

const faultyValue = (query: URLSearchParams) =>
  rules.find(([name, pattern]) => !pattern.test(query.get(name) ?? ''))?.[0];

const framing = { 'Content-Security-Policy': "frame-ancestors 'self'" };
const clientHeader = `Basic ${Buffer.from(sandboxValues.CLIENT_ID).toString('base64')}`;

interface TokenRequest {
  grant_type?: string;
  code?: string;
  code_verifier?: string;
  redirect_uri?: string;
  refresh_token?: string;
}

export const bearerOf = (call: Call) => /^Bearer (\S+)$/.exec(call.headers.authorization ?? '')?.[1] ?? '';

export const signIn: Service = {
  at: '',
  access: 'open',
  routes: {
    [`GET ${pathOf('AUTH_ENDPOINT')}`]: ({ query }, { organisation }) => {
      const faulty = faultyValue(query);
      return faulty
        ? html(signInRefusedPage(faulty), 400, framing)
        : html(signInPage(organisation.employees), 200, framing);
    },

    /** Sent by the page itself with the values it was opened with. */
    [`POST ${pathOf('AUTH_ENDPOINT')}`]: (call, { organisation, sessions }) => {
      const faulty = faultyValue(call.query);
      if (faulty) throw new Refusal(400, `${faulty} is missing or wrong`);
      const { person } = call.json<{ person: string }>();
      const employee = organisation.employees.find(({ uuid }) => uuid === person);
      if (!employee) throw new Refusal(404, 'There is no such person');
      const redirectUri = call.query.get('redirect_uri')!;
      const code = sessions.createCode(employee.userId, call.query.get('code_challenge')!, redirectUri);
      return { url: `${redirectUri}?code=${code}&state=${call.query.get('state')}` };
    },

    'GET /auth/portraits/{empId}.jpg': ({ params }) => picture(portraitOf(params.empId)),

    [`POST ${pathOf('TOKEN_ENDPOINT')}`]: (call, { sessions }) => {
      if (call.headers.authorization !== clientHeader) throw new Refusal(401, 'Unknown client');
      const body = call.json<TokenRequest>();
      if (body.grant_type === 'refresh_token') {
        const tokens = sessions.renew(body.refresh_token ?? '');
        if (!tokens) throw new Refusal(401, 'The session has ended');
        return tokens;
      }
      if (body.grant_type !== 'authorization_code') throw new Refusal(400, 'Unknown grant_type');
      const tokens = sessions.exchange(body.code ?? '', body.code_verifier ?? '', body.redirect_uri ?? '');
      if (!tokens) throw new Refusal(400, 'The code is wrong, used or too old');
      return tokens;
    },
  },
};

export const identity: Service = {
  at: pathOf('USER_INFO_ENDPOINT'),
  access: 'bearer',
  routes: {
    'GET /info': (_call, { organisation }, me) => ({
      user: {
        userId: me.userId,
        empId: me.uuid,
        orgId: me.orgId,
        employeeId: me.employeeId,
        firstName: me.firstName,
        nameInLowerCase: me.nameInLowerCase,
        email: me.contacts.find(({ type }) => type === 'EMAIL')?.contact ?? '',
        mobileNumber: me.contacts.find(({ type, isPrimary }) => type === 'MOBILE' && isPrimary)?.contact ?? '',
        defaultRole: me.defaultRole,
        defaultLocation: me.defaultLocation,
        language: organisation.languages.get(me.uuid),
      },
      permissions: permissionsOf(me),
      policies: {},
    }),

    'PUT /{userId}/preferred-language': (call, { organisation }, me) => {
      if (call.params.userId !== me.userId) throw new Refusal(403, 'Only your own language can be changed');
      const { code, name } = call.json<Language>();
      if (!code || !name) throw new Refusal(400, 'A language has a code and a name');
      organisation.languages.set(me.uuid, { code, name });
      return {};
    },
  },
};

export const signOut: Service = {
  at: pathOf('LOGOUT_ENDPOINT'),
  access: 'bearer',
  routes: {
    'GET ': (call, { sessions }) => {
      sessions.end(bearerOf(call));
      return {};
    },
  },
};

/** Opens the pay partner's pages without another sign-in. */
export const singleSignOn: Service = {
  at: pathOf('BASE_IDENTITY_URL_v2'),
  access: 'bearer',
  routes: {
    'POST /org/{orgId}/apps/{appId}/sso/init/bindings/http-post': (call) => {
      const { nextURL } = call.json<{ nextURL?: string }>();
      if (!nextURL) throw new Refusal(400, 'nextURL is missing');
      return { content: layout('Pay partner', `<h1>Pay partner</h1><p>${escape(nextURL)}</p>`) };
    },
  },
};
