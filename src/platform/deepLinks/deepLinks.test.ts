/*
 * Checks which addresses count as deep links, and that a starting link is heard once. The table
 * gives `linkEvent` two fixed hosts; the last test drives `deepLinks` itself, whose memory of the
 * last start link outlives each subscription.
 */
import { config } from '../config';
import { links } from '../links';
import { deepLinks } from './deepLinks';
import { linkEvent } from './linkEvent';

const hosts = ['links.demo.invalid', 'test-links.demo.invalid'];
/**
 * `%26` is an encoded ampersand: it belongs to the value of `name` and must not begin another
 * parameter.
 */
const link = 'https://test-links.demo.invalid/offer?course=42&name=A%26B';
const params = { course: '42', name: 'A&B', '+clicked_branch_link': true };

test.each([
  ['a tapped link', link, { uri: link, error: null, params }],
  ['a link in the browser version\'s address', `https://app.invalid/?link=${encodeURIComponent(link)}`, { uri: link, error: null, params }],
  ['a sign-in redirect', 'oauth2tavrelemployee://links?code=1', null],
  ['another host that names ours', 'https://other.invalid/links.demo.invalid?course=42', null],
  ['a longer host', 'https://links.demo.invalid.other.invalid/?course=42', null],
  ['no address', 'links.demo.invalid', null],
])('%s', (_name, address, event) => {
  expect(linkEvent(address, hosts)).toEqual(event);
});

test('a link that draws the app anew is opened, and none of them twice', async () => {
  const [first, second] = ['1', '2'].map((course) => `https://${config.DEEP_LINK_HOSTS.split(',')[0]}/?course=${course}`);
  const opened: string[] = [];
  // Each round leaves no listener behind, so the next `subscribe` reads the initial address again.
  // The repeated first link is skipped, and null opens nothing.
  for (const link of [first, first, second, null]) {
    jest.spyOn(links, 'initial').mockResolvedValue(link ?? null);
    const leave = deepLinks.subscribe(({ uri = '' }) => opened.push(uri));
    // The initial address arrives by a promise, so the listener hears of it only after this pause.
    await new Promise(setImmediate);
    leave();
  }
  expect(opened).toEqual([first, second]);
});
