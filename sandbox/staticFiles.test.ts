/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startSandbox } from './index';
import { send } from './testing';

/**
 * The app folder lies one level down, so that secret.txt sits beside it and a path that climbs out
 * would reach it.
 */
const folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
const appFolder = join(folder, 'app');
const script = `/_expo/static/js/web/index-${'0a'.repeat(16)}.js`;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  mkdirSync(join(appFolder, '_expo/static/js/web'), { recursive: true });
  writeFileSync(join(appFolder, 'index.html'), 'start page');
  writeFileSync(join(appFolder, script), 'script');
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  sandbox = await startSandbox({ port: 0, appFolder });
});
afterAll(async () => {
  await sandbox.close();
  rmSync(folder, { recursive: true });
});

// An unknown page path gets the start page, while a missing file under _expo or assets gets a 404.
// The encoded slash keeps the client from resolving the dots itself, so the server has to deal
// with them. A lone "%" cannot be decoded and is answered without a caching header.
test.each([
  ['/', 200, 'start page', 'no-cache'],
  ['/attendance/logs', 200, 'start page', 'no-cache'],
  [script, 200, 'script', 'public, max-age=31536000, immutable'],
  ['/_expo/static/js/web/gone.js', 404, 'No such file\n', 'no-store'],
  ['/assets/gone', 404, 'No such file\n', 'no-store'],
  ['/..%2fsecret.txt', 404, 'No such file\n', 'no-store'],
  ['/%', 400, 'Not a path\n', undefined],
])('%s answers %i', async (path, status, body, caching) => {
  const answer = await send(sandbox.url + path);
  expect(answer).toMatchObject({ status, body });
  expect(answer.headers['cache-control']).toBe(caching);
});

test('a service call that is not built says so and is logged', async () => {
  expect(await send(`${sandbox.url}/payroll/v1/nothing`)).toMatchObject({ status: 501 });
  // Matching an array also compares its length, so the log must hold exactly this one call.
  expect(sandbox.control.requests()).toMatchObject([{ path: '/payroll/v1/nothing', status: 501 }]);
});
