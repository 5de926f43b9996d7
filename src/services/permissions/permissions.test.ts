/*
 * Checks the permission helpers against stubbed platform calls: when the app closes, when a
 * request is skipped, and what a rejected call turns into.
 */
import { appControl } from '@/platform/app';
import { location } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import { requestGps, requestNotificationPermission, requestReadWrite, triggerGPS } from '.';

jest.mock('@/platform/app', () => ({ appControl: { exit: jest.fn() } }));

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  // The mocked `exit` is shared by all rows of the table, so its calls are cleared before each
  // count.
  jest.mocked(appControl.exit).mockReset();
});

it.each([
  ['is on', async () => true, 0],
  ['is refused', async () => false, 1],
  ['cannot be asked for', async () => Promise.reject(new Error('no dialog')), 1],
])('closes the app only without the location service: it %s', async (_, answer, exits) => {
  jest.spyOn(location, 'promptForService').mockImplementation(answer);
  await triggerGPS();
  expect(appControl.exit).toHaveBeenCalledTimes(exits);
});

it('asks for nothing that is granted already', async () => {
  // The request would answer false, so the true below can only come from the check.
  const check = jest.spyOn(permissions, 'check').mockResolvedValue(true);
  const request = jest.spyOn(permissions, 'request').mockResolvedValue(false);
  expect(await requestReadWrite()).toBe(true);
  await requestNotificationPermission();
  expect(request).not.toHaveBeenCalled();
  check.mockResolvedValue(false);
  expect(await requestReadWrite()).toBe(false);
  expect(request).toHaveBeenCalledWith('storage');
});

it('goes on when the system fails to ask', async () => {
  // Both calls reject: the failed check leads to the request, and its failure becomes the final
  // false.
  jest.spyOn(permissions, 'check').mockRejectedValue(new Error('busy'));
  jest.spyOn(permissions, 'request').mockRejectedValue(new Error('busy'));
  await requestGps();
  expect(await requestReadWrite()).toBe(false);
});
