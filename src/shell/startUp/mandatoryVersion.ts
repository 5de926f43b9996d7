/*
 * Compares the build number with a remotely configured minimum and, if it is lower, shows a dialog
 * with two ways on: exit, or the store page followed by an exit.
 */
import { appControl } from '@/platform/app';
import { config } from '@/platform/config';
import { manifest } from '@/platform/config/build';
import { dialogs } from '@/platform/dialogs';
import { links } from '@/platform/links';
import { remoteConfig } from '@/platform/remoteConfig';

let isAsking = false;

export async function redirectToPlaystore(): Promise<void> {
  // Lowered before the link is tried, so a later check can ask again even if the store page can't
  // be opened.
  isAsking = false;
  if (!(await links.canOpen(config.PLAYSTORE_URL))) {
    dialogs.alert('Link is not supported !');
    return;
  }
  await links.open(config.PLAYSTORE_URL);
  setTimeout(appControl.exit, 1000);
}

/** Stops builds that the services no longer accept. Without an answer every build goes on. */
export async function checkMandatoryVersion(): Promise<number> {
  const mandatory = await remoteConfig.fetchNumber('tavrel_employee_app_mandatory_version').catch(() => 0);
  // Build 41 with a minimum of 42 opens the dialog; a failed fetch gives 0, which stops no build.
  // The flag keeps repeated checks from stacking dialogs.
  if (Number(manifest.buildNumber) < mandatory && !isAsking) {
    isAsking = true;
    dialogs.alert(
      'Update Your App',
      'New Version available! Kindly Update from play store',
      [
        { text: 'Cancel', onPress: appControl.exit },
        { text: 'Update', onPress: () => void redirectToPlaystore() },
      ],
      { cancelable: false },
    );
  }
  return mandatory;
}
