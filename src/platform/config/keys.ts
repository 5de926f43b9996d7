/**
 * Every build-time setting with its value for the local sandbox. "{host}" stands for the sandbox's own address
 * and is put in when the app starts. A build for real services must name each key itself.
 */
export const sandboxValues = {
  ENV: 'TEST',
  CLIENT_ID: 'demo-app',
  AUTH_ENDPOINT: '{host}/auth/authorize',
  TOKEN_ENDPOINT: '{host}/auth/token',
  USER_INFO_ENDPOINT: '{host}/auth/user',
  LOGOUT_ENDPOINT: '{host}/auth/logout',
  BASE_TAVREL_URL: '{host}/tavrel',
  BASE_ESS_URL: '{host}/ess',
  BASE_EMP_URL: '{host}/emp',
  BASE_CUST_URL: '{host}/cust',
  BASE_MGMT_URL: '{host}/mgmt',
  BASE_PAYROLL_URL: '{host}/payroll',
  BASE_INSURANCE_URL: '{host}/insurance',
  BASE_IDENTITY_URL_v2: '{host}/identity',
  BASE_COMMS_URL: '{host}/comms',
  BASE_CONFIG_URL: '{host}/config',
  BASE_UPSKILL_URL: '{host}/upskill',
  BASE_PLATFORM_URL: '{host}/platform',
  PLATFORM_BASE_URL: '{host}/web',
  REACT_APP_CLOUND_FRONT_URL: '{host}/files',
  HOMEPAGE_PWA_ENDPOINT: '{host}/pwa/home/',
  HOMEPAGE_PWA_PROFILE_ENDPOINT: '{host}/pwa/profile/',
  HOMEPAGE_PWA_FEEDS_ENDPOINT: '{host}/pwa/feeds/',
  ZENDESK_BASE_URL: '{host}/desk',
  ZENDESK_KEY: 'sandbox-desk-key',
  ZENDESK_DUMMY_USER_TOKEN: 'sandbox-desk-user',
  /** Ids of the help desk's own fields. */
  ZENDESK_FIELD_PHONE_NUMBER: '1001',
  ZENDESK_FIELD_EMAIL: '1002',
  ZENDESK_FIELD_ISSUE_TYPE: '1003',
  ZENDESK_FIELD_SITE_NAME: '1004',
  ZENDESK_FIELD_COMPANY: '1005',
  ZENDESK_FIELD_EMPLOYEE_CODE: '1006',
  ZENDESK_FIELD_USER_PROFILE_LINK: '1007',
  /** Who answers tickets and what they are filed as: with ENV "PROD", and with any other. */
  ZENDESK_GROUP_PROD: '2001',
  ZENDESK_GROUP_TEST: '2002',
  ZENDESK_FORM_PROD: '3001',
  ZENDESK_FORM_TEST: '3002',
  /** Stands in for the person while a ticket is rated. */
  ZENDESK_SUPPORT_MAILBOX: 'support@demo.invalid',
  /** Ids of the organisations that may raise tickets, with commas between them. */
  ZENDESK_TICKETING_ORGS: 'org-demo',
  GOOGLE_MAPS_SEARCH_URL: '{host}/maps?q=',
  GOOGLE_MAPS_NAVIGATION_URL: '{host}/maps?q=',
  GEOCODE_KEY: 'sandbox-geocode-key',
  PLAYSTORE_URL: '{host}/store',
  PHONE_NUMBER_CODE: '+91',
  /** Host of the sign-in redirect. */
  REDIRECT_HOST: 'sandbox.invalid',
  /** Answers 204 with an empty body while the internet is reachable. */
  PROBE_URL: '{host}/probe',
  /** Asked for a street address, with the position and GEOCODE_KEY put in. */
  GEOCODE_URL: '{host}/geocode?lat={latitude}&lng={longitude}&key={key}',
  /** Mail domains of the firm's own, with commas between them: nobody is reached there after leaving. */
  CORPORATE_MAIL_DOMAINS: 'demo.invalid',
  /** Stands in every address that is left for the time after an exit. */
  EXIT_ADDRESS_PINCODE: '560001',
  MAP_TILES_URL: '{host}/tiles/{z}/{x}/{y}.png',
  /** Domain of the cookies for the firm's web pages. */
  COOKIE_DOMAIN: '',
  /** Hosts of the deep-link service, with commas between them. */
  DEEP_LINK_HOSTS: 'links.sandbox.invalid,links-alternate.sandbox.invalid',
} as const;

/** Named by every build, but empty where a relay adds the help desk's keys, or where nobody raises tickets. */
export const canBeEmpty: readonly string[] = ['ZENDESK_KEY', 'ZENDESK_DUMMY_USER_TOKEN', 'ZENDESK_TICKETING_ORGS'];

/** Services that an organisation may do without: empty means off, in every build. */
export const optionalValues = {
  CRASH_REPORT_DSN: '',
  /** Hosts that receive the trace headers of crash reports, with commas between them. */
  TRACE_HOSTS: '',
  ANALYTICS_URL: '{sandbox}/analytics',
  REMOTE_CONFIG_URL: '{sandbox}/remote-config',
  /** A stream of push messages for browsers. */
  PUSH_STREAM_URL: '{sandbox}/push/stream',
  UPDATES_URL: '',
  /** Browser version only: the app's own address, to which the sign-in page comes back. */
  WEB_REDIRECT_URI: '',
} as const;

export type ConfigKey = keyof typeof sandboxValues | keyof typeof optionalValues;
export type Config = Readonly<Record<ConfigKey, string>>;
