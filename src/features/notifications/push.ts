import { deepLinks } from '@/platform/deepLinks';
import { push, type PushMessage } from '@/platform/push';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { setFcmTokenToFirebase } from '@/services/user';
import { session } from '@/session';

const channel = {
  id: 'fendra-app-channel',
  name: 'fendra-app-lumivo',
  description: 'A channel to categorise your notifications',
};

/** The screens that take the link need a moment to appear. */
const openingDelay = 1000;

let lastOpened: string | undefined;

/** Opens a link once. The notification that starts the app is reported twice. */
function openLink(link?: string): void {
  if (!link || link === lastOpened) return;
  lastOpened = link;
  setTimeout(() => {
    lastOpened = undefined;
    deepLinks.openUrl(link);
  }, openingDelay);
}

const openLinkOf = (message: PushMessage | null) => openLink(message?.data.branchIoLink);

async function registerToken(): Promise<void> {
  if (session.get().phase !== 'signedIn') return;
  const [token, registered] = await Promise.all([push.getToken(), keyValueStore.getItem('fcmToken')]);
  if (token && token !== registered) await setFcmTokenToFirebase(token);
}

/**
 * Asks for the permission and registers this installation once somebody is signed in. Registers again only after its
 * token has changed.
 */
export async function requestUserPermission(): Promise<void> {
  try {
    if (await push.requestPermission()) await registerToken();
  } catch (error) {
    warn('Push messages could not be set up', error);
  }
}

let isListening = false;

/**
 * Sets the handlers only once: Android may draw the app anew while its code runs on, and a second set would show each
 * message twice.
 */
export function notificationListener(): void {
  if (isListening) return;
  isListening = true;
  push.onOpened(openLinkOf);
  push.initial().then(openLinkOf, (error) => warn('The message that opened the app could not be read', error));
  push.onForegroundMessage(({ data }) => {
    const notification = { title: data.title ?? '', message: data.body ?? '', link: data.branchIoLink };
    push.showLocal(channel, notification).catch((error) => warn('A message could not be shown', error));
  });
  push.onLocalTap(openLink);
}

/** Leaves messages in the background to the system, which shows them. */
export const handleNotificationInBackground = () => push.setBackgroundHandler(async () => undefined);
