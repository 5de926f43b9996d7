/** @jest-environment node */
import { startSandbox } from './index';
import { hours, minutes } from './organisation/days';
import { mark, send, signIn, type Person } from './testing';

/** A Wednesday without a holiday around it, 8:50 AM at the sites. */
const start = Date.parse('2027-02-10T08:50:00+05:30');

/**
 * Set anew before each test, so ids such as 'a' can come again in the next one. With port 0 the
 * system picks a free port, and sandbox.url tells which.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let asha: Person;
beforeEach(async () => {
  sandbox = await startSandbox({ port: 0, now: new Date(start) });
  asha = await signIn(sandbox.url, 'emp-asha');
});
afterEach(() => sandbox.close());

interface SiteLogs {
  siteId: string;
  logs: { _id: string; loginTime: string; logoutTime: string; regularisationStatus?: string }[];
  reports: { date: string; status: string; elapsedTime?: number; extraHours?: number }[];
}

/**
 * Joins what the sites answer separately. Statuses are keyed by date, so if two sites report the
 * same day, the later one in the answer stands. Without a last day it asks for the first alone.
 */
async function logsOf(person: Person, first: string, last = first) {
  const { body } = await person.get(`/tavrel/emp/logs-info?startDate=${first}&endDate=${last}`);
  const sites = body as SiteLogs[];
  return {
    logs: sites.flatMap((site) => site.logs),
    statuses: Object.fromEntries(sites.flatMap((site) => site.reports).map(({ date, status }) => [date, status])),
    reports: sites.flatMap((site) => site.reports),
  };
}

// The second 'a' gets the same LOGIN again and opens no second log, while 'b', a new id one minute
// later, is refused. Logs carry UTC: 8:50 AM at the sites is 03:20.
test('a marking opens a log, the next one closes it, and one id counts once', async () => {
  expect((await mark(asha, 'a', start)).body).toMatchObject({ status: 'success', state: 'LOGIN', type: 'LOG_IN' });
  expect((await mark(asha, 'a', start)).body).toMatchObject({ state: 'LOGIN' });
  expect((await logsOf(asha, '2027-02-10')).logs).toMatchObject([{ loginTime: '2027-02-10 03:20:00', logoutTime: '' }]);
  expect((await mark(asha, 'b', start + minutes(1))).body).toMatchObject({ status: 'error', type: 'ALREADY_LOGGED_IN' });

  // 8:50 AM and 8.5 hours make 5:20 PM, reported as 30,600 seconds. 'd' comes a minute after the
  // end, and 'e' names a time within the closed log, so each is refused for another reason.
  const end = start + hours(8) + minutes(30);
  sandbox.control.setClock(new Date(end));
  expect((await mark(asha, 'c', end)).body).toMatchObject({ state: 'LOGOUT', type: 'LOG_OUT' });
  expect((await mark(asha, 'd', end + minutes(1))).body).toMatchObject({ type: 'ALREADY_LOGGED_OUT' });
  expect((await mark(asha, 'e', start + hours(1))).body).toMatchObject({ type: 'LOGS_OVER_LAPPING' });
  expect((await logsOf(asha, '2027-02-10')).reports).toMatchObject([{ status: 'PRESENT', elapsedTime: 8.5 * 3600 }]);
  // Refused markings are kept too: five ids, of which only 'a' came twice.
  expect(sandbox.control.received().markings.map(({ times }) => times)).toEqual([2, 1, 1, 1, 1]);
});

// Missing parts answer 400, an unknown site 404. The empty list at the end shows that none of the
// three calls opened a log.
test('a marking without its parts is refused and leaves nothing', async () => {
  expect((await asha.post('/tavrel/mark-attendance?req_uuid=short')).status).toBe(400);
  expect((await mark(asha, 'a', start, { image: '' })).status).toBe(400);
  expect((await mark(asha, 'a', start, { siteId: 'site-nowhere' })).status).toBe(404);
  expect((await logsOf(asha, '2027-02-10')).logs).toEqual([]);
});

// Three markings by the supervisor stand for three different people, in this order. The same flag
// from somebody without a team is refused, not counted as her own marking.
test('the faces of a group picture are those of the team, each once', async () => {
  const ravi = await signIn(sandbox.url, 'emp-ravi');
  for (const id of ['a', 'b', 'c']) await mark(ravi, id, start, { supervisor: true });
  expect(sandbox.control.received().markings.map(({ empId }) => empId)).toEqual(['emp-asha', 'emp-imran', 'emp-tara']);
  expect((await mark(asha, 'd', start, { supervisor: true })).body).toMatchObject({ type: 'NO_PERMISSION' });
});

// The clock stands on the 10th, so the range reaches from past days into four that are still to
// come.
test('day reports follow from logs, roster, leaves and holidays', async () => {
  const { statuses } = await logsOf(asha, '2027-01-01', '2027-02-14');
  expect(statuses).toMatchObject({
    '2027-01-01': 'HOLIDAY',
    '2027-01-21': 'LEAVE',
    '2027-01-26': 'COMP_OFF',
    '2027-01-29': 'HALFDAY',
    '2027-02-05': 'WEEKLY_OFF',
    '2027-02-07': 'ABSENT',
    '2027-02-08': 'HALFDAY',
    '2027-02-09': 'PRESENT',
    '2027-02-12': 'WEEKLY_OFF',
  });
  // toMatchObject passes over keys it isn't given, so the missing status needs a check of its own.
  // Today has none before the first marking, though the weekly off on the 12th is already there.
  expect(statuses['2027-02-10']).toBeUndefined();
  const { body } = await asha.get('/tavrel/org/org-demo/emp/emp-asha/log-stats/currentMonth');
  // Eight days in all: the nine of February before today, less the weekly off on the 5th.
  expect(body).toEqual({ present: 6, absent: 1, halfDay: 1 });

  // A night's log belongs to the day it began: asked for by the 9th, it ends at 00:30 UTC on the
  // 10th, which is 6:00 AM at the sites.
  const imran = await signIn(sandbox.url, 'emp-imran');
  expect((await logsOf(imran, '2027-02-09')).logs).toMatchObject([{ logoutTime: '2027-02-10 00:30:00' }]);
});

// Ten hours on the 11th, from 8:50 AM to 6:50 PM, bring one extra hour. The clock is moved to 8:50
// PM, past the closing marking, before the report is read.
test('only granted overtime counts', async () => {
  const nextDay = start + hours(24);
  await mark(asha, 'a', nextDay);
  sandbox.control.setClock(new Date(nextDay + hours(12)));
  await mark(asha, 'b', nextDay + hours(10));
  expect((await logsOf(asha, '2027-02-11')).reports).toMatchObject([{ extraHours: 1 }]);
});

test('a correction waits for the manager, who decides it', async () => {
  const ravi = await signIn(sandbox.url, 'emp-ravi');
  // The times are spread last, so a caller could also replace any of the fixed fields.
  const ask = (times: object) =>
    asha.post('/tavrel/org/org-demo/emp/emp-asha/edit-logs', {
      action: 'CREATE', siteId: 'site-north', shiftId: 'shift-north-day', regularisationReason: 'network issue',
      othersRemark: '', isSelfRegularised: true, ...times,
    });
  const waiting = async () =>
    (await ravi.post('/tavrel/org/org-demo/logs/get-approvals', { regularisationType: 'employeeRegularisation', key: 'asha' })).body;
  const decide = (person: Person, logId: string, regularisationStatus: string) =>
    person.post('/tavrel/org/org-demo/approve/logs', { isMobile: true, data: { comment: '', logId, regularisationStatus } });

  // Two ways to fail: times that run into the log of the 9th answer with a "failure" that names
  // this log, and an end before its start answers 400.
  const overlap = await ask({ loginTime: '2027-02-09 10:00:00', logoutTime: '2027-02-09 14:00:00' });
  expect(overlap.body).toMatchObject({ status: 'failure', previousLogs: [{ _id: 'log-asha-2027-02-09' }] });
  expect((await ask({ loginTime: '2027-02-07 10:00:00', logoutTime: '2027-02-07 09:00:00' })).status).toBe(400);

  // Counted only now, after the refused ones, because some requests wait from the start. Later
  // counts are compared with this one.
  const before = await waiting();
  await ask({ loginTime: '2027-02-07 03:30:00', logoutTime: '2027-02-07 12:30:00' });
  const [{ _id: id }] = (await waiting()).logs['2027-02-07'];
  expect((await waiting()).totalCount).toBe(before.totalCount + 1);
  // Until somebody decides, the day stays as it was, although the asked times, 9:00 AM to 6:00 PM
  // at the sites, are already stored.
  expect((await logsOf(asha, '2027-02-07')).statuses).toEqual({ '2027-02-07': 'ABSENT' });

  // Whoever asks can't decide: 403, and the request goes on waiting. Then the manager settles the
  // new one and one that was there before, so the count goes from one above the start to one below
  // it.
  expect((await decide(asha, id, 'APPROVED')).status).toBe(403);
  await decide(ravi, id, 'APPROVED');
  await decide(ravi, 'log-asha-2', 'REJECTED');
  expect((await waiting()).totalCount).toBe(before.totalCount - 1);
  const { statuses, logs } = await logsOf(asha, '2027-02-07', '2027-02-08');
  expect(statuses).toEqual({ '2027-02-07': 'PRESENT', '2027-02-08': 'HALFDAY' });
  // An approved log loses its status and looks like any other; a rejected one stays in the list
  // and is marked so.
  expect(logs.map(({ regularisationStatus }) => regularisationStatus)).toEqual([undefined, 'REJECTED']);
});

test('requests come by pages, the oldest day first, and by vendor', async () => {
  const ravi = await signIn(sandbox.url, 'emp-ravi');
  const ask = async (path: string, query = {}) =>
    (await ravi.post(`/tavrel/org/org-demo/logs/${path}`, { regularisationType: 'employeeRegularisation', ...query })).body;
  // The days of both pages are put together in the order they came. Written as year, month and
  // day, they sort as text just as they do by time.
  const [first, second] = [await ask('get-approvals?pageNumber=1'), await ask('get-approvals?pageNumber=2')];
  const days = [first, second].flatMap(({ logs }) => Object.keys(logs));
  expect(days).toEqual([...days].sort());
  // The first page is full with ten requests and the second holds all the rest, so this needs a
  // total between 11 and 20.
  expect([first, second].map(({ logs }) => Object.values(logs).flat().length)).toEqual([10, first.totalCount - 10]);

  const { vendorFilters, subVendorFilters } = await ask('getFiltersMobileFlow');
  expect(vendorFilters).toEqual({ 'org-shield': 'Shield Guards', 'org-bright': 'Bright Services' });
  expect(subVendorFilters['org-shield-west']).toEqual({
    subVendorName: 'Shield West', vendorName: 'Shield Guards', vendorId: 'org-shield',
  });
  // Vendor and sub-vendor are sent together. In the answer the sub-vendor's name is in
  // origin_org_name, not in a field named after it.
  const sent = await ask('get-approvals', { vendor: { orgId: 'org-shield' }, subVendor: [{ orgId: 'org-shield-west' }] });
  const people = Object.values<object[]>(sent.logs).flat();
  expect(people).toHaveLength(2);
  expect(people[0]).toMatchObject({ empId: 'emp-m4', vendorName: 'Shield Guards', origin_org_name: 'Shield West' });
});

test("a supervisor's change holds at once along the reporting line, and else waits", async () => {
  const ravi = await signIn(sandbox.url, 'emp-ravi');
  const meera = await signIn(sandbox.url, 'emp-meera');
  const edit = (change: object) =>
    ravi.post('/tavrel/org/org-demo/emp/emp-asha/edit-logs', {
      action: 'UPDATE', _id: 'log-asha-2027-02-09', siteId: 'site-north', shiftId: 'shift-north-day',
      loginTime: '2027-02-09 03:30:00', regularisationReason: 'early out', isOthersLogRegularised: true, ...change,
    });
  const stored = async () => (await logsOf(asha, '2027-02-09')).logs;

  // The second change leaves out the role, which must outlast it: only what is sent gets replaced.
  await edit({ logoutTime: '2027-02-09 10:30:00', roleId: 'role-supervisor' });
  await edit({ logoutTime: '2027-02-09 11:30:00' });
  expect(await stored()).toMatchObject([{ logoutTime: '2027-02-09 11:30:00', roleId: 'role-supervisor' }]);

  // Without the hierarchical view the same supervisor's new log has to wait. It starts at 12:00,
  // after the stored end of 11:30, so the two don't overlap.
  sandbox.control.setOrgConfig({ isHierarchicalViewEnabled: false });
  await edit({ action: 'CREATE', loginTime: '2027-02-09 12:00:00', logoutTime: '2027-02-09 13:00:00' });
  // The empty object accepts any first log, but the array still demands exactly two.
  expect(await stored()).toMatchObject([{}, { regularisationStatus: 'AWAITING_APPROVAL' }]);
  const [, { _id: logId }] = await stored();
  await meera.post('/tavrel/org/org-demo/approve/logs', { data: { comment: '', logId, regularisationStatus: 'REJECTED' } });
  // Here a rejected log disappears, so only the one from before is left.
  expect(await stored()).toHaveLength(1);
});

test('each figure of the team equals the length of its list', async () => {
  const meera = await signIn(sandbox.url, 'emp-meera');
  const lengthOf = async (siteId: string, date: string, status: string) =>
    (await meera.post(`/tavrel/org/org-demo/metrics/employee-list?date=${date}&key=`, { siteId, status: [status] })).body.length;
  // The exact figures are checked first: the loop takes its statuses from this answer and would
  // pass without a single check if it were empty.
  const past = (await meera.post('/tavrel/org/org-demo/logs/stats?date=2027-02-08', { locations: ['site-north'] })).body;
  expect(past).toEqual({ PRESENT: 4, ABSENT: 0, HALFDAY: 1, MISSED_PUNCH: 0, OVER_TIME: 0 });
  for (const status of Object.keys(past)) expect(await lengthOf('site-north', '2027-02-08', status)).toBe(past[status]);

  const today = (await meera.post('/tavrel/org/org-demo/metrics?date=2027-02-10', { siteId: 'site-annexe' })).body;
  expect(today).toMatchObject({ MISSED_PUNCH: 2, noShow: 0 });
  // For today, MISSED_PUNCH counts those still at work; the list knows them as ACTIVE_WORKER.
  expect(await lengthOf('site-annexe', '2027-02-10', 'ACTIVE_WORKER')).toBe(2);
});

test('whoever is at work counts today, where the duty is, also after midnight and on a second one', async () => {
  const ravi = await signIn(sandbox.url, 'emp-ravi');
  const imran = await signIn(sandbox.url, 'emp-imran');
  const atWork = async (siteId: string, date: string) =>
    (await ravi.post(`/tavrel/org/org-demo/metrics?date=${date}`, { siteId })).body.MISSED_PUNCH;
  // Some are at work in the annexe from the start, so the test looks for one more, not for a fixed
  // number.
  const before = await atWork('site-annexe', '2027-02-10');

  // In at 8:50, out at 9:20, then in again at the annexe at 9:50: she counts there and no longer
  // at the first site.
  await mark(asha, 'a', start);
  await mark(asha, 'b', start + minutes(30));
  sandbox.control.setClock(new Date(start + hours(1)));
  await mark(asha, 'c', start + hours(1), { siteId: 'site-annexe', shiftId: 'shift-annexe-any' });
  expect([await atWork('site-north', '2027-02-10'), await atWork('site-annexe', '2027-02-10')]).toEqual([0, before + 1]);

  // A night duty from 10 PM on the 10th, looked at three hours later, at 1 AM: it has to count
  // under the 11th.
  const night = Date.parse('2027-02-10T22:00:00+05:30');
  sandbox.control.setClock(new Date(night));
  await mark(imran, 'd', night, { shiftId: 'shift-north-night' });
  sandbox.control.setClock(new Date(night + hours(3)));
  expect(await atWork('site-north', '2027-02-11')).toBe(1);
});

test('a registered face is the picture that both services hand out', async () => {
  const neha = await signIn(sandbox.url, 'emp-neha');
  const registration = '/tavrel/org/org-demo/emp/emp-neha/face-registration';
  expect((await neha.get(registration)).body).toEqual({ faceUrl: '' });

  // The form is written by hand: an empty line ends the part's headers, and the boundary is the x
  // named in Content-Type. The picture itself contains a line break (13, 10) and a zero, so
  // reading it as text or by lines would spoil it.
  const head = '--x\r\nContent-Disposition: form-data; name="file"; filename="face.jpg"\r\nContent-Type: image/jpg\r\n\r\n';
  const picture = Buffer.from([0xff, 0xd8, 13, 10, 0, 0xff, 0xd9]);
  const sent = await send(`${sandbox.url}/tavrel/org/org-demo/face-registration-self`, {
    method: 'POST',
    token: neha.token,
    headers: { 'Content-Type': 'multipart/form-data; boundary=x' },
    body: Buffer.concat([Buffer.from(head), picture, Buffer.from('\r\n--x--\r\n')]),
  });
  expect(sent.status).toBe(200);
  expect((await neha.get(registration)).body).toEqual({ faceUrl: 'faces/emp-neha.jpg' });

  // The stored faceUrl is relative to /platform/. This service wants the bare token as
  // Authorization and answers 401 to the token option that the upload used. It gives the type as
  // image/jpeg, though image/jpg was sent.
  const platform = `${sandbox.url}/platform/faces/emp-neha.jpg`;
  const bare = await send(platform, { headers: { Authorization: neha.token } });
  expect(bare.headers).toMatchObject({ 'content-type': 'image/jpeg', 'content-length': String(picture.length) });
  expect((await send(platform, { token: neha.token })).status).toBe(401);
});
