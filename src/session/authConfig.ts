/*
 * Gathers the endpoints, client id and return address that a sign-in and its code exchange work
 * with, and the headers for the token service.
 */
import { config } from '@/platform/config';
import { linkScheme } from '@/platform/config/build';
import { links } from '@/platform/links';

/**
 * The app's own link scheme is used only where no web return address exists.
 */
export const authConfig = {
  authorization_endpoint: config.AUTH_ENDPOINT,
  token_endpoint: config.TOKEN_ENDPOINT,
  userinfo_endpoint: config.USER_INFO_ENDPOINT,
  logout_endpoint: config.LOGOUT_ENDPOINT,
  client_id: config.CLIENT_ID,
  response_type: 'code',
  redirect_uri: links.webReturn?.address ?? `${linkScheme}://${config.REDIRECT_HOST}`,
  grant_type: 'authorization_code',
} as const;

/** The token service wants the client id alone: no colon, no secret. */
export const headers = {
  'Content-Type': 'application/json',
  Authorization: `Basic ${btoa(authConfig.client_id)}`,
};
