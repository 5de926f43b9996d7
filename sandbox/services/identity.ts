/*
 * Tells the app who is signed in, stores the preferred language, ends sessions and starts a single
 * sign-on. The language is kept in the organisation by employee uuid: the PUT route writes it
 * there and the info route reads it back, so a change shows in the next answer.
 */
import { Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { permissionsOf } from '../organisation/rights';
import type { Language } from '../organisation/types';
import { signOnPage } from '../pages/payPartner';

/**
 * The mobile number must be marked as primary, while the first e-mail contact will do. Either is
 * empty text if there is no such contact. The switch missingRights shapes the permissions.
 */
export const identity: Service = {
  at: pathOf('USER_INFO_ENDPOINT'),
  access: 'bearer',
  routes: {
    'GET /info': (_call, { organisation, switches }, me) => ({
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
      permissions: permissionsOf(me, switches.missingRights),
      policies: {},
    }),

    'PUT /{userId}/preferred-language': (call, { organisation }, me) => {
      // The path holds the userId, not the uuid under which the language is stored.
      if (call.params.userId !== me.userId) throw new Refusal(403, 'Only your own language can be changed');
      const { code, name } = call.json<Language>();
      if (!code || !name) throw new Refusal(400, 'A language has a code and a name');
      // Only code and name are kept, so further fields in the body are dropped.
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
      // Sessions are ended by the bare token, so the scheme in front of it is cut off.
      sessions.end(call.headers.authorization!.replace('Bearer ', ''));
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
      const { replyURL, nextURL } = call.json<{ replyURL?: string; nextURL?: string }>();
      // The page that comes back is built from both addresses, so a call without one of them is
      // refused before it is made.
      if (!replyURL || !nextURL) throw new Refusal(400, 'replyURL and nextURL are needed');
      return { content: signOnPage(replyURL, nextURL) };
    },
  },
};
