/*
 * Tests the module's public functions with the platform replaced: pictures live in a map from name
 * to Base64 text, and the database is in memory. The signed-in person is always emp-1, who thereby
 * owns what is stored. Pictures are cleared before each test, while the database is shared by all
 * of them.
 */
import * as offline from '.';

/**
 * Jest lets a mock factory use outer variables only if their names begin with "mock".
 */
const mockPictures = new Map<string, string>();

jest.mock('@/platform/sql', () => {
  const { connectTo, createMemoryFile, openMemoryDatabase } = jest.requireActual('./testing/memoryDatabase');
  // The file is created asynchronously but openDatabase returns at once, so each call waits for
  // the connection itself.
  const file = createMemoryFile().then(connectTo);
  const inFile = (method: string) => async (...values: unknown[]) => (await file)[method](...values);
  return { openDatabase: () => openMemoryDatabase({ run: inFile('run'), all: inFile('all') }) };
});
jest.mock('@/platform/files', () => ({
  files: {
    exists: async (path: string) => mockPictures.has(path),
    readBase64: async (path: string) => mockPictures.get(path),
    remove: async (path: string) => void mockPictures.delete(path),
    listDocuments: async () => [...mockPictures.keys()],
    documentPath: (name: string) => name,
  },
}));
jest.mock('@/session', () => ({ session: { get: () => ({ phase: 'signedIn', user: { empId: 'emp-1' } }) } }));

const capture = { shiftId: 'gate', siteId: 'gate', latitude: 1, longitude: 2, supervisor: false, session: '1700000000000' };

beforeEach(() => mockPictures.clear());

test('of the pictures older than a day only those that no capture names go', async () => {
  // Fixes the clock at midnight UTC, but leaves the listed functions real so that pending database
  // work can still finish.
  jest.useFakeTimers({ now: new Date('2027-01-03'), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  // One lies 24 hours and 1 minute back, the other 23 hours and 59 minutes: either side of the
  // limit.
  const [old, fresh] = ['2027-01-01T23:59', '2027-01-02T00:01'].map((time) => Date.parse(`${time}Z`));
  // The first two are old but named by rows, the third is unnamed but fresh, and the last is
  // another kind of picture.
  const stays = [`capture-${old}_1.jpg`, `capture-${old}_full.jpg`, `capture-${fresh}_1.jpg`, 'empFace-1.jpg'];
  for (const name of [...stays, `capture-${old}_2.jpg`]) mockPictures.set(name, 'QUFB');
  // Stored with a folder before the name, as only the last part of a path is compared.
  const whole = { imagePath: `/documents/${stays[1]}`, session: capture.session, uuids: 'old' };
  await offline.storeFilePathOnDb([{ ...capture, imagePath: stays[0], reqUUID: 'old' }], whole);
  await offline.clearForgottenPictures();
  expect([...mockPictures.keys()]).toEqual(stays);
  jest.useRealTimers();
});

test('an empty name part deletes no picture', async () => {
  mockPictures.set('empPic-1.jpg', 'QUFB').set('teamsEmpPic-2.jpg', 'QUFB');
  // Every name contains the empty text, so without the early return this would delete all
  // pictures.
  offline.removeAllStoredImages('');
  offline.removeAllStoredImages('empPic');
  // The deletion runs in the background and returns no promise, so the test lets it finish first.
  await new Promise(setImmediate);
  expect([...mockPictures.keys()]).toEqual(['teamsEmpPic-2.jpg']);
  expect(await offline.getImagePathToBase64({ imagePaths: ['teamsEmpPic-2.jpg', 'gone'] })).toEqual([
    'data:image/jpeg;base64,QUFB',
    '',
  ]);
});
