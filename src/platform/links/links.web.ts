import { openTab } from '../browserTab';
import { config } from '../config';
import { linkScheme } from '../config/build';
import type { Links } from './types';

const listeners = new Set<(url: string) => void>();

const start = window.location.search ? window.location.href : null;

// A sign-in's code can be in the query, so that doesn't stay in the address bar. Two slashes would name another host.
const path = window.location.pathname.replace(/^\/+/, '/');
if (start || path !== window.location.pathname) window.history.replaceState(window.history.state, '', path);

const leave = (url: string) => window.location.assign(url);

/**
 * Leaves for another page, which replaces this one in the browser's history. A browser that has kept this page all the
 * same loads it anew.
 */
function leaveFor(url: string) {
  window.addEventListener('pageshow', ({ persisted }) => persisted && window.location.reload());
  window.location.replace(url);
}

/** What a browser does with each scheme. Any other is refused: a "javascript:" address would run as the app's own code. */
const openers: Partial<Record<string, (url: string) => void>> = {
  'http:': openTab,
  'https:': openTab,
  'tel:': leave,
  'mailto:': leave,
  // No browser knows the app's own scheme, so its links come straight back.
  [`${linkScheme}:`]: (url) => listeners.forEach((listener) => listener(url)),
};

const openerOf = (url: string) => openers[/^[a-z][a-z\d+.-]*:/i.exec(url)?.[0].toLowerCase() ?? ''];

export const links: Links = {
  canOpen: async (url) => openerOf(url) !== undefined,
  async open(url) {
    const opener = openerOf(url);
    if (!opener) throw new Error('A browser cannot open this address.');
    opener(url);
  },
  initial: async () => start,
  webReturn: config.WEB_REDIRECT_URI ? { address: config.WEB_REDIRECT_URI, leaveFor } : undefined,
  onOpened(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
