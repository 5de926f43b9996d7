/*
 * Checks that a link's data survives its cookie unchanged, and that writing stops when the session
 * ends or a cookie fails. The cookie store and the session are replaced: `set` records the writes,
 * and `isCurrent` decides whether the person is still signed in.
 */
import { cookies } from '@/platform/webPage';
import { session } from '@/session';
import { writeInitial, writeLink } from './cookies';

const set = jest.spyOn(cookies, 'set').mockResolvedValue();
const isCurrent = jest.fn();
jest.spyOn(session, 'watch').mockReturnValue(isCurrent);
jest.spyOn(session, 'tokens').mockReturnValue({ access_token: 'a', refresh_token: 'r' });

beforeEach(() => {
  set.mockClear();
  // A reset also drops return values still queued by an earlier test, which a clear would keep.
  isCurrent.mockReset().mockReturnValue(true);
});
const written = () => set.mock.calls.map(([, { name }]) => name).join(' ');

test("a link's data neither ends its cookie nor is changed in it", async () => {
  const params = { course: '42; path=/x', name: 'आशा "R"\r\n', '+clicked_branch_link': true };
  await writeLink('https://pages.invalid/', params);
  const { value } = set.mock.calls[0]![1];
  // The two ranges cover the printable ASCII characters except the semicolon, which lies between
  // `:` and `<`.
  expect(value).toMatch(/^[ -:<-~]+$/);
  expect(JSON.parse(value)).toEqual(params);
});

test('no cookie is written for a person who has left, nor after one that failed', async () => {
  // The session is asked before each cookie, so one true lets exactly one through.
  isCurrent.mockReturnValueOnce(true).mockReturnValue(false);
  await writeInitial('https://pages.invalid/');
  expect(written()).toBe('access_token');

  set.mockClear();
  isCurrent.mockReturnValue(true);
  await writeInitial('https://pages.invalid/');
  expect(written()).toBe('access_token refresh_token platform model name deviceIdentity appVersion');
  set.mockClear().mockRejectedValueOnce(new Error('full'));
  await expect(writeInitial('https://pages.invalid/')).rejects.toThrow('full');
  expect(written()).toBe('access_token');
});
