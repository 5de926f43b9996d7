/*
 * Serves the caller's notifications and takes in device tokens. Listing and marking as seen work
 * on the same stored list, so the NEW count drops to 0 once the seen route has run. An employee
 * without a list gets an empty page.
 */
import type { NotificationPage } from '../../src/features/notifications/types';
import { Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';

export const messages: Service = {
  at: pathOf('BASE_COMMS_URL'),
  access: 'bearer',
  routes: {
    'GET /v1/org/{orgId}/notifications': ({ query }, { organisation }, me): NotificationPage => {
      const own = organisation.notifications.get(me.uuid) ?? [];
      // Pages count from 1: with 45 notifications, limit 20 and page 2 give the 21st to the 40th,
      // and 40 < 45 means another follows. Without a limit the page is empty.
      const [limit, page] = ['limit', 'page'].map((name) => Number(query.get(name) ?? 0));
      const count = (wanted: string) => own.filter(({ status }) => status === wanted).length;
      return {
        docs: own.slice(Math.max(0, page - 1) * limit, page * limit),
        totalCount: { NEW: count('NEW'), SEEN: count('SEEN') },
        page,
        hasNextPage: limit > 0 && page * limit < own.length,
      };
    },

    'POST /v1/org/{orgId}/notifications/seen': (_call, { organisation }, me) => {
      for (const notification of organisation.notifications.get(me.uuid) ?? []) notification.status = 'SEEN';
      return {};
    },

    'POST /v1/device-token': (call, { received }, me) => {
      const { token, platform } = call.json<{ token?: string; platform?: string }>();
      if (!token || !platform) throw new Refusal(400, 'token and platform are needed');
      // The token itself isn't kept.
      received.deviceTokens.push({ empId: me.uuid, platform });
      return {};
    },
  },
};
