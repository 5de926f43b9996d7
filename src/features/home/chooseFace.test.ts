/*
 * Pins down which condition wins when several hold at once. Each row names the flags that are
 * true, and the title prints that row as JSON beside the expected face.
 */
import { chooseFace } from './chooseFace';

/**
 * With nothing set the face is 'dashboard', as `mayUseWebHome` is false.
 */
const nothing = {
  mustChooseLanguage: false,
  isWaiting: false,
  mustFinishModule: false,
  isOffline: false,
  hasPageFailed: false,
  marksAttendance: false,
  mayUseWebHome: false,
};
const marksAttendance = true;
const mayUseWebHome = true;
const isOffline = true;
const hasPageFailed = true;
const mustFinishModule = true;

test.each([
  [{}, 'dashboard'],
  [{ marksAttendance, mayUseWebHome }, 'webApp'],
  [{ marksAttendance, mayUseWebHome, isOffline }, 'dashboard'],
  [{ marksAttendance }, 'dashboard'],
  [{ marksAttendance, isOffline }, 'dashboard'],
  [{ mayUseWebHome }, 'webApp'],
  [{ mayUseWebHome, isOffline }, 'webApp'],
  [{ marksAttendance, mayUseWebHome, mustFinishModule }, 'webApp'],
  [{ marksAttendance, mayUseWebHome, mustFinishModule, isOffline }, 'noInternet'],
  [{ marksAttendance, mayUseWebHome, hasPageFailed }, 'dashboard'],
  [{ mayUseWebHome, hasPageFailed }, 'webApp'],
  [{ marksAttendance, mayUseWebHome, mustFinishModule, hasPageFailed }, 'webApp'],
  [{ marksAttendance, mustFinishModule, isOffline }, 'dashboard'],
  [{ mustFinishModule, isOffline, isWaiting: true }, 'loading'],
  [{ isWaiting: true, mustChooseLanguage: true }, 'languagePick'],
])('%j shows the %s', (situation, face) => {
  // The row is spread last, so its flags replace the false ones. The last row sets both
  // `isWaiting` and `mustChooseLanguage`, and the language pick wins.
  expect(chooseFace({ ...nothing, ...situation })).toBe(face);
});
