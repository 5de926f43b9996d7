export type Face = 'languagePick' | 'loading' | 'noInternet' | 'webApp' | 'dashboard';

interface Situation {
  mustChooseLanguage: boolean;
  /** The user record is on its way, and none is known from before. */
  isWaiting: boolean;
  /** A learning module comes before everything else that the home web app has. */
  mustFinishModule: boolean;
  isOffline: boolean;
  /** The home web app can't be loaded, though there is a network. */
  hasPageFailed: boolean;
  marksAttendance: boolean;
  mayUseWebHome: boolean;
}

/** What the home tab shows. Whoever marks attendance can do so without a network, and without the home web app. */
export function chooseFace(situation: Situation): Face {
  const { isOffline, hasPageFailed, marksAttendance, mayUseWebHome } = situation;
  if (situation.mustChooseLanguage) return 'languagePick';
  if (situation.isWaiting) return 'loading';
  if (!mayUseWebHome) return 'dashboard';
  if (situation.mustFinishModule) return isOffline ? 'noInternet' : 'webApp';
  return marksAttendance && (isOffline || hasPageFailed) ? 'dashboard' : 'webApp';
}
