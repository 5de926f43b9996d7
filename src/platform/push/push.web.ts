/*
 * Takes messages from an event stream while the page is open, and shows notifications through the
 * browser or, where that fails, as a banner. The stream is open only while there are message
 * listeners and a configured address: the first listener opens it and the removal of the last
 * closes it. Its address carries the token, so `deleteToken` has to restart it, which creates a
 * new token if someone still listens.
 */
import { config } from '../config';
import { crypto, toHex } from '../crypto';
import { showBanner } from './banner';
import { listen } from './stream';
import type { Push, PushMessage } from './types';

const tokenKey = 'pushToken';

const messageListeners = new Set<(message: PushMessage) => void>();
const tapListeners = new Set<(link: string | undefined) => void>();
let stopListening: (() => void) | undefined;

/** The service knows this browser by it. */
function getToken() {
  // The first call makes 16 random bytes into 32 hex digits; later calls give the stored token
  // back until it is deleted.
  const token = localStorage.getItem(tokenKey) ?? toHex(crypto.randomBytes(16));
  localStorage.setItem(tokenKey, token);
  return token;
}

/**
 * Closes the current stream before deciding about another, so it can be called after any change of
 * token or listeners without leaving two open.
 */
function followListeners() {
  stopListening?.();
  stopListening = undefined;
  if (!config.PUSH_STREAM_URL || messageListeners.size === 0) return;
  const address = `${config.PUSH_STREAM_URL}?token=${getToken()}`;
  stopListening = listen(address, (message) => messageListeners.forEach((listener) => listener(message)));
}

/** False where the browser shows none: Android's only do so for an installed page. */
function showNotification(title: string, body: string, onTap: () => void): boolean {
  if (!('Notification' in window) || Notification.permission !== 'granted') return false;
  try {
    const notification = new Notification(title, { body });
    notification.onclick = () => {
      window.focus();
      notification.close();
      onTap();
    };
    return true;
  } catch {
    return false;
  }
}

export const push: Push = {
  requestPermission: async () =>
    'Notification' in window && (await Notification.requestPermission()) === 'granted',
  getToken: async () => (config.PUSH_STREAM_URL ? getToken() : null),
  async deleteToken() {
    localStorage.removeItem(tokenKey);
    followListeners();
  },
  // A closed page hears nothing, so no message ever arrives in the background or starts the app.
  setBackgroundHandler: () => undefined,
  onOpened: () => () => undefined,
  initial: async () => null,
  onForegroundMessage(listener) {
    messageListeners.add(listener);
    // A further listener joins the open stream, since `followListeners` would close and reopen it.
    if (!stopListening) followListeners();
    return () => {
      messageListeners.delete(listener);
      if (messageListeners.size === 0) followListeners();
    };
  },
  async showLocal(_channel, { title, message, link }) {
    // The listeners are read at the moment of the tap, so one added after the notification
    // appeared is called as well.
    const tap = () => tapListeners.forEach((listener) => listener(link));
    if (!showNotification(title, message, tap)) showBanner(title, message, tap);
  },
  onLocalTap(listener) {
    tapListeners.add(listener);
    return () => tapListeners.delete(listener);
  },
};
