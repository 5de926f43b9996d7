import { notePlace, recentPlace } from './place';

jest.mock('@/services/geofence', () => ({}));

const gate = { latitude: 12.97, longitude: 77.59 };
const minute = 60_000;

test.each([
  ['just now', 0, gate],
  ['two minutes ago', 2 * minute, gate],
  ['longer ago', 2 * minute + 1, undefined],
  ['by a clock that was set back since', -1, undefined],
])('a place that was checked %s', (_, age, expected) => {
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  notePlace('gate', gate, Date.now() - age);
  notePlace('gate', { latitude: null, longitude: null });
  expect([recentPlace('gate'), recentPlace('annexe')]).toEqual([expected, undefined]);
  jest.useRealTimers();
});
