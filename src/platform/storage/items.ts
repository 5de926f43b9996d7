/** How long an item stays: as long as the app on this device, until another person signs in, or until the session ends. */
export type Lifetime = 'device' | 'person' | 'session';

interface Item {
  until: Lifetime;
  /** A secret or a personal record: a phone seals it. */
  isSealed?: true;
  /** Each of a browser's tabs has its own. */
  isOfTab?: true;
}

/** All that can be stored under a key. Signing out ends a person's items with those of the session. */
const items = {
  session_id: { until: 'session' },
  access_token: { until: 'session', isSealed: true },
  refresh_token: { until: 'session', isSealed: true },
  userInfoData: { until: 'session', isSealed: true },
  user_data: { until: 'session', isSealed: true },
  userData: { until: 'session', isSealed: true },
  fcmToken: { until: 'session' },
  'implemented-change-language': { until: 'session' },

  // The running shift; the service knows it too.
  loginTime: { until: 'session' },
  siteId: { until: 'session' },
  shiftId: { until: 'session' },
  STATUS_LOGIN_DATA: { until: 'session' },
  shifts: { until: 'session' },
  mode: { until: 'session' },

  /** Whose the following are. */
  person: { until: 'person' },
  // The wait before the next marking counts from these two.
  logoutTime: { until: 'person' },
  currentTimeOfMarkAttendance: { until: 'person' },
  'finished-module': { until: 'person' },
  // Sent again when this person comes back.
  log_decisions: { until: 'person', isSealed: true },
  zendesk_tickets: { until: 'person', isSealed: true },
  zendesk_requesters: { until: 'person', isSealed: true },

  // The proof of a sign-in that is under way, which the sign-in itself takes away.
  state: { until: 'device', isSealed: true, isOfTab: true },
  code_verifier: { until: 'device', isSealed: true, isOfTab: true },

  firstCapture: { until: 'device' },
  help_support_enabled: { until: 'device' },
  patch_version: { until: 'device' },
  table: { until: 'device' },
  table_logs: { until: 'device' },
  fullImageTable: { until: 'device' },
} satisfies Record<string, Item>;

export type StoredKey = keyof typeof items;

/** Items of another version are deleted with the session. */
const unknown: Item = { until: 'session' };

export const itemOf = (key: string): Item => (Object.hasOwn(items, key) ? items[key as StoredKey] : unknown);
