/*
 * Checks which addresses load inside the page, open elsewhere or go nowhere, and which messages
 * from a page are heard and how they are read. The addresses are built from the configuration, so
 * the cases follow its hosts and paths. `links.open` is replaced, so that a test can see what
 * would have been opened.
 */
import { config } from '@/platform/config';
import { links } from '@/platform/links';
import { addParameter, isStartPage, isWebAppAddress, loadsInside } from './addresses';
import { asFileAction, isFromWebApp, placeIn, readMessage } from './bridge/message';

/**
 * The cases need this address to end in a slash and to contain `/home/`. Without the slash,
 * `course/42` would not lie below it.
 */
const home = config.HOMEPAGE_PWA_ENDPOINT;
const { origin } = new URL(home);
const [deepLinkHost] = config.DEEP_LINK_HOSTS.split(',');
/**
 * It has to return a promise, since `loadsInside` calls `catch` on the result.
 */
const open = jest.spyOn(links, 'open').mockResolvedValue();

test.each([
  [home, 'inside'],
  [`${home}course/42?page=1#top`, 'inside'],
  [config.HOMEPAGE_PWA_FEEDS_ENDPOINT.replace(/\/$/, ''), 'inside'],
  [`https://${deepLinkHost}/offer?course=42`, 'inside'],
  [`${home}../../web/offers`, 'outside'],
  [home.replace('/home/', '/homes/'), 'outside'],
  [`https://other.invalid/?next=${home}`, 'outside'],
  [`https://${deepLinkHost}.other.invalid/`, 'outside'],
  [home.replace('://', '://user@other.invalid/'), 'outside'],
  ['tel:+910000000000', 'outside'],
  ['mailto:help@demo.invalid', 'outside'],
  ['intent://pay#Intent;scheme=upi;end', 'nowhere'],
  ['javascript:alert(1)', 'nowhere'],
  ['file:///data/secrets', 'nowhere'],
  ['data:text/html,x', 'nowhere'],
  ['', 'nowhere'],
])('%s opens %s', (address, place) => {
  open.mockClear();
  expect(loadsInside(address)).toBe(place === 'inside');
  // `loadsInside` returns false for both "outside" and "nowhere"; only the calls tell them apart.
  expect(open.mock.calls).toEqual(place === 'outside' ? [[address]] : []);
});

test('a start page has no query, and each load has an address of its own', () => {
  expect([home, `${home}?var=0.5`, undefined].map(isStartPage)).toEqual([true, false, false]);
  expect([home, `${home}?a=b`].map((address) => addParameter(address, 'var=0.5'))).toEqual([`${home}?var=0.5`, `${home}?a=b&var=0.5`]);
  expect(isWebAppAddress(addParameter(home, 'var=0.5'))).toBe(true);
});

/**
 * This message is heard as it stands, and each row lays its own fields over it.
 */
const message = { data: 'logout', origin, url: `${home}?var=0.5`, canGoBack: false };

test.each([
  ["the firm's own page", {}, true],
  ['a frame of another host inside it', { origin: 'https://other.invalid' }, false],
  ['another page of the same host', { url: `${origin}/x?${home}` }, false],
  ['a text without an address', { origin: 'null' }, false],
])('whether %s is listened to', (_, sender, isHeard) => expect(isFromWebApp({ ...message, ...sender })).toBe(isHeard));

// Only text that isn't JSON loses its capitals; a quoted text is JSON and keeps them.
test.each([
  ['Leaves', 'leaves'],
  ['"Leaves"', 'Leaves'],
  ['null', null],
  ['{"url":', '{"url":'],
])('the message %s is read as %j', (text, read) => expect(readMessage(text)).toEqual(read));

test('a file needs an address, and its type may be anything', () => {
  const file = { action: 'SHARE_FILE', fileUrl: 'https://files.invalid/a.pdf' };
  expect(asFileAction({ ...file, fileType: 'pdf' })).toEqual({ ...file, fileType: 'pdf' });
  // `toEqual` ignores fields that are undefined, so a dropped type equals a file without one.
  for (const fileType of [null, 5, undefined]) expect(asFileAction({ ...file, fileType })).toEqual(file);
  for (const other of [null, 'leaves', { ...file, fileUrl: null }, { ...file, action: 'OPEN' }]) expect(asFileAction(other)).toBeUndefined();
});

test('a page tells where it is only within its own host', () => {
  const place = (url: unknown) => placeIn({ url }, message);
  expect(place(`${home}course`)).toBe(`${home}course`);
  // `course` alone can't be parsed without a base address, so the message's own address is used.
  for (const other of ['https://other.invalid/', 'course', 5, undefined]) expect(place(other)).toBe(message.url);
  expect(placeIn(null, message)).toBe(message.url);
});
