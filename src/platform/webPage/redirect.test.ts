/*
 * Checks that redirectIn returns a link only from a well-formed redirect message with the app's
 * scheme.
 */
import { redirectIn } from './redirect';

const link = 'oauth2tavrelemployee://sandbox.invalid?code=1&state=2';

// The plain text fails to parse, while "null" parses but has no type or url.
test.each([
  ['the app\'s own link', JSON.stringify({ type: 'redirect', url: link }), link],
  ['a link of another scheme', JSON.stringify({ type: 'redirect', url: 'javascript:alert(1)' }), null],
  ['another kind of message', JSON.stringify({ action: 'SHARE_FILE', url: link }), null],
  ['a plain text', 'leaves', null],
  ['null', 'null', null],
])('a redirect is taken from a message only for the app: %s', (_name, message, found) => {
  expect(redirectIn(message)).toBe(found);
});
