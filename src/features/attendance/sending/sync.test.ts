/** @jest-environment node */
import { readSiteShift } from '@/services/offline/siteShift';
import { utcTextOf } from '@/services/offline/captureTime';
import type { CaptureRow } from '@/store/types';
import { startSandbox } from '../../../../sandbox';
import type { ShiftRecord } from '../marking/shift';
import { shiftsOnPhone, type ServiceShift } from './serviceShifts';
import { createDisk, startApp, type Disk } from './testing/phone';
import { connectPhone } from './testing/sandboxService';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
type Post = Awaited<ReturnType<typeof connectPhone>>;

/**
 * Pads a short name to 32 characters, so that a request is easy to recognise: 'login' is followed
 * by 27 zeros.
 */
const id = (name: string) => name.padEnd(32, '0');
const hour = 3_600_000;

let sandbox: Sandbox;
let asSam: Post;
let asKaran: Post;
let disk: Disk;
/** The morning of a day without logs, so that each capture opens or closes one. */
const morning = Date.parse('2020-03-02T03:30:00Z');

beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the sandbox can't clash with another server.
  sandbox = await startSandbox({ port: 0 });
  [asSam, asKaran] = await Promise.all([connectPhone(sandbox.url, 'emp-sam'), connectPhone(sandbox.url, 'emp-karan')]);
});
afterAll(() => sandbox.close());
beforeEach(async () => {
  // One sandbox serves the whole file, so it is reset before each test, and the phone starts with
  // a new disk.
  sandbox.control.reset();
  disk = await createDisk();
});

/**
 * A function, because asSam has no value until beforeAll has run.
 */
const sam = () => ({ employee: () => 'emp-sam', post: asSam });
/**
 * In the order in which the sandbox lists them, so the tests can check the order of sending as
 * well as the number.
 */
const received = () => sandbox.control.received().markings.map(({ reqUuid, reply, sentBy }) => [reqUuid, reply.type, sentBy]);
/**
 * Gives a login time in the same text form that the code under test derives from a capture's
 * session. An end finds its shift by comparing these texts.
 */
const at = (milliseconds: number) => utcTextOf(String(milliseconds));

test('wherever the app is killed, each capture counts once and none is lost', async () => {
  let isKilled = true;
  let lives = 0;
  while (isKilled) {
    // killedAt grows by one with each round, so the kill comes at another point of the sync. The
    // loop stops with the first sync that runs to its end.
    lives += 1;
    // A new disk, but the same sandbox: what it has received adds up over the rounds.
    disk = await createDisk();
    const [refusedId, loginId, logoutId] = ['refused', 'login', 'logout'].map((name) => id(`${lives}${name}`));
    // Each round has a day of its own, so its login can't meet a shift of the round before. The
    // first one uses 3 March 2020, 03:30 UTC.
    const day = morning + lives * 24 * hour;
    const first = startApp(disk, sam());
    const refused = await first.mark({ reqUUID: refusedId, session: String(day) });
    await first.mark({ reqUUID: loginId, session: String(day + hour) }, '/full');
    // The login time repeats the session of the login above, an hour after the refused capture.
    // This ties the end to its start.
    await first.mark({ reqUUID: logoutId, session: String(day + 8 * hour), loginTime: at(day + hour) });
    // Meant for the oldest of the three captures, which the assertions below expect to be the
    // refused one.
    sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });

    // Another app on the same disk stands for a restart: what it knows of the captures must come
    // from what was stored.
    isKilled = (await startApp(disk, { ...sam(), killedAt: lives }).sync()) === 'killed';
    // This app has no killedAt, so its sync has to finish whatever the killed one left half done.
    const next = startApp(disk, sam());
    await next.sync();

    expect(received().slice(-3)).toEqual([
      [refusedId, 'FACE_NOT_FOUND', 'emp-sam'],
      [loginId, 'LOG_IN', 'emp-sam'],
      [logoutId, 'LOG_OUT', 'emp-sam'],
    ]);
    // Shows that nothing was counted twice: after two rounds there are six markings, even if a
    // capture had been sent before the kill and was sent again.
    expect(received()).toHaveLength(3 * lives);
    expect(await next.captures.pending()).toEqual([]);
    const reasons = (await next.captures.refused()).map((row) => [row.req_uuid, readSiteShift(row.site_shift)]);
    const reason = { siteName: 'North Annexe', shiftName: 'Any hour', message: 'Your face was not found', type: 'FACE_NOT_FOUND' };
    expect(reasons).toEqual([[refusedId, reason]]);
    expect(await next.captures.fullPictures()).toEqual([]);
    // The picture of the refused capture must stay, as its entry is still listed. Those of the
    // accepted captures and the full picture must be gone.
    expect([...disk.pictures.keys()]).toEqual([refused]);
  }
  // Guards the test itself. If killedAt stopped working, the first sync would run through and the
  // loop would end after one round without having proved anything.
  expect(lives).toBeGreaterThan(50);
});

test.each([
  ['an answer that is lost after the service stored it', { lose: 'answer' }],
  ['an hour of failures', { status: 500, body: { errorMessage: 'Down' } }],
  ['a sign-in page of the network', { status: 200, body: '<html>Welcome to our Wi-Fi</html>' }],
  ['a session that has run out', { status: 401, body: { errorMessage: 'Sign in first' } }],
  ['too many requests', { status: 429, body: {} }],
] as const)('keeps the captures through %s', async (_name, fault) => {
  const app = startApp(disk, sam());
  await app.mark({ reqUUID: id('login'), session: String(morning) });
  await app.mark({ reqUUID: id('logout'), session: String(morning + 8 * hour), loginTime: at(morning) });
  sandbox.control.addFault({ path: '*/mark-attendance', times: 'always', ...fault });
  // None of these faults may count as an answer, not even the status 200 with a page of HTML. Both
  // captures are found again on each try and stay stored.
  for (let tries = 0; tries < 5; tries += 1) expect(await app.sync()).toEqual({ found: 2, answered: 0 });
  expect(await app.captures.pending()).toHaveLength(2);

  sandbox.control.clearFaults();
  expect(await app.sync()).toEqual({ found: 2, answered: 2 });
  expect(await app.captures.pending()).toEqual([]);
  // toMatchObject wants an array of the same length, so this also proves that a login whose answer
  // was lost isn't counted again when it is repeated.
  expect(sandbox.control.received().markings).toMatchObject([
    { reqUuid: id('login'), timestamp: '2020-03-02 03:30:00', reply: { type: 'LOG_IN' } },
    { reqUuid: id('logout'), timestamp: '2020-03-02 11:30:00', reply: { type: 'LOG_OUT' } },
  ]);
});

test('a capture that fails once holds up those of its kind, one that fails again and again only the end of its own shift', async () => {
  const app = startApp(disk, sam());
  const day = 24 * hour;
  await app.mark({ reqUUID: id('login'), session: String(morning) });
  await app.mark({ reqUUID: id('logout'), session: String(morning + 8 * hour), loginTime: at(morning) });
  await app.mark({ reqUUID: id('next'), session: String(morning + day) });
  // The supervisor's capture is of another kind than the three before it, so the failing login
  // doesn't hold it up.
  await app.mark({ reqUUID: id('other'), session: String(morning + day), supervisor: true });
  const ids = () => received().map(([reqUuid]) => reqUuid);
  // The fault is good for four requests and the test syncs four times, so the login still waits at
  // the end.
  sandbox.control.addFault({ path: `*/mark-attendance?req_uuid=${id('login')}*`, times: 4, status: 500 });
  await app.sync();
  expect(ids()).toEqual([id('other')]);
  await app.sync();
  await app.sync();
  // After the login has failed repeatedly, the start of the next day may pass it.
  expect(ids()).toEqual([id('other'), id('next')]);
  await app.sync();
  // The login and its logout are left. An end sent before its own start would be taken for a
  // start.
  expect(await app.captures.pending()).toHaveLength(2);
});

test('a start waits for the end of the shift before it, and learns anew what the service has counted', async () => {
  // Ten hours ago, so that even the last capture, nine hours later, lies in the past and the
  // captures are still recent.
  const day = Date.now() - 10 * hour;
  const shifts: ServiceShift[] = [];
  // Hands out a copy, so a list that was already given to the app doesn't change with the push
  // below.
  const app = startApp(disk, { ...sam(), askShifts: async () => [...shifts] });
  await app.mark({ reqUUID: id('login'), session: String(day) });
  await app.mark({ reqUUID: id('logout'), session: String(day + 8 * hour), loginTime: at(day) });
  await app.mark({ reqUUID: id('next'), session: String(day + 9 * hour) });
  sandbox.control.addFault({ path: '*/mark-attendance', times: 'always', lose: 'answer' });
  await app.sync();
  // The service counted the login although its answer was lost, and from here on its list shows
  // that shift as running.
  shifts.push({ start: at(day) });
  for (let tries = 0; tries < 3; tries += 1) await app.sync();
  // The login still has no answer, so neither the logout nor the next start may go.
  expect(received()).toEqual([[id('login'), 'LOG_IN', 'emp-sam']]);
  sandbox.control.clearFaults();
  await app.sync();
  // askShifts still lists just the open first shift. The last start gets through because the
  // accepted logout is taken into account within the same sync.
  expect(received().map(([, type]) => type)).toEqual(['LOG_IN', 'LOG_OUT', 'LOG_IN']);
});

describe('what the service would take for the opposite isn’t sent', () => {
  // Against a shift that began an hour earlier this is refused, as that one still runs. One that
  // began 19 hours earlier no longer counts as running, so the start goes out.
  const start = { reqUUID: id('start'), session: String(morning) };
  // Names its shift by the login time. That is why it still ends it when its own time is an hour
  // before the start, while an unnamed shift that begins at nine hours, after this end at eight,
  // isn't taken.
  const end = { reqUUID: id('end'), session: String(morning + 8 * hour), loginTime: at(morning) };
  const none: ServiceShift[] = [];
  // Builds the shifts from the phone's record. An empty record gives the named shift without an
  // end, so the capture is sent. An endedAt an hour before the start changes nothing, but one an
  // hour after it closes the shift, and the end is refused.
  const onPhone = (record: ShiftRecord) => shiftsOnPhone(record, { login_time: end.loginTime } as CaptureRow);
  // Each row holds the capture, the shifts that askShifts gives and the message of the expected
  // refusal; undefined means that the capture is sent.
  test.each([
    ['a start while a shift runs', start, [{ start: at(morning - hour) }], 'fendra_app.login_status.already_logged_in'],
    ['an end whose start was refused', end, none, 'messages.marking.start_refused'],
    ['an end of what somebody else has ended', end, [{ start: at(morning), end: at(morning + hour) }], 'fendra_app.login_status.already_logged_out'],
    ['an end after more than 18 hours', { ...end, session: String(morning + 19 * hour) }, [{ start: at(morning) }], 'fendra_app.tavrel_and_shifts.the_selected_shift_has_ended'],
    ['a start', start, [{ start: at(morning - 19 * hour) }], undefined],
    ['an end, also of a shift that another phone started', end, [{ start: at(morning - 1000) }], undefined],
    ['a start that the service has counted already', start, [{ start: at(morning) }], undefined],
    ['an end of its own shift, after the clock was set back', { ...end, session: String(morning - hour) }, [{ start: at(morning) }], undefined],
    ['an end of a later shift', end, [{ start: at(morning + 9 * hour) }], 'messages.marking.start_refused'],
    ['an end that the service has counted already', end, [{ start: at(morning), end: at(morning + 8 * hour) }], undefined],
    ['an end, when neither the service nor the phone tells', end, onPhone({}), undefined],
    ['an end, when the phone knows of an earlier one', end, onPhone({ endedAt: at(morning - hour) }), undefined],
    ['an end, when another of the browser’s tabs has sent one', end, onPhone({ endedAt: at(morning + hour) }), 'fendra_app.login_status.already_logged_out'],
  ])('%s', async (_, capture, shifts, reason) => {
    const app = startApp(disk, { ...sam(), askShifts: async () => shifts });
    await app.mark(capture);
    await app.sync();
    // A refusal decided on the phone must leave no trace at the service, but one entry with its
    // reason in the list of refused captures.
    expect(received()).toHaveLength(reason ? 0 : 1);
    expect((await app.captures.refused()).map(({ site_shift }) => readSiteShift(site_shift).message)).toEqual(reason ? [reason] : []);
  });

  test('and nothing goes while the service says nothing of the shifts, but not for ever', async () => {
    // An undefined list means that the service didn't tell. It differs from an empty one, which
    // says that there are no shifts and makes an end be refused.
    const app = startApp(disk, { ...sam(), askShifts: async () => undefined });
    await app.mark(start);
    // This capture is from 2020, old enough to be sent without knowing the shifts. The one taken
    // now has to wait.
    expect(await app.sync()).toEqual({ found: 1, answered: 1 });
    await app.mark({ ...start, reqUUID: id('recent'), session: String(Date.now()) });
    expect(await app.sync()).toEqual({ found: 1, answered: 0 });
    expect(received()).toHaveLength(1);
  });
});

test('sends what earlier versions stored after a refused start, as nobody knows whether it ends that shift', async () => {
  // The table has no columns for what a capture means or for its login time. It must exist before
  // startApp, so that the app finds it on the disk.
  disk.database.run(`CREATE TABLE user_attendance_log(image_id INTEGER PRIMARY KEY AUTOINCREMENT, image_path VARCHAR,
    session_id VARCHAR, shift_id VARCHAR, site_id VARCHAR, site_shift VARCHAR, longitude VARCHAR, latitude VARCHAR,
    supervisor VARCHAR, req_uuid VARCHAR, role_id VARCHAR, UNIQUE(image_path, session_id))`);
  for (const [name, time] of [['login', morning], ['logout', morning + 8 * hour]] as const) {
    // The key is the image_path of the row below, by which the app finds the picture.
    disk.pictures.set(name, 'data:image/jpeg;base64,AAAA');
    disk.database.run(`INSERT INTO user_attendance_log
      VALUES (NULL, '${name}', '${time}', 'shift-annexe-any', 'site-annexe', '', '77.59', '12.97', '0', '${id(name)}', '')`);
  }
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
  // With an empty list a capture known as an end would be refused on the phone. These rows don't
  // say what they are, so both are sent.
  const app = startApp(disk, { ...sam(), askShifts: async () => [] });
  // A refusal by the service is an answer too, so both count although the login is refused.
  expect(await app.sync()).toEqual({ found: 2, answered: 2 });
  expect(received().map(([reqUuid]) => reqUuid)).toEqual([id('login'), id('logout')]);
  expect((await app.captures.refused()).map(({ req_uuid }) => req_uuid)).toEqual([id('login')]);
});

test('a capture without a position waits until the phone finds one, or nobody does any more', async () => {
  const recent = { reqUUID: id('recent'), session: String(Date.now()), latitude: null };
  const nowhere = startApp(disk, sam());
  await nowhere.mark(recent);
  expect(await nowhere.sync()).toEqual({ found: 1, answered: 0 });
  const found = startApp(disk, { ...sam(), findPlace: async () => ({ latitude: 1, longitude: 2 }) });
  expect(await found.sync()).toEqual({ found: 1, answered: 1 });
  // Back to the phone that finds no place: a capture from 2020 no longer waits for a position.
  await nowhere.mark({ ...recent, reqUUID: id('old'), session: String(morning) });
  expect(await nowhere.sync()).toEqual({ found: 1, answered: 1 });
});

test('waits for no time-out after time-out when the network is gone', async () => {
  // The post gives an outcome without a status, which is how a call without an answer ends.
  const app = startApp(disk, { ...sam(), post: async () => ({}), isOnline: false });
  for (const [index, name] of ['one', 'two', 'three'].entries()) await app.mark({ reqUUID: id(name), session: String(morning + index) });
  // Three are stored but one is found: while offline, the first call without an answer ends the
  // run.
  expect(await app.sync()).toEqual({ found: 1, answered: 0 });
  expect(await app.captures.pending()).toHaveLength(3);
});

test('sends nobody the captures of another person, and counts an answer that comes after its person has left', async () => {
  let employee = 'emp-sam';
  let isLeaving = true;
  const post: Post = async (path, body) => {
    const outcome = await (employee === 'emp-sam' ? asSam : asKaran)(path, body);
    // Changes the person after the service has answered but before the app hears of it. The sender
    // was chosen earlier, so the marking still counts for Sam.
    if (isLeaving) employee = 'emp-karan';
    return outcome;
  };
  // Opens the app anew on the same disk, for whoever is the employee at that moment.
  const phone = () => startApp(disk, { employee: () => employee, post });
  await phone().mark({ reqUUID: id('sam1'), session: String(morning) }, '/full');
  await phone().mark({ reqUUID: id('sam2'), session: String(morning + 8 * hour), loginTime: at(morning) });
  await phone().sync();
  isLeaving = false;
  // Taken at the same time as Sam's first capture, so the two can't be told apart by their time.
  await phone().mark({ reqUUID: id('karan1'), session: String(morning) });
  expect((await phone().captures.pending()).map(({ req_uuid }) => req_uuid)).toEqual([id('karan1')]);
  expect(await phone().captures.fullPictures()).toEqual([]);
  await phone().sync();
  employee = 'emp-sam';
  // Only the logout is left: the answer to sam1 was counted although Karan was signed in when it
  // arrived.
  expect((await phone().captures.pending()).map(({ req_uuid }) => req_uuid)).toEqual([id('sam2')]);
  expect(await phone().captures.fullPictures()).toHaveLength(1);
  await phone().sync();
  expect(received()).toEqual([
    [id('sam1'), 'LOG_IN', 'emp-sam'],
    [id('karan1'), 'LOG_IN', 'emp-karan'],
    [id('sam2'), 'LOG_OUT', 'emp-sam'],
  ]);
});

test('lists a capture whose picture is gone with that reason, and posts nothing', async () => {
  const app = startApp(disk, sam());
  const path = await app.mark({ reqUUID: id('gone'), session: String(morning), supervisor: 'true' });
  await app.mark({ reqUUID: id('login'), session: String(morning + 1) });
  // The row stays in the database while its picture is gone, so the app notices this when it tries
  // to read the file.
  disk.pictures.delete(path);
  await app.sync();
  // The unreadable capture is the older one, yet it doesn't hold up the login behind it.
  expect(received()).toEqual([[id('login'), 'LOG_IN', 'emp-sam']]);
  const [row] = await app.captures.refused();
  expect(readSiteShift(row.site_shift).message).toBe('messages.marking.stored_unreadable');
});

test('a picture that fails to upload stays, and so does its file', async () => {
  const app = startApp(disk, sam());
  await app.mark({ reqUUID: id('login'), session: String(morning) }, '/full');
  // Without times the fault is used up by one request, so the second sync succeeds without
  // clearFaults.
  sandbox.control.addFault({ path: '*/mark-attendance-store-image', status: 404 });
  await app.sync();
  // The file and its row must stay together: without the file the second sync would have nothing
  // to upload.
  expect([disk.pictures.has('/full'), await app.captures.fullPictures()]).toEqual([true, [expect.anything()]]);
  await app.sync();
  expect([disk.pictures.has('/full'), await app.captures.fullPictures()]).toEqual([false, []]);
});
