/** @jest-environment node */
import { get, type IncomingMessage } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { startSandbox } from './index';
import { mark, signIn, type Person } from './testing';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let asha: Person;
// Each test gets a sandbox of its own, so faults, switches and markings left by one can't reach
// the next.
beforeEach(async () => {
  sandbox = await startSandbox({ port: 0 });
  asha = await signIn(sandbox.url, 'emp-asha');
});
afterEach(() => sandbox.close());

const path = '/tavrel/mark-attendance';
const markings = () => sandbox.control.received().markings;

test('a fault strikes the calls it names, as often as it says', async () => {
  // Only POST calls use up this fault. The GET passes untouched, the next two markings get the
  // 503, and the third one reaches the service.
  sandbox.control.addFault({ method: 'POST', path: '/tavrel/*', status: 503, body: { errorMessage: 'Busy' }, times: 2 });
  expect((await asha.get('/tavrel/emp/leave-quota')).status).toBe(200);
  expect(await mark(asha, 'a', Date.now())).toMatchObject({ status: 503, body: { errorMessage: 'Busy' } });
  expect((await mark(asha, 'a', Date.now())).status).toBe(503);
  // A fault with a status answers in place of the service, so the two refused calls have left no
  // marking.
  expect(markings()).toEqual([]);
  expect((await mark(asha, 'a', Date.now())).status).toBe(200);
});

test('a lost request does nothing, a lost answer has done its work', async () => {
  // Without `times` a fault strikes once, so the second one added below has the next call to
  // itself.
  sandbox.control.addFault({ path, lose: 'request' });
  await expect(mark(asha, 'a', Date.now())).rejects.toThrow();
  expect(markings()).toHaveLength(0);

  sandbox.control.addFault({ path, lose: 'answer' });
  await expect(mark(asha, 'a', Date.now())).rejects.toThrow();
  expect(markings()).toHaveLength(1);
  // The caller can't tell a lost answer from a lost request and sends the same mark again. It
  // succeeds, and the one marking now counts two times instead of a second one being stored.
  expect((await mark(asha, 'a', Date.now())).body).toMatchObject({ status: 'success', state: 'LOGIN' });
  expect(markings()).toMatchObject([{ times: 2 }]);
  // Calls that were cut are logged with the status 0.
  expect(sandbox.control.requests().slice(-3).map(({ status }) => status)).toEqual([0, 0, 200]);
});

test('a silent call is left waiting', async () => {
  sandbox.control.addFault({ path, lose: 'request', isSilent: true });
  // Both outcomes are handled because closing the sandbox after the test cuts this call. Without
  // the second function that would be an unhandled rejection.
  const end = mark(asha, 'a', Date.now()).then(
    () => 'answered',
    () => 'cut',
  );
  expect(await Promise.race([end, wait(300, 'waiting')])).toBe('waiting');
  expect(markings()).toHaveLength(0);
});

test('the switches work over HTTP, and a reset puts all back', async () => {
  const switchTo = (name: string, body: unknown) => asha.post(`/sandbox/${name}`, body);
  await switchTo('refuseMarkings', { type: 'WRONG_SHIFT' });
  expect((await mark(asha, 'a', Date.now())).body).toMatchObject({ status: 'error', type: 'WRONG_SHIFT' });
  // A type that the sandbox doesn't know is refused, not stored.
  expect((await switchTo('refuseMarkings', { type: 'NO_SUCH' })).status).toBe(400);

  await switchTo('setAttendanceOff', true);
  const config = '/tavrel/org/org-demo/org-level-config-app';
  expect((await asha.get(config)).status).toBe(426);
  await switchTo('reset', {});
  expect((await asha.get(config)).status).toBe(200);
  expect(markings()).toEqual([]);
});

test('a push message reaches an open browser', async () => {
  // The promise resolves once the headers are there, while the body stays open for the messages to
  // come.
  const stream = await new Promise<IncomingMessage>((resolve) => get(`${sandbox.url}/push/stream`, resolve));
  const nextPart = () => new Promise((resolve) => stream.once('data', (part) => resolve(String(part))));
  // The stream sends a first part of its own, which has to be taken before a message can be
  // awaited.
  await nextPart();
  const text = { title: 'Hello', body: 'Your shift starts', branchIoLink: 'https://links.sandbox.invalid/x' };
  // Listening starts before the push, or the message could arrive with nobody waiting for it. The
  // push returns how many browsers it reached.
  const arrived = nextPart();
  expect(sandbox.control.push(text)).toBe(1);
  expect(await arrived).toBe(`data: ${JSON.stringify({ data: text })}\n\n`);
  stream.destroy();
});
