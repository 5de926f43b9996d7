/*
 * Answers `fetch` with prepared responses to check which bodies `fetchNumber` reads as a number
 * and which make it reject.
 */
import { remoteConfig } from '.';

const answer = (status: number, body: string) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }));

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a number', '{"build": 3223072}', 3223072],
  ['a number as text, as such services keep them', '{"build": "3223072"}', 3223072],
])('gives %s', async (_name, body, value) => {
  answer(200, body);
  await expect(remoteConfig.fetchNumber('build')).resolves.toBe(value);
});

// Parsing as a float gives NaN for a missing key, null and an empty text alike, whereas `Number`
// would turn the last two into 0.
test.each([
  ['an error status', 503, '{"build": 1}'],
  ['a missing key', 200, '{}'],
  ['null', 200, '{"build": null}'],
  ['an empty text', 200, '{"build": ""}'],
  ['a page instead of JSON', 200, '<html>'],
])('refuses %s', async (_name, status, body) => {
  answer(status, body);
  await expect(remoteConfig.fetchNumber('build')).rejects.toThrow();
});
