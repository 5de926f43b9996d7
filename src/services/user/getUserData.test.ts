/*
 * Runs the loads of the user record through the real store, session and storage, with only the
 * HTTP adapter, fetch, connectivity and pictures replaced. A test edits `answers`, loads under a
 * key, then looks at the slice, the stored copy and the addresses in `asked`. The tests lean on
 * their order: the slice, the stored record and the answers carry over from one to the next, so a
 * changed answer has to be put back where a later test needs it.
 */
import { AxiosError, type AxiosAdapter } from 'axios';
import { keyValueStore } from '@/platform/storage';
import { http, startSession } from '@/session';
import { identifyNewcomer } from '@/session/identify';
import { store } from '@/store';
import { askOwnRecordEarly, getUserData } from '.';

jest.mock('@/platform/connectivity', () => ({ connectivity: { refresh: jest.fn() } }));
// The record load dispatches both pictures once it has its answer. Thunks that do nothing keep
// those requests out of `asked`.
jest.mock('../pictures', () => {
  const load = () => () => undefined;
  return { getEmployeeFace: load, getProfilePic: load };
});

const identity = { userId: 'user-1', orgId: 'org-1', empId: 'emp-1' };
const face = { faceUrl: 'faces/1.jpg' };

/** What each service answers, by the end of its address; any other call fails. */
let answers: Record<string, unknown>;
/**
 * The ends of the addresses in the order of the requests. `load` empties it first, so a check
 * after it sees the requests since the latest `load` call.
 */
const asked: string[] = [];

const adapter: AxiosAdapter = async (request) => {
  const end = request.url?.split('?')[0]?.split('/').at(-1) ?? '';
  asked.push(end);
  // The test is for the key, not the value: a deleted entry gives status 500, while an entry of ''
  // or null is still a good answer with 200.
  const response = { status: end in answers ? 200 : 500, statusText: '', data: answers[end], headers: {}, config: request };
  if (response.status === 500) throw new AxiosError('broken', 'ERR', request, null, response);
  return response;
};

const load = async (key: string) => {
  asked.length = 0;
  await store.dispatch(getUserData({ key }));
  return store.getState().user;
};
const stored = async () => JSON.parse((await keyValueStore.getItem('user_data')) ?? 'null');

beforeAll(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  http.defaults.adapter = adapter;
  // The object has no entry for the organisation, which the customisation reader turns into {}.
  global.fetch = async () => new Response('{}');
  answers = { info: { user: identity }, 'emp-info': { firstName: 'Asha' }, 'face-registration': face, 'org-list': [] };
  await keyValueStore.setItem('access_token', 'access');
  await keyValueStore.setItem('refresh_token', 'refresh');
  await startSession(null);
});

test('a face registration that can not be read leaves the last good one, and is asked for again', async () => {
  // The first load finds no face anywhere and stores {}. That doesn't count as known, so the next
  // load from the stored copy asks again and gets the face, without asking for the identity.
  delete answers['face-registration'];
  expect((await load('userData')).userData.faceReg).toEqual({});
  answers['face-registration'] = face;
  expect((await load('userData')).userData.faceReg).toEqual(face);
  expect(asked).not.toContain('info');
  expect(await stored()).toMatchObject({ faceReg: face });

  delete answers['face-registration'];
  expect((await load('refresh')).userData.faceReg).toEqual(face);
  expect(await stored()).toMatchObject({ faceReg: face });
  // The stored face is known by now, so a load from the copy doesn't ask for it.
  await load('userData');
  expect(asked).not.toContain('face-registration');
});

test('a refresh without an answer about the employee leaves the last one', async () => {
  // A failed profile load gives {}, and the fresh load then spreads the last stored record in its
  // place.
  delete answers['emp-info'];
  expect((await load('refresh')).userData.firstName).toBe('Asha');
  expect(await stored()).toMatchObject({ firstName: 'Asha' });
  answers['emp-info'] = { firstName: 'Asha' };
});

test("another person's stored record is never shown", async () => {
  // The stored userId 'user-2' differs from the signed-in 'user-1', so the copy counts as none.
  // The load goes to the services although its key allows a copy, and overwrites the stored
  // record.
  await keyValueStore.setItem('user_data', JSON.stringify({ user: { ...identity, userId: 'user-2' }, firstName: 'Ravi' }));
  expect((await load('userData')).userData.firstName).toBe('Asha');
  expect(await stored()).toMatchObject({ user: identity });
});

test("a gap in the employee's own record hides nothing of what is known of the person", async () => {
  answers['face-registration'] = face;
  // These nulls would win if the own record were spread last. The load sets user, permissions,
  // faceReg and orgId after it.
  answers['emp-info'] = { firstName: 'Usha', orgId: null, user: null, permissions: null, faceReg: null };
  const { userData } = await load('userData');
  expect(userData).toMatchObject({ firstName: 'Usha', orgId: 'org-1', user: identity, faceReg: face });
  // Spreading a string would add its characters under the keys '0', '1' and so on. The profile
  // request refuses an answer that is no object before that can happen.
  answers['emp-info'] = '<!doctype html>';
  expect(Object.keys((await load('userData')).userData)).not.toContain('0');
  answers['emp-info'] = { firstName: 'Asha' };
});

test('screens that ask together share a load, but a refresh is always a new one', async () => {
  await Promise.all([load('userData'), load('userData')]);
  expect(asked.filter((end) => end === 'emp-info')).toHaveLength(1);
  await Promise.all([load('refresh'), load('refresh')]);
  expect(asked.filter((end) => end === 'info')).toHaveLength(2);
});

test('a sign-in asks once for the identity and once for the own record', async () => {
  // With a stored copy the load would never reach for the identity, and the count below would
  // prove nothing.
  await keyValueStore.removeItem('user_data');
  asked.length = 0;
  askOwnRecordEarly();
  await identifyNewcomer();
  await store.dispatch(getUserData({ key: 'userData' }));
  expect(asked.filter((end) => ['info', 'emp-info'].includes(end))).toEqual(['emp-info', 'info']);
  expect(store.getState().user.userData).toMatchObject({ user: identity, firstName: 'Asha' });
  await store.dispatch(getUserData({ key: 'refresh' }));
  expect(asked.filter((end) => ['info', 'emp-info'].includes(end))).toHaveLength(4);
});

test('an identity without rights takes none away', async () => {
  // The first refresh stores these rights. The second gets null and takes them from the stored
  // record.
  const permissions = { 'MARK_ATTENDANCE:SELF': { 'org-1': true } };
  answers.info = { user: identity, permissions };
  await load('refresh');
  answers.info = { user: identity, permissions: null };
  expect((await load('refresh')).userData.permissions).toEqual(permissions);
  expect(await stored()).toMatchObject({ permissions });
});

test('an empty identity ends the loader with an error', async () => {
  // An empty text has no user, so the identity request throws. The loader still ends, and the
  // slice keeps the record it had.
  answers.info = '';
  const { loading, error, userData } = await load('refresh');
  expect([loading.refresh, Boolean(error.refresh)]).toEqual([false, true]);
  expect(userData.firstName).toBe('Asha');
});

test('an identity of numbers is the same person, signed in or read anew', async () => {
  answers.info = { user: { userId: 7, orgId: 5, empId: 9, mobileNumber: 9876543210 } };
  await identifyNewcomer();
  // The stored copy is matched by a strict comparison of user ids, where 7 and '7' would be two
  // people. The keys go through a fresh load, one that may use the copy, and a fresh one again.
  for (const key of ['refresh', 'userData', 'refresh']) {
    expect((await load(key)).userData.user).toMatchObject({ userId: '7', orgId: '5', empId: '9', mobileNumber: '9876543210' });
  }
});
