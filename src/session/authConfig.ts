import { config } from '@/platform/config';

/** A browser can't open the app's own scheme: there the sign-in page comes back to an address of the app. */
const redirectUri = config.WEB_REDIRECT_URI || `oauth2tavrelemployee://${config.REDIRECT_HOST}`;

export const authConfig = {
  authorization_endpoint: config.AUTH_ENDPOINT,
  token_endpoint: config.TOKEN_ENDPOINT,
  userinfo_endpoint: config.USER_INFO_ENDPOINT,
  logout_endpoint: config.LOGOUT_ENDPOINT,
  client_id: config.CLIENT_ID,
  response_type: 'code',
  redirect_uri: redirectUri,
  grant_type: 'authorization_code',
} as const;

/** The token service wants the client id alone: no colon, no secret. */
export const headers = {
  'Content-Type': 'application/json',
  Authorization: `Basic ${btoa(authConfig.client_id)}`,
};
