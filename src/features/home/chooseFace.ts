export type Face = 'languagePick' | 'loading' | 'noInternet' | 'webApp' | 'dashboard';

interface Situation {
  mustChooseLanguage: boolean;
  /** The user record is on its way, and none is known from before. */
  isWaiting: boolean;
  /** A learning module comes before everything else that the home web app has. */
  mustFinishModule: boolean;
  isOffline: boolean;
  /** There is a network, but the home web app can't be loaded. */
  hasPageFailed: boolean;
  marksAttendance: boolean;
  mayUseWebHome: boolean;
}

/**
 * What the home tab shows. Who marks attendance gets the dashboard when there is no network or the home web app fails.
 */
export function chooseFace(situation: Situation): Face {
  const { isOffline, hasPageFailed, marksAttendance, mayUseWebHome } = situation;
  if (situation.mustChooseLanguage) return 'languagePick';
  if (situation.isWaiting) return 'loading';
  if (!mayUseWebHome) return 'dashboard';
  if (situation.mustFinishModule) return isOffline ? 'noInternet' : 'webApp';
  return marksAttendance && (isOffline || hasPageFailed) ? 'dashboard' : 'webApp';
}
