export type Face = 'languagePick' | 'loading' | 'noInternet' | 'webApp' | 'dashboard';

interface Situation {
  mustChooseLanguage: boolean;
  /** The user record is on its way, and none is known from before. */
  isWaiting: boolean;
  /** A learning module comes before everything else. */
  mustFinishModule: boolean;
  isOffline: boolean;
  marksAttendance: boolean;
  mayUseWebHome: boolean;
}

/** What the home tab shows. Whoever marks attendance can do so without a network. */
export function chooseFace(situation: Situation): Face {
  const { isOffline, marksAttendance, mayUseWebHome } = situation;
  if (situation.mustChooseLanguage) return 'languagePick';
  if (situation.isWaiting) return 'loading';
  if (situation.mustFinishModule && isOffline) return 'noInternet';
  return mayUseWebHome && !(marksAttendance && isOffline) ? 'webApp' : 'dashboard';
}
