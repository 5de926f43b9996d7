import { config } from '../config';
import type { Cookies } from './types';

const attributes = (domain = '', path = '/') =>
  `; path=${path}; samesite=lax${domain && `; domain=${domain}`}${window.location.protocol === 'https:' ? '; secure' : ''}`;

/** The firm's pages see these only when they share a domain with the app. */
export const cookies: Cookies = {
  async set(_url, { name, value, domain, path }) {
    if (/[;\r\n\0]/.test(value)) throw new Error(`The value of cookie ${name} holds a sign that ends it.`);
    document.cookie = `${name}=${value}${attributes(domain, path)}`;
  },
  async clearAll() {
    const names = document.cookie.split('; ').map((cookie) => cookie.split('=')[0]);
    // A browser doesn't tell a cookie's domain, and removes it only under the right one.
    for (const name of names) {
      for (const domain of ['', config.COOKIE_DOMAIN]) document.cookie = `${name}=${attributes(domain)}; max-age=0`;
    }
  },
};
