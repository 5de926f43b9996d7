import type { Unsubscribe } from '../types';

export interface PushMessage {
  data: { title?: string; body?: string; branchIoLink?: string };
}

interface LocalNotification {
  title: string;
  message: string;
  /** Handed back when the notification is tapped. */
  link?: string;
}

interface NotificationChannel {
  id: string;
  name: string;
  description?: string;
}

export interface Push {
  requestPermission(): Promise<boolean>;
  /** This installation's push token; null where there is no push service. */
  getToken(): Promise<string | null>;
  deleteToken(): Promise<void>;
  /** Call it while the app's first module loads: the system may start the app for a message alone. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
  onForegroundMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /** A system notification that was tapped while the app was in the background. */
  onOpened(listener: (message: PushMessage) => void): Unsubscribe;
  /** The notification that started the app, or null. */
  initial(): Promise<PushMessage | null>;
  /** Shows it at once, on a high channel without a sound. */
  showLocal(channel: NotificationChannel, notification: LocalNotification): Promise<void>;
  onLocalTap(listener: (link: string | undefined) => void): Unsubscribe;
}
