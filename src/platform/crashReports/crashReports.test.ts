/*
 * Checks three helpers of crash reporting: which events count as something thrown that is no
 * error, what is stripped from a report, and which addresses may receive trace headers.
 */
import { clean } from './clean';
import { asNonError, nonErrorText } from './nonError';
import { traceTargets } from './settings';

/**
 * The match is on the beginning of the text, so the same words after "Late" belong to an ordinary
 * error.
 */
const thrown = 'Non-Error exception captured with keys: code';

test.each([
  ['its first exception', { exception: { values: [{ value: thrown }, { value: 'other' }] } }, {}, thrown],
  ['its message', { message: thrown }, {}, thrown],
  ['the error it belongs to', {}, { originalException: new Error(thrown) }, thrown],
  ['the thrown text itself', {}, { originalException: thrown }, thrown],
  ['nothing: the first exception counts, not the message', { exception: { values: [{ value: 'x' }] }, message: thrown }, {}, null],
  ['nothing: an ordinary error', { message: `Late ${thrown}` }, {}, null],
  ['nothing: its second report', { message: thrown, ...asNonError }, {}, null],
])('an event is told to hold no error by %s', (_name, event, hint, expected) => {
  expect(nonErrorText(event, hint)).toBe(expected);
});

test('reports carry no queries, tokens or cookies', () => {
  // A query ends at the next blank, so the words after "clientId=501" survive. Keys are matched by
  // part of their name: "http.query" and "query_string" both go because of "query".
  const report = {
    message: 'GET https://api.demo.invalid/emp/info?clientId=501 failed; back at oauth2tavrelemployee://host?code=abc#top',
    request: { url: '/home?code=abc', headers: { Authorization: 'Bearer abc', Accept: 'json' }, query_string: 'code=abc' },
    breadcrumbs: [{ data: { 'http.query': '?code=abc', status: 401, access_token: 'abc' } }],
  };
  expect(clean(report)).toEqual({
    message: 'GET https://api.demo.invalid/emp/info failed; back at oauth2tavrelemployee://host',
    request: { url: '/home', headers: { Accept: 'json' } },
    breadcrumbs: [{ data: { status: 401 } }],
  });
});

test('trace headers go to the named hosts only', () => {
  const reaches = (url: string) => traceTargets('api.demo.invalid, accounts.demo.invalid').some((target) => target.test(url));
  expect(reaches('https://api.demo.invalid/tavrel/x')).toBe(true);
  expect(reaches('https://accounts.demo.invalid:8443/token')).toBe(true);
  expect(reaches('https://other.invalid/?to=api.demo.invalid')).toBe(false);
  // The host has to match as a whole; a longer name that merely begins with it gets no headers.
  expect(reaches('https://api.demo.invalid.other.invalid/')).toBe(false);
  expect(traceTargets('')).toEqual([]);
});
