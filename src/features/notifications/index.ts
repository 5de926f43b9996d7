export { callNotificationCount } from './service';
export { handleNotificationInBackground, notificationListener, requestUserPermission } from './push';
