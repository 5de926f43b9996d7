import { analytics } from '@/platform/analytics';
import type { EventProperties } from '@/platform/analytics/types';
import { device } from '@/platform/device';
import { session } from '@/session';
import { store } from '@/store';
import { returnBrowserName } from './browserName';

function userAttributes(): EventProperties {
  const { userData, industry } = store.getState().user;
  // After a sign-out the store still holds the person's record for a moment.
  if (session.get().phase !== 'signedIn' || Object.keys(userData).length === 0) return {};
  const { user, orgId, orgName, defaultRole, defaultLocation, tags } = userData;
  return {
    UserName: user?.nameInLowerCase,
    UserZVKTID: user?.empId,
    OrganisationId: orgId,
    OrganisationName: orgName,
    OrganisationIndustry: industry,
    Userdefaultrole: defaultRole,
    Userdefaultlocation: defaultLocation,
    Usercustomtag: JSON.stringify(tags),
    Usermobileno: user?.mobileNumber,
    Useremailid: user?.email,
  };
}

/** What every event tells: when, on which device, and who is signed in. */
export const returnAttributes = (): EventProperties => ({
  Timestamp: new Date().toISOString(),
  eventSource: 'Fendra App',
  BrowserName: returnBrowserName(),
  DeviceMake: device.brand,
  DeviceId: device.deviceId,
  ...userAttributes(),
});

/** Nobody waits for an event: without the device's name it is dropped. */
export function createEvent(name: string, properties: EventProperties = {}) {
  const attributes = returnAttributes();
  device
    .getDeviceName()
    .then((DeviceName) => analytics.recordEvent(name, { ...attributes, ...properties, DeviceName }))
    .catch(() => undefined);
}

/** Says whom the events that follow are about. */
export const createProfile = (profile: EventProperties) => analytics.userLogin(profile);

export { returnBrowserName };
