/*
 * Asks the system for the permissions that the app needs and has the location service switched on.
 * A failure to ask is logged and counts as a refusal, so callers needn't catch it; only
 * `requestGpsAgain` passes a rejection on. Storage and notifications are checked first, and
 * requested only where the check doesn't give true.
 */
import { appControl } from '@/platform/app';
import { location } from '@/platform/location';
import { permissions, type Rationale } from '@/platform/permissions';
import { warn } from '@/platform/warn';

export { signOut as forceLogout } from '@/session';

const answers = { buttonNeutral: 'Ask Me Later', buttonNegative: 'Cancel', buttonPositive: 'OK' };

const locationRationale: Rationale = {
  title: 'We need to get the location access',
  message: 'so you can mark attendance precisely',
  ...answers,
};

const notificationRationale: Rationale = {
  title: 'Notification',
  message: 'App needs access to your notification so you can get Updates',
  ...answers,
};

/**
 * Made for `.catch`: the rejected promise resolves to false instead.
 */
const asRefusal = (error: unknown) => {
  warn('A permission could not be asked for', error);
  return false;
};

/** Attendance needs the location service: whoever refuses to switch it on leaves the app. */
export async function triggerGPS(): Promise<void> {
  // A dialog that fails also gives false here, so the app exits then too.
  if (!(await location.promptForService().catch(asRefusal))) appControl.exit();
}

export const requestGps = async () => void (await permissions.request('location', locationRationale).catch(asRefusal));

/** For a person who tries again after a refusal. */
export const requestGpsAgain = () => permissions.requestAgain('location', locationRationale);

/**
 * A failed check only leads on to the request, whose answer then decides.
 */
export const requestReadWrite = async (): Promise<boolean> =>
  (await permissions.check('storage').catch(asRefusal)) || permissions.request('storage').catch(asRefusal);

export async function requestNotificationPermission(): Promise<void> {
  if (!(await permissions.check('notifications').catch(asRefusal)))
    await permissions.request('notifications', notificationRationale).catch(asRefusal);
}

export const requestAudioVideo = async () =>
  void (await permissions.requestAll(['microphone', 'camera']).catch(asRefusal));
