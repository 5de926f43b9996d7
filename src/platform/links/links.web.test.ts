/*
 * Runs the browser's links against a stubbed window: addresses without an accepted scheme are
 * refused, web pages go to a new tab, and the app's own scheme goes to the listeners.
 */
import type { Links } from './types';

const open = jest.fn();
const assign = jest.fn();
let links: Links;

beforeAll(() => {
  // The module reads window.location while it loads, so the stub has to stand before
  // requireActual.
  Object.assign(window, { open, location: { search: '', pathname: '/', href: 'https://app.test/', assign } });
  ({ links } = jest.requireActual<{ links: Links }>('./links.web'));
});

beforeEach(() => jest.resetAllMocks());

// The scheme must begin at the first character, so a leading space is refused too; "/path" and the
// empty text have no scheme at all.
test.each(['javascript:alert(1)', ' javascript:alert(1)', 'data:text/html,x', 'market://details', '/path', ''])(
  'refuses "%s"',
  async (url) => {
    expect(await links.canOpen(url)).toBe(false);
    await expect(links.open(url)).rejects.toThrow();
    expect(open).not.toHaveBeenCalled();
    expect(assign).not.toHaveBeenCalled();
  },
);

test('opens a page in a tab that has no hold on the app', async () => {
  const tab = { opener: window };
  open.mockReturnValue(tab);
  await links.open('HTTPS://hospital.test/');
  expect(tab.opener).toBeNull();
  open.mockReturnValue(null);
  await expect(links.open('https://hospital.test/')).rejects.toThrow('blocked');
});

test('gives links of its own scheme back to the app', async () => {
  const listener = jest.fn();
  const stop = links.onOpened(listener);
  await links.open('oauth2tavrelemployee://host?code=1');
  stop();
  await links.open('oauth2tavrelemployee://host?code=2');
  expect(listener.mock.calls).toEqual([['oauth2tavrelemployee://host?code=1']]);
});
