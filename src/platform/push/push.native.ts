/*
 * Connects the app's push interface to expo-notifications. A push that arrives in the foreground
 * is kept off the screen and given to the listener, while a notification made by `showLocal` is
 * let through; `isPush` tells the two apart by their trigger. Taps of both kinds run through
 * `onTap`, which sorts them by the same test. Token calls go through `whereThereIsAService`, so
 * that a missing messaging service doesn't count as an error.
 */
import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
import { defineTask } from 'expo-task-manager';
import { askInTurn } from '../permissions/askInTurn';
import { warn } from '../warn';
import type { Push, PushMessage } from './types';

const backgroundTask = 'push-in-background';

type Notification = Notifications.Notification;
type Data = PushMessage['data'];

/**
 * `Object` turns a null trigger into an empty object, so reading `type` gives undefined instead of
 * throwing.
 */
const isPush = ({ request }: Notification) => Object(request.trigger).type === 'push';
const dataOf = ({ request }: Notification) => request.content.data as Data;

/** Gives nothing in a build without the messaging service's settings. */
async function whereThereIsAService<Answer>(ask: () => Promise<Answer>): Promise<Answer | null> {
  try {
    return await ask();
  } catch (error) {
    if (/FirebaseApp|google-services/i.test((error as Error).message)) return null;
    throw error;
  }
}

// Push messages are shown by the app itself, as local notifications.
Notifications.setNotificationHandler({
  handleNotification: async (notification) => ({
    shouldShowBanner: !isPush(notification),
    shouldShowList: !isPush(notification),
    shouldPlaySound: !isPush(notification), // lets it vibrate and drop down; it names no sound itself
    shouldSetBadge: false,
  }),
});

/**
 * Each subscription made here hears both kinds of tap, so `isWanted` has to pick out the ones
 * meant for its listener.
 */
function onTap(isWanted: (notification: Notification) => boolean, listener: (data: Data) => void) {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    // Otherwise this notification would later count as the one that started the app.
    Notifications.clearLastNotificationResponse();
    if (isWanted(notification)) listener(dataOf(notification));
  });
  return () => subscription.remove();
}

export const push: Push = {
  requestPermission: async () => (await askInTurn(() => Notifications.requestPermissionsAsync())).granted,
  getToken: () => whereThereIsAService(async () => (await Notifications.getDevicePushTokenAsync()).data as string),
  async deleteToken() {
    await whereThereIsAService(Notifications.unregisterForNotificationsAsync);
  },
  setBackgroundHandler(handler) {
    defineTask<Notifications.NotificationTaskPayload>(backgroundTask, async ({ data }) => {
      // While the app is active, `onForegroundMessage` takes the message, and handling it here too
      // would process it twice. A payload without a `data` field is skipped.
      if (AppState.currentState !== 'active' && 'data' in data) await handler({ data: data.data as Data });
    });
    // Nothing waits for the registration, so its failure has to be caught here, and it is only
    // logged.
    Notifications.registerTaskAsync(backgroundTask).catch((error) => warn('Messages cannot be taken in the background', error));
  },
  onForegroundMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener((notification) => {
      // The message's own data is spread last and wins: with "A" as the title here and "B" in the
      // data, the listener gets "B", and without a title in the data it gets "A".
      const { title, body } = notification.request.content;
      // The text may stand in the part that the phone shows by itself while the app is behind.
      if (isPush(notification)) listener({ data: { title: title ?? undefined, body: body ?? undefined, ...dataOf(notification) } });
    });
    return () => subscription.remove();
  },
  onOpened: (listener) => onTap(isPush, (data) => listener({ data })),
  async initial() {
    const response = Notifications.getLastNotificationResponse();
    // Clearing makes this a single reading: a second call gives null unless another tap has come
    // since.
    Notifications.clearLastNotificationResponse();
    return response && { data: dataOf(response.notification) };
  },
  async showLocal({ id, name, description }, { title, message, link }) {
    // The channel has to exist before the notification is scheduled on it, since Android 8 and
    // later drop one whose channel is unknown.
    await Notifications.setNotificationChannelAsync(id, {
      name,
      description,
      importance: Notifications.AndroidImportance.HIGH,
      sound: null,
      enableVibrate: true,
    });
    await Notifications.scheduleNotificationAsync({
      content: { title, body: message, data: { branchIoLink: link }, sound: false, vibrate: [0, 250, 250, 250] },
      trigger: { channelId: id },
    });
  },
  // The link comes back under `branchIoLink`, the key that `showLocal` stores it by, so the two
  // must change together.
  onLocalTap: (listener) => onTap((notification) => !isPush(notification), (data) => listener(data.branchIoLink)),
};
