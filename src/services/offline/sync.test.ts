/** @jest-environment node */
import { startSandbox } from '../../../sandbox';
import { toUtcText } from './captureTime';
import { liveMarkings } from './liveMarkings';
import { readSiteShift } from './siteShift';
import { createDisk, startApp, type Disk } from './testing/phone';
import { connectPhone } from './testing/sandboxService';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
type Post = Awaited<ReturnType<typeof connectPhone>>;

/**
 * Pads to 32 characters, so `id('login')` is "login" and 27 zeros. Names stay distinct as long as
 * they don't differ only in zeros at their end.
 */
const id = (name: string) => name.padEnd(32, '0');
const hour = 3_600_000;

let sandbox: Sandbox;
let asSam: Post;
let asKaran: Post;
let disk: Disk;
/** The morning of a day without logs, so that each capture opens or closes one. */
let morning: number;

// One sandbox serves all the tests, on a free port that the system picks. Each employee gets a
// `post` of their own, so the sender of a marking depends on which of the two is called.
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
  [asSam, asKaran] = await Promise.all([connectPhone(sandbox.url, 'emp-sam'), connectPhone(sandbox.url, 'emp-karan')]);
});
afterAll(() => sandbox.close());
// The sandbox outlives each test, so what it received is cleared here, and every test begins with
// an empty phone.
beforeEach(async () => {
  sandbox.control.reset();
  disk = await createDisk();
  morning = new Date('2020-03-02T03:30:00Z').getTime();
});

const sam = () => ({ employee: () => 'emp-sam', post: asSam });
/**
 * Reduces each marking to its request id, the type of the reply and the sender, in the order in
 * which the service lists them.
 */
const received = () =>
  sandbox.control.received().markings.map(({ reqUuid, reply, sentBy }) => [reqUuid, reply.type, sentBy]);

// Each round passes `killedAt` one higher than the last, and the loop ends with the first round
// whose sync isn't killed. A second app on the same disk then has to finish whatever the first one
// left.
test('wherever the app is killed, each capture counts once and none is lost', async () => {
  let isKilled = true;
  let lives = 0;
  while (isKilled) {
    lives += 1;
    // The disk is new in each round but the sandbox isn't reset, so its markings add up over the
    // rounds.
    disk = await createDisk();
    const [refusedId, itsEndId, loginId, logoutId] = ['refused', 'end', 'login', 'logout'].map((name) => id(`${lives}${name}`));
    // A day for each round keeps its captures apart from the logs of earlier rounds: round 1
    // starts on 3 March at 03:30 UTC, round 2 on 4 March.
    const day = morning + lives * 24 * hour;
    const first = startApp(disk, sam());
    const refused = await first.mark({ reqUUID: refusedId, session: String(day) });
    // Its `loginTime` is the UTC text of the refused capture's session. The sync finds the end
    // that goes with a refused start by exactly this equality.
    const itsEnd = await first.mark({ reqUUID: itsEndId, session: String(day + hour / 2), loginTime: toUtcText(String(day)) });
    await first.mark({ reqUUID: loginId, session: String(day + hour) });
    await first.mark({ reqUUID: logoutId, session: String(day + 8 * hour), loginTime: toUtcText(String(day + hour)) });
    disk.pictures.set('/full', 'data:image/jpeg;base64,AAAA');
    const uuids = `${loginId}*${logoutId}`;
    await first.captures.addFullPicture({ imagePath: '/full', session: String(day), uuids });
    sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });

    // The app that is killed and the one started next share only the disk, so whatever the second
    // one knows of the first was stored there.
    isKilled = (await startApp(disk, { ...sam(), killedAt: lives }).sync()) === 'killed';
    const next = startApp(disk, sam());
    await next.sync();

    // The last three are this round's. The end of the refused start is not among them, as it's
    // refused on the phone without being posted.
    expect(received().slice(-3)).toEqual([
      [refusedId, 'FACE_NOT_FOUND', 'emp-sam'],
      [loginId, 'LOG_IN', 'emp-sam'],
      [logoutId, 'LOG_OUT', 'emp-sam'],
    ]);
    // Three for each round, however often one was sent: a capture killed between the post and the
    // storing of its verdict goes out again under the same request id.
    expect(received()).toHaveLength(3 * lives);
    expect(await next.captures.pending()).toEqual([]);
    const reasons = (await next.captures.refused()).map((row) => [row.req_uuid, readSiteShift(row.site_shift)]);
    const shift = { siteName: 'North Annexe', shiftName: 'Any hour' };
    // The start keeps the service's own words and type. Its end gets a translation key and an
    // empty type, since that refusal is ours.
    expect(Object.fromEntries(reasons)).toEqual({
      [refusedId]: { ...shift, message: 'Your face was not found', type: 'FACE_NOT_FOUND' },
      [itsEndId]: { ...shift, message: 'messages.marking.start_refused', type: '' },
    });
    expect(await next.captures.fullPictures()).toEqual([]);
    // Refused captures keep their pictures. Those of the two accepted ones and the full picture
    // have been removed.
    expect([...disk.pictures.keys()]).toEqual([refused, itsEnd]);
  }
  // Guards the loop itself: if `killedAt` stopped having an effect, the first round would end it
  // with `lives` at 1 and everything above would still pass.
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
  await app.mark({ reqUUID: id('logout'), session: String(morning + 8 * hour) });
  sandbox.control.addFault({ path: '*/mark-attendance', times: 'always', ...fault });
  // None of these answers is a verdict, so both captures are found and neither is answered, each
  // time. Being from 2020, the first is older than 18 hours and doesn't hold up the second.
  for (const hours of [0, 0.5, 1]) {
    sandbox.control.shiftClock(hours * hour);
    expect(await app.sync()).toEqual({ found: 2, answered: 0 });
  }
  expect(await app.captures.pending()).toHaveLength(2);

  sandbox.control.clearFaults();
  expect(await app.sync()).toEqual({ found: 2, answered: 2 });
  expect(await app.captures.pending()).toEqual([]);
  // With the lost answer each capture has been posted four times by now, yet the list must have
  // exactly two entries. 11:30 is the login's 03:30 plus eight hours.
  expect(sandbox.control.received().markings).toMatchObject([
    { reqUuid: id('login'), timestamp: '2020-03-02 03:30:00', isOffline: true, reply: { type: 'LOG_IN' } },
    { reqUuid: id('logout'), timestamp: '2020-03-02 11:30:00', isOffline: true, reply: { type: 'LOG_OUT' } },
  ]);
});

test('never sends the end of a shift before its start, but others marked meanwhile', async () => {
  const app = startApp(disk, sam());
  // The real time is needed here: only a capture younger than 18 hours holds up later ones, and
  // the login is nine hours old.
  const now = Date.now();
  await app.mark({ reqUUID: id('login'), session: String(now - 9 * hour) });
  await app.mark({ reqUUID: id('other'), session: String(now - 8 * hour), supervisor: 'true' });
  await app.mark({ reqUUID: id('logout'), session: String(now - hour) });
  sandbox.control.addFault({ path: '*/mark-attendance', status: 503 });
  // The login meets the 503 and stays, the supervisor's capture goes through, and the logout is
  // skipped. A skipped one still counts as found, hence 3 and 1.
  expect(await app.sync()).toEqual({ found: 3, answered: 1 });
  await app.sync();
  expect(received().map(([reqUuid]) => reqUuid)).toEqual([id('other'), id('login'), id('logout')]);
});

test('sends what earlier versions stored after a refused start, as nobody knows whether it ends that shift', async () => {
  // The table is made before the app starts, and has no `login_time` column. Without that value no
  // row can be matched to a refused start.
  disk.database.run(`CREATE TABLE user_attendance_log(image_id INTEGER PRIMARY KEY AUTOINCREMENT, image_path VARCHAR,
    session_id VARCHAR, shift_id VARCHAR, site_id VARCHAR, site_shift VARCHAR, longitude VARCHAR, latitude VARCHAR,
    supervisor VARCHAR, req_uuid VARCHAR, role_id VARCHAR, UNIQUE(image_path, session_id))`);
  for (const [name, time] of [['login', morning], ['logout', morning + 8 * hour]] as const) {
    disk.pictures.set(name, 'data:image/jpeg;base64,AAAA');
    disk.database.run(`INSERT INTO user_attendance_log
      VALUES (NULL, '${name}', '${time}', 'shift-annexe-any', 'site-annexe', '', '77.59', '12.97', '0', '${id(name)}', '')`);
  }
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
  const app = startApp(disk, sam());
  // The login is refused and the logout is still posted. Both count as answered, because a refusal
  // is a verdict too.
  expect(await app.sync()).toEqual({ found: 2, answered: 2 });
  expect(received().map(([reqUuid]) => reqUuid)).toEqual([id('login'), id('logout')]);
  expect((await app.captures.refused()).map(({ req_uuid }) => req_uuid)).toEqual([id('login')]);
});

test('waits for no time-out after time-out when the network is gone', async () => {
  // An outcome without a status, together with `isOnline` false, makes the sync stop at once. The
  // other two captures aren't even counted, so `found` is 1.
  const app = startApp(disk, { ...sam(), post: async () => ({}), isOnline: false });
  for (const name of ['one', 'two', 'three']) await app.mark({ reqUUID: id(name), session: String(morning) });
  expect(await app.sync()).toEqual({ found: 1, answered: 0 });
  expect(await app.captures.pending()).toHaveLength(3);
});

test('sends nobody the captures of another person', async () => {
  let employee = 'emp-sam';
  let isLeaving = true;
  const post: Post = async (path, body) => {
    // The sender is chosen before the wait, so the first answer still belongs to Sam although
    // Karan is signed in by the time the sync handles it.
    const outcome = await (employee === 'emp-sam' ? asSam : asKaran)(path, body);
    if (isLeaving) employee = 'emp-karan';
    return outcome;
  };
  const phone = () => startApp(disk, { employee: () => employee, post });
  await phone().mark({ reqUUID: id('sam1'), session: String(morning) });
  await phone().mark({ reqUUID: id('sam2'), session: String(morning + 8 * hour) });
  await phone().captures.addFullPicture({ imagePath: '/full', session: String(morning), uuids: id('sam1') });
  // The first capture is accepted and removed although its owner has left, then the loop stops.
  // Sam's second capture and the full picture stay on the disk.
  await phone().sync();
  isLeaving = false;
  await phone().mark({ reqUUID: id('karan1'), session: String(morning) });
  expect((await phone().captures.pending()).map(({ req_uuid }) => req_uuid)).toEqual([id('karan1')]);
  expect(await phone().captures.fullPictures()).toEqual([]);
  await phone().sync();
  // Back as Sam, the rows that Karan couldn't see are there again, and the next sync sends the
  // second capture as the end of the first.
  employee = 'emp-sam';
  expect(await phone().captures.fullPictures()).toHaveLength(1);
  await phone().sync();
  expect(received()).toEqual([
    [id('sam1'), 'LOG_IN', 'emp-sam'],
    [id('karan1'), 'LOG_IN', 'emp-karan'],
    [id('sam2'), 'LOG_OUT', 'emp-sam'],
  ]);
});

test('a refused start takes its end along, also when the person signs out before the answer', async () => {
  let employee = 'emp-sam';
  const post: Post = async (...call) => {
    const outcome = await asSam(...call);
    // Nobody is signed in once the first answer arrives. The sync then leaves the refusal
    // unstored, since the end that belongs to it could not be found.
    employee = '';
    return outcome;
  };
  const app = startApp(disk, { employee: () => employee, post });
  await app.mark({ reqUUID: id('login'), session: String(morning) });
  await app.mark({ reqUUID: id('logout'), session: String(morning + hour), loginTime: toUtcText(String(morning)) });
  // The start is posted twice, once before the sign-out and once by the next app, so two refusals
  // are set. The second one moves start and end together.
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND', times: 2 });
  await app.sync();
  const next = startApp(disk, sam());
  await next.sync();
  expect(received().map(([reqUuid]) => reqUuid)).not.toContain(id('logout'));
  expect(await next.captures.refused()).toHaveLength(2);
});

test('lists a capture whose picture is gone with that reason, and posts nothing', async () => {
  const app = startApp(disk, sam());
  const path = await app.mark({ reqUUID: id('gone'), session: String(morning), supervisor: 'true' });
  // It has the same session as the capture without a picture, but is still sent: a supervisor's
  // capture takes no other along when it is refused.
  await app.mark({ reqUUID: id('login'), session: String(morning) });
  disk.pictures.delete(path);
  await app.sync();
  expect(received()).toEqual([[id('login'), 'LOG_IN', 'emp-sam']]);
  const [row] = await app.captures.refused();
  expect(readSiteShift(row.site_shift).message).toBe('messages.marking.stored_unreadable');
  expect(app.refusals).toEqual([
    {
      reqUuid: id('gone'),
      siteId: 'site-annexe',
      shiftId: 'shift-annexe-any',
      captureTime: '2020-03-02 03:30:00',
      supervisor: true,
    },
  ]);
});

test('a picture that fails to upload stays, and so does its file', async () => {
  const app = startApp(disk, sam());
  disk.pictures.set('/full', 'data:image/jpeg;base64,AAAA');
  await app.captures.addFullPicture({ imagePath: '/full', session: String(morning), uuids: id('login') });
  sandbox.control.addFault({ path: '*/mark-attendance-store-image', status: 404 });
  await app.sync();
  // The row and the file must stay together: a row without its file would have nothing to upload
  // on the next try.
  expect([disk.pictures.has('/full'), await app.captures.fullPictures()]).toEqual([true, [expect.anything()]]);
  await app.sync();
  expect([disk.pictures.has('/full'), await app.captures.fullPictures()]).toEqual([false, []]);
});

test('leaves a capture to the screen that is sending it', async () => {
  const app = startApp(disk, sam());
  await app.mark({ reqUUID: id('live'), session: String(morning) });
  liveMarkings.add(id('live'));
  // A live capture is passed over before it is counted, so `found` is 0, unlike a capture that
  // waits behind an earlier one.
  expect(await app.sync()).toEqual({ found: 0, answered: 0 });
  liveMarkings.delete(id('live'));
  expect(await app.sync()).toEqual({ found: 1, answered: 1 });
});
