/*
 * Puts a capture through the whole path of sending, with an in-memory database, a map in place of
 * the phone's files and a scripted service. Each test sets the service's reply, sends, and
 * compares the results with the rows and pictures left on the phone. The database and the mocks
 * outlive a test, so what one leaves is cleared before the next. The whole picture goes in the
 * background after the results are returned, so tests that look at its fate wait first.
 */
import * as offline from '@/services/offline';
import { session } from '@/session';
import { sendPhotoWithSiteShiftDetails } from './sender';
import type { LiveCapture } from './types';

/**
 * Path to base64 text. A path that isn't in it is a picture that is gone: reading it gives
 * undefined and doesn't throw.
 */
const mockPictures = new Map<string, string>();
const mockSend = jest.fn();
const mockUnreadable = new Set<string>();
let mockPosition: () => Promise<object>;
let mockIsFull = false;

jest.mock('@/platform/sql', () => {
  const { connectTo, createMemoryFile, openMemoryDatabase } = jest.requireActual('@/services/offline/testing/memoryDatabase');
  const file = createMemoryFile().then(connectTo);
  const inFile = (method: string) => async (...values: unknown[]) => {
    // Only inserts into this one table fail; reads and deletions go on working, as on a phone that
    // is full.
    if (mockIsFull && String(values[0]).includes('INTO user_attendance_log(')) throw new Error('disk full');
    return (await file)[method](...values);
  };
  return { openDatabase: () => openMemoryDatabase({ run: inFile('run'), all: inFile('all') }) };
});
jest.mock('@/platform/files', () => ({
  files: {
    exists: async (path: string) => mockPictures.has(path),
    readBase64: async (path: string) => {
      if (mockUnreadable.has(path)) throw new Error('Too many open files');
      return mockPictures.get(path);
    },
    remove: async (path: string) => void mockPictures.delete(path),
  },
}));
jest.mock('@/platform/crashReports', () => ({ crashReports: { captureException: jest.fn() } }));
jest.mock('@/platform/connectivity', () => ({ connectivity: {} }));
jest.mock('@/services/geofence', () => ({ getLatLong: () => mockPosition() }));
jest.mock('@/services/requests', () => ({
  ...jest.requireActual('@/services/requests/address'),
  ...jest.requireActual('@/services/requests/failure'),
  ...jest.requireActual('@/services/requests/generateUUID'),
  // Looks mockSend up at the call: jest runs this factory during the imports, before the constant
  // has its value.
  send: (call: object) => mockSend(call),
}));

const capture: LiveCapture = {
  facePaths: ['/1', '/2'],
  fullFacePath: '/full',
  capturedAt: Date.parse('2027-01-01T03:15:00.250Z'),
  siteId: 'gate',
  siteName: 'Gate',
  shiftId: 'day',
  shiftName: 'Day',
  supervisor: true,
  roleSiteMapId: '',
};
/**
 * Gives a function, so that a rejection comes about only when the service is called, not while the
 * table of cases is built.
 */
const answer = (status: number, data: unknown) => () =>
  status < 300
    ? Promise.resolve({ status, data })
    : Promise.reject(Object.assign(new Error(), { isAxiosError: true, response: { status, data } }));
const noAnswer = () => Promise.reject(new Error('timeout of 15000ms exceeded'));

/**
 * One body for three statuses: with 200 it refuses the face, with 499 or 500 the face stays
 * stored, so the status goes before the body.
 */
const refused = { status: 'error', message: 'No face', type: 'FACE_NOT_FOUND' };

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockPosition = async () => ({ latitude: 1, longitude: 2 });
  for (const row of await offline.getAllDbData()) await offline.deleteImage({ imagePath: row.image_path });
  for (const row of await offline.getAllDbDataLogs()) await offline.deleteImageLogs(row);
  for (const path of ['/1', '/2', '/full', '/whole']) mockPictures.set(path, 'QUFB');
  mockSend.mockReset();
  mockUnreadable.clear();
  mockIsFull = false;
});

// A sign-in page, an empty success, a 401, 408, 429, 499 or 500 and a timeout settle nothing, so
// the face waits. An empty body thus means refused with 400, but stored with 200.
test.each([
  ['accepted', answer(200, { status: 'success', type: 'LOG_IN' }), { type: 'LOG_IN' }],
  ['refused', answer(200, refused), { message: 'No face', type: 'FACE_NOT_FOUND' }],
  ['refused', answer(422, { errorMessage: 'No such site' }), { message: 'No such site', type: '' }],
  ['refused', answer(400, {}), { message: '' }],
  ['stored', answer(200, '<html>Sign in to this network</html>'), {}],
  ['stored', answer(200, {}), {}],
  ['stored', answer(401, {}), {}],
  ['stored', answer(408, {}), {}],
  ['stored', answer(429, {}), {}],
  ['stored', answer(499, refused), {}],
  ['stored', answer(500, refused), {}],
  ['stored', noAnswer, {}],
])('a face is %s (case %#)', async (outcome, reply, more) => {
  mockSend.mockImplementation(reply);
  const results = await sendPhotoWithSiteShiftDetails({ ...capture, facePaths: ['/1'] });
  expect(results).toMatchObject([{ outcome, faceID: '/1', ...more }]);
  const rows = { stored: await offline.getAllDbData(), refused: await offline.getAllDbDataLogs() };
  expect([rows.stored.length, rows.refused.length]).toEqual([
    Number(outcome === 'stored'),
    Number(outcome === 'refused'),
  ]);
  expect(mockPictures.has('/1')).toBe(outcome !== 'accepted');
  // An id left in here would hide its row from the search for earlier captures, and later ones
  // could overtake it.
  expect(offline.liveMarkings.size).toBe(0);
});

test('each face is sent in its turn and already stored, and one without an answer waits under its own id', async () => {
  const sent: { body: Record<string, unknown>; url: string; stored: number }[] = [];
  const findWhole = async () => (await offline.getFullImageDbData()).find(({ image_path }) => image_path === '/whole');
  mockSend.mockImplementation(async ({ body, url }) => {
    // Counts the waiting faces at the moment of sending, or 0 while the whole picture has no row
    // yet, so one number checks both.
    sent.push({ body, url, stored: (await findWhole()) ? (await offline.getAllDbData()).length : 0 });
    return sent.length === 1 ? answer(200, { status: 'success' })() : noAnswer();
  });
  const results = await sendPhotoWithSiteShiftDetails({ ...capture, fullFacePath: '/whole' });
  expect(results.map(({ outcome }) => outcome)).toEqual(['accepted', 'stored']);
  // Both faces are stored before the first is sent, and the accepted one is gone before the
  // second. A third call may be the whole picture's, hence the slice.
  expect(sent.slice(0, 2).map(({ stored }) => stored)).toEqual([2, 1]);
  expect(sent[0].body).toEqual({
    image: 'data:image/jpeg;base64,QUFB',
    location: { latitude: 1, longitude: 2 },
    shiftId: 'day',
    siteId: 'gate',
    timestamp: '2027-01-01 03:15:00',
    channel: 'FENDRA_APP',
    isOffline: false,
    supervisor: true,
    version: expect.any(String),
  });
  const [row] = await offline.getAllDbData();
  expect(sent[1].url).toMatch(new RegExp(`/mark-attendance\\?req_uuid=${row.req_uuid}$`));
  expect(row).toMatchObject({ image_path: '/2', latitude: '1', supervisor: '1', site_shift: 'Gate:Day' });

  // Lets the upload that nobody awaits run into its failure; the row must outlast it and still
  // name both faces, the accepted one too.
  await new Promise(setImmediate);
  expect((await findWhole())?.uuids).toBe(results.map(({ reqUUID }) => reqUUID).join('*'));
});

test('without a position a capture is still kept; a picture that is gone is never sent', async () => {
  mockPosition = () => Promise.reject(new Error('No position'));
  mockSend.mockImplementation(noAnswer);
  mockPictures.delete('/1');
  const results = await sendPhotoWithSiteShiftDetails(capture);
  expect(results).toMatchObject([
    { outcome: 'refused', message: expect.stringMatching('could not be read') },
    { outcome: 'stored' },
  ]);
  expect(mockSend.mock.calls.filter(([{ body }]) => !body.image)).toEqual([]);
  expect(await offline.getAllDbData()).toMatchObject([{ image_path: '/2', latitude: null }]);
});

test('pictures that can’t be read for the moment wait for the sync', async () => {
  for (const path of ['/1', '/whole']) mockUnreadable.add(path);
  mockSend.mockImplementation(answer(200, { status: 'success' }));
  const results = await sendPhotoWithSiteShiftDetails({ ...capture, fullFacePath: '/whole' });
  expect(results).toMatchObject([{ outcome: 'stored' }, { outcome: 'accepted' }]);
  // Gives the background upload time to fail at reading /whole, which must keep its row.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(await offline.getAllDbData()).toMatchObject([{ image_path: '/1' }]);
  expect((await offline.getFullImageDbData()).map(({ image_path }) => image_path)).toContain('/whole');
  expect(mockPictures.has('/1')).toBe(true);
});

test.each([
  ['stays behind when no face could be stored or sent', noAnswer, 0],
  ['goes with a face that was sent', answer(200, { status: 'success' }), 1],
])('with a store that fails, the whole picture %s', async (_, reply, uploads) => {
  // With no row to fall back on, a face without an answer is lost. When both are, the whole
  // picture is deleted unsent; when they were sent, it is uploaded first and then deleted.
  mockIsFull = true;
  mockSend.mockImplementation(reply);
  await sendPhotoWithSiteShiftDetails(capture);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(mockSend.mock.calls.filter(([{ url }]) => url.endsWith('store-image'))).toHaveLength(uploads);
  expect(mockPictures.has('/full')).toBe(false);
  expect((await offline.getFullImageDbData()).map(({ image_path }) => image_path)).not.toContain('/full');
});

test('nothing is sent for a person who has signed out meanwhile', async () => {
  mockSend.mockImplementation(() => {
    // The session changes while the first face is on its way: the second isn't sent and no results
    // come back, yet both rows stay for the person who took them.
    jest.spyOn(session, 'epoch').mockReturnValue(-1);
    return noAnswer();
  });
  expect(await sendPhotoWithSiteShiftDetails(capture)).toEqual([]);
  expect(mockSend).toHaveBeenCalledTimes(1);
  expect(await offline.getAllDbData()).toHaveLength(2);
});
