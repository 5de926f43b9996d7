/** @jest-environment node */
import { startSandbox } from './index';
import { send, signIn, type Person } from './testing';

/**
 * A fixed start keeps the leave dates below in the future, whatever the real date is.
 */
const start = new Date('2027-02-10T08:50:00+05:30');

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let asha: Person;
let ravi: Person;
beforeEach(async () => {
  sandbox = await startSandbox({ port: 0, now: start });
  [asha, ravi] = await Promise.all([signIn(sandbox.url, 'emp-asha'), signIn(sandbox.url, 'emp-ravi')]);
});
afterEach(() => sandbox.close());

/**
 * Writes the multipart body by hand with the boundary x, so no value may contain "--x". The person
 * who sends it and the employee in the path are separate, which lets one apply for the other.
 */
const apply = ({ token }: Person, fields: Record<string, string>, file?: string, empId = 'emp-asha') => {
  const parts = Object.entries(fields).map(([name, value]) => `--x\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`);
  if (file) parts.push(`--x\r\nContent-Disposition: form-data; name="file"; filename="note.txt"\r\nContent-Type: text/plain\r\n\r\n${file}\r\n`);
  return send(`${sandbox.url}/tavrel/org/org-demo/emp/${empId}/site/site-north/apply-leaves?isMobile=true`, {
    method: 'POST',
    token,
    headers: { 'Content-Type': 'multipart/form-data; boundary=x' },
    body: Buffer.from(`${parts.join('')}--x--\r\n`),
  });
};

/**
 * Both dates count, so 12 to 13 February makes two days.
 */
const sickLeave = { startDate: '2027-02-12', endDate: '2027-02-13', reason: 'Fever', leaveName: 'sick leaves' };
const decide = (uuid: string, status: string, reason = '') =>
  ravi.post('/tavrel/org/org-demo/leave/approve-reject', { leaveAppliedIds: [uuid], status, reason });
const requests = async (status: string, more = {}) =>
  (await ravi.post('/tavrel/org/org-demo/leave/approvals?isMobile=true&pageSize=100&pageNumber=1', { status, ...more })).body;
/**
 * Found by its place: casual leaves come first in the quota and sick leaves second.
 */
const sick = async () => (await asha.get('/tavrel/emp/leave-quota')).body.leaves[1];

test('an application waits with the manager, whose decision shows in the history and the balance', async () => {
  // Sick leave needs a file. The same fields pass as soon as a note is attached.
  expect((await apply(asha, sickLeave)).status).toBe(400);
  expect((await apply(asha, sickLeave, 'Rest for two days')).status).toBe(200);
  // The same days can't be asked for twice while the first request waits.
  expect(await apply(asha, sickLeave, 'Again')).toMatchObject({ status: 409 });
  // The two days are taken off while the request is still pending, and the rejection brings 6 back
  // to 8.
  expect(await sick()).toMatchObject({ remaining: 6 });

  const [request] = await requests('PENDING');
  expect(request).toMatchObject({ leaveName: 'sick leaves', leaveCount: 2, reason: 'Fever', leaveFile: { fileName: 'note.txt' } });
  const { filePath, fileName } = { filePath: request.leaveFile.fileUrl, fileName: request.leaveFile.fileName };
  const { body } = await ravi.post('/platform/pre-signed-url', { filePath, fileName });
  // The signed address is enough by itself; no token is sent with it.
  expect((await send(body.preSignedUrl)).body).toBe('Rest for two days');

  expect((await decide(request.uuid, 'REJECTED', 'Too late')).status).toBe(200);
  // A decision is final, also for the manager who made it.
  expect((await decide(request.uuid, 'APPROVED')).status).toBe(409);
  // The new rejection comes first. The empty object stands for one that was there from the start,
  // whatever it holds.
  expect(await requests('REJECTED')).toMatchObject([{ rejected: true, rejectReason: 'Too late' }, {}]);
  const { remaining, logs } = await sick();
  // The log entry keeps the type GRANTED after a rejection; the flag beside it tells the
  // difference.
  expect([remaining, logs.at(-1)]).toMatchObject([8, { type: 'GRANTED', rejected: true, rejectReason: 'Too late' }]);
});

test('a leave that the manager applies for is approved, and a cancelled one gives its days back', async () => {
  // Form fields are text, so the flag is the word "true".
  const casual = { ...sickLeave, leaveName: 'casual leaves', isApplyLeaveOthers: 'true' };
  expect((await apply(asha, casual, undefined, 'emp-ravi')).status).toBe(403);
  expect((await apply(ravi, casual)).status).toBe(200);
  // The range covers only the first of the two days, so a leave is found when it merely overlaps
  // the range.
  expect(await requests('APPROVED', { startDate: '2027-02-12', endDate: '2027-02-12' })).toMatchObject([{ leaveName: 'casual leaves' }]);

  const cancel = (uuid: string) => asha.post('/tavrel/org/org-demo/emp/emp-asha/site/site-north/cancel-leave', { uuid, dates: [] });
  expect((await cancel('leave-asha-1')).status).toBe(200);
  expect((await cancel('leave-asha-2')).status).toBe(409);
  const { body } = await asha.get('/tavrel/emp/leave-quota');
  expect(body.leaves[0]).toMatchObject({ remainingLeavesAccured: 11 });
});

test('many requests come from many sites, which can be searched', async () => {
  // The 50 requests spread over more than 20 sites, and site-12 gets two of them.
  sandbox.control.addLeaveRequests(50);
  const filter = async (query: string) =>
    (await ravi.post(`/tavrel/org/org-demo/leave/approvals?isMobile=true&isFilter=true&filterType=SITE${query}`, { status: 'PENDING' })).body;
  expect((await filter('&isFilterCount=true')).filterListCount).toBeGreaterThan(20);
  // The key is "site 12" in small letters and finds "Site 12", so case doesn't matter here either.
  expect(await filter('&filterSearchKey=site%2012')).toEqual([{ siteId: 'site-12', siteName: 'Site 12' }]);
  expect(await requests('PENDING', { siteIds: ['site-12'] })).toHaveLength(2);
});
