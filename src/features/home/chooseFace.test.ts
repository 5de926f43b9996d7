import { chooseFace } from './chooseFace';

const nothing = {
  mustChooseLanguage: false,
  isWaiting: false,
  mustFinishModule: false,
  isOffline: false,
  marksAttendance: false,
  mayUseWebHome: false,
};
const marksAttendance = true;
const mayUseWebHome = true;
const isOffline = true;

test.each([
  [{}, 'dashboard'],
  [{ marksAttendance, mayUseWebHome }, 'webApp'],
  [{ marksAttendance, mayUseWebHome, isOffline }, 'dashboard'],
  [{ marksAttendance }, 'dashboard'],
  [{ marksAttendance, isOffline }, 'dashboard'],
  [{ mayUseWebHome }, 'webApp'],
  [{ mayUseWebHome, isOffline }, 'webApp'],
  [{ marksAttendance, mayUseWebHome, mustFinishModule: true }, 'webApp'],
  [{ marksAttendance, mayUseWebHome, mustFinishModule: true, isOffline }, 'noInternet'],
  [{ mustFinishModule: true, isOffline, isWaiting: true }, 'loading'],
  [{ isWaiting: true, mustChooseLanguage: true }, 'languagePick'],
])('%j shows the %s', (situation, face) => {
  expect(chooseFace({ ...nothing, ...situation })).toBe(face);
});
