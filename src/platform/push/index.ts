export { push } from './push';
export type { LocalNotification, NotificationChannel, Push, PushMessage } from './types';
