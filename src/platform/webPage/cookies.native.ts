/*
 * Hands cookies to the native manager, marked secure only when the address is https.
 */
import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from './types';

export const cookies: Cookies = {
  async set(url, cookie) {
    await CookieManager.set(url, { ...cookie, secure: /^https:/i.test(url) });
  },
  async clearAll() {
    await CookieManager.clearAll();
  },
};
