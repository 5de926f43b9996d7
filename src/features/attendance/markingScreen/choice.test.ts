/*
 * Checks when the face may be verified, with the edges of the wait after a shift's end, and how an
 * address is written into a map link. Each row of the table changes one thing about a complete
 * choice.
 */
import type { OfferedShift } from '../marking/types';
import { readReadiness, type Choice } from './choice';
import { mapLink } from '../shared/openMap';

// Jest lifts these mocks above the imports, so the modules under test get the empty geofence and
// the fixed link from the start.
jest.mock('@/services/geofence', () => ({}));
jest.mock('@/platform/config', () => ({ config: { GOOGLE_MAPS_NAVIGATION_URL: 'https://maps.test/?daddr=' } }));

const site = { siteId: 'north' };
const shift: Partial<OfferedShift> = { _id: { $oid: 'day' } };
const ready: Choice = { site, shift };

// The countdown runs towards 119 s, not 120: at 30 s elapsed 119 000 - 30 000 leaves 89 000 ms,
// "01:29". From 119 s the button is ready while "00:00" still stands, and 119 005 shows that the
// remainder doesn't go below zero. At 120 s the text is gone.
test.each<[string, Choice, number | undefined, boolean, string?]>([
  ['everything is chosen', ready, undefined, true],
  ['the site is too far', { site: { ...site, errorMessage: 'fendra_app.login_status.different_location' }, shift }, undefined, false],
  ['the shift has ended', { site, shift: { ...shift, errorMessage: 'ended' } }, undefined, false],
  ['no site is chosen', { shift }, undefined, false],
  ['a shift ended just now', ready, 0, false, '01:59'],
  ['a shift ended 30 s ago', ready, 30_000, false, '01:29'],
  ['a shift ended 119 s ago', ready, 119_000, true, '00:00'],
  ['a shift ended a moment more ago', ready, 119_005, true, '00:00'],
  ['a shift ended 120 s ago', ready, 120_000, true],
])('when %s', (_, choice, elapsed, isReady, countdown = '') => {
  expect(readReadiness(choice, elapsed)).toEqual({ isReady, countdown, reason: '' });
});

// The choice itself is complete here, so the refusal alone has to bar it and give the reason.
test('nothing is ready while the location is refused', () => {
  expect(readReadiness(ready, undefined, 'denied')).toMatchObject({ isReady: false, reason: 'Location access is denied' });
});

test('an address keeps its signs on the way to the map', () => {
  // A space becomes "+", so a real plus has to be written "%2B", or "C++" would be read back as
  // "C" and two spaces.
  expect(mapLink('Gate #4 & 5, 50% C++')).toBe('https://maps.test/?daddr=Gate+%234+%26+5%2C+50%25+C%2B%2B');
  expect(mapLink()).toBe('https://maps.test/?daddr=');
});
