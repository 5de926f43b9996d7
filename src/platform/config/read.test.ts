/*
 * Checks both kinds of build: a real one fails on a missing key, while a sandbox one falls back on
 * the defaults.
 */
import { sandboxValues } from './keys';
import { readConfig } from './read';

/**
 * Each address is made from its key, so a value that landed under another key would show.
 */
const real = Object.fromEntries(
  Object.keys(sandboxValues).map((key) => [key, key === 'ENV' ? 'PROD' : `https://${key.toLowerCase()}.test`]),
);

test('a build for real services needs every setting, and talks to no sandbox', () => {
  const settings = readConfig(real);
  expect(settings).toMatchObject(real);
  expect(JSON.stringify(settings)).not.toMatch(/\{host\}|sandbox/);
  for (const value of [undefined, '']) {
    expect(() => readConfig({ ...real, BASE_TAVREL_URL: value })).toThrow('Setting BASE_TAVREL_URL is missing');
  }
  // An empty string is an answer for this key; only undefined counts as missing.
  expect(readConfig({ ...real, ZENDESK_KEY: '' }).ZENDESK_KEY).toBe('');
  expect(() => readConfig({ ...real, ZENDESK_KEY: undefined })).toThrow('Setting ZENDESK_KEY is missing');
});

test('a sandbox build takes single settings from the environment', () => {
  const settings = readConfig({ PHONE_NUMBER_CODE: '+62' });
  expect(settings).toMatchObject({ PHONE_NUMBER_CODE: '+62', BASE_TAVREL_URL: '{host}/tavrel', ANALYTICS_URL: '{host}/analytics' });
});
