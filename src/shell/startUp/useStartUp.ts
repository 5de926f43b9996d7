/*
 * Runs the work of a start in one effect at mount: the offline schema, the permissions, the
 * integrity report and the location prompt, then the listeners that stay until unmount. A
 * rejection in one of the first three only warns and leaves the others running. Each listener
 * comes with a function that ends it, which the cleanup calls.
 */
import { useEffect, useRef } from 'react';
import { followOtherTabs, keepSending } from '@/features/attendance/startUp';
import { watchCutRatings } from '@/features/help/startUp';
import { appControl } from '@/platform/app';
import { crashReports } from '@/platform/crashReports';
import { deepLinks } from '@/platform/deepLinks';
import { device } from '@/platform/device';
import { location } from '@/platform/location';
import { warn } from '@/platform/warn';
import { DeeplinkManager } from '@/services/deepLinkHolder';
import { createEvent } from '@/services/events';
import { getLatLong } from '@/services/geofence';
import { clearForgottenPictures, setupSchema } from '@/services/offline';
import {
  requestGps,
  requestNotificationPermission,
  requestReadWrite,
  triggerGPS,
} from '@/services/permissions';
import { store } from '@/store';

/** In ms. The phone can ask about its location switch again only after a moment. */
const promptDelay = 1000;

/**
 * Asks for one permission at a time. A request that rejects ends the chain, and the remaining ones
 * are not made.
 */
async function askPermissions(): Promise<void> {
  await requestGps();
  await requestReadWrite();
  await requestNotificationPermission();
}

/** Adds the device's integrity to the crash reports. Nothing waits for it. */
async function reportIntegrity(): Promise<void> {
  // Without a position the report still goes out, with `isLocationMocked` undefined. A failed
  // integrity check fails the whole report.
  const [report, position] = await Promise.all([device.getIntegrity(), getLatLong().catch(() => undefined)]);
  crashReports.setContext('Device integrity', { ...report, isLocationMocked: position?.isLocationMocked });
}

const warnOfStep = (error: unknown) => warn('A start-up step failed', error);

/** What happens once at every start. No step waits for another. */
export function useStartUp(): void {
  const promptTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // The pictures are cleared only after the schema is set up; if that fails, the clearing is
    // skipped.
    setupSchema().then(clearForgottenPictures).catch(warnOfStep);
    askPermissions().catch(warnOfStep);
    reportIntegrity().catch(warnOfStep);
    void triggerGPS();
    const ends = [
      keepSending(),
      followOtherTabs(),
      watchCutRatings(),
      location.onServiceChange((isOn) => {
        if (isOn) return;
        // Switching off again within the delay restarts it, so quick toggling leads to one prompt.
        clearTimeout(promptTimer.current);
        promptTimer.current = setTimeout(() => void triggerGPS(), promptDelay);
      }),
      appControl.onStateChange((state) =>
        createEvent(state === 'active' ? 'ZV_foreground_state' : 'ZV_background_state'),
      ),
      deepLinks.subscribe((event) => {
        // Events that don't stem from a clicked link go no further.
        if (event.params['+clicked_branch_link']) DeeplinkManager.getInstance().loadDeeplinkData(event, store.dispatch);
      }),
    ];
    return () => {
      clearTimeout(promptTimer.current);
      ends.forEach((end) => end());
    };
  }, []);
}
