import { config } from '../config';
import { hostsIn } from '../config/hosts';
import { links } from '../links';
import { linkEvent } from './linkEvent';
import type { DeepLinkEvent, DeepLinks } from './types';

const hosts = hostsIn(config.DEEP_LINK_HOSTS.toLowerCase());

const listeners = new Set<(event: DeepLinkEvent) => void>();
let unheard: DeepLinkEvent | undefined;
let isStarted = false;

function openUrl(url: string) {
  const event = linkEvent(url, hosts);
  if (!event) return;
  if (listeners.size === 0) unheard = event;
  listeners.forEach((listener) => listener(event));
}

let lastStart: string | null = null;

/**
 * Android may draw the app anew for a link while its code runs on. No listener hears of that link; only the initial
 * address names it.
 */
async function openStart() {
  const url = await links.initial().catch(() => null);
  if (!url || url === lastStart) return;
  lastStart = url;
  openUrl(url);
}

function start() {
  isStarted = true;
  links.onOpened(openUrl);
}

export const deepLinks: DeepLinks = {
  subscribe(listener) {
    if (!isStarted) start();
    if (listeners.size === 0) void openStart();
    listeners.add(listener);
    if (unheard) listener(unheard);
    unheard = undefined;
    return () => listeners.delete(listener);
  },
  openUrl,
  // The links are read on the device: there is no service to tell who opens them.
  setIdentity: () => undefined,
  logout: () => undefined,
};
