/*
 * Checks the distance formula, the test for being inside a site, and the stored answer on whether
 * help is offered. `standAt` replaces the phone's position, so each case first places the phone
 * and then asks.
 */
import { location, LocationError } from '@/platform/location';
import { checkIfHelpAndSupportEnabled, getDistanceFromLatLonInM, isHelpAndSupportEnabled, verifyLocation } from '.';

const standAt = (latitude: number | null, longitude: number | null) =>
  jest.spyOn(location, 'getCurrentPosition').mockResolvedValue({ latitude, longitude, isLocationMocked: false });

it('measures a degree of latitude', () => {
  // One degree is π/180 of the radius: 6,371,000 × 0.0174533 ≈ 111,194.9 metres.
  expect(getDistanceFromLatLonInM(12, 77, 13, 77)).toBeCloseTo(111_194.9, 1);
  expect(getDistanceFromLatLonInM(12, 77, 12, 77)).toBe(0);
});

describe('a site', () => {
  const site = { lat: 12.97, long: 77.59 };
  // About 111 metres, computed with the same function that `verifyLocation` uses, so the edge case
  // compares two equal numbers and the strict `<` refuses it.
  const away = getDistanceFromLatLonInM(12.971, 77.59, site.lat, site.long);

  it.each([
    ['one metre inside', { ...site, radius: away + 1 }, true],
    ['on the edge', { ...site, radius: away }, false],
    ['without a radius', site, false],
    ['without a place', { radius: 1e9 }, false],
  ])('%s', async (_, place, isAllowed) => {
    standAt(12.971, 77.59);
    expect((await verifyLocation(place)).isAllowed).toBe(isAllowed);
  });

  it('is not reached from nowhere', async () => {
    standAt(null, null);
    // Were a null position read as 0, the phone would stand exactly on this site and be let in.
    expect((await verifyLocation({ lat: 0, long: 0, radius: 100 })).isAllowed).toBe(false);
  });
});

it('offers help within the area, and keeps the last answer when there is no position', async () => {
  const answers = [];
  for (const [latitude, longitude] of [[37.6, 97.25], [37.61, 97.25], [null, 77], [8.4, 68.7]] as const) {
    standAt(latitude, longitude);
    await checkIfHelpAndSupportEnabled();
    answers.push(await isHelpAndSupportEnabled());
  }
  expect(answers).toEqual([true, false, false, true]);

  // A failed reading returns before anything is stored, so the `true` from the last corner stays.
  jest.spyOn(location, 'getCurrentPosition').mockRejectedValue(new LocationError('denied'));
  await checkIfHelpAndSupportEnabled();
  expect(await isHelpAndSupportEnabled()).toBe(true);
});
