/*
 * Checks the configuration, language, clock and push token calls through the real store, with
 * `http.request` replaced by a mock. A test queues its answers in the order of the calls,
 * dispatches, and reads the user slice or the request that was sent.
 */
import { AxiosError } from 'axios';
import { keyValueStore } from '@/platform/storage';
import { http } from '@/session';
import { store } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import { getOrgConfig, getPreferredLanguage, getProductConfig, getTimeStamp, setFcmTokenToFirebase, setPreferredLanguage } from '.';

// A plain action stands in for the reload. It marks the refresh as loading and sends nothing, so
// it can't use up a queued answer, and the refresh stays loading for the test to see.
jest.mock('./getUserData', () => ({ getUserData: ({ key }: { key: string }) => ({ type: 'USER_LOAD', key }) }));

const send = jest.spyOn(http, 'request');
const user = () => store.getState().user;
const refusal = (status: number) =>
  new AxiosError('Refused', 'ERR', undefined, null, { status, data: {} } as AxiosError['response']);

// The logout clears the slice before the person is put in, as the store is shared by the tests.
// The mock's reset also drops answers left in its queue.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
  store.dispatch(personLoaded({ orgId: 'org-demo', user: { userId: 'user-asha', orgId: 'org-demo' } }));
  send.mockReset();
});

test('a configuration that is switched off says so, and the last one stays', async () => {
  send.mockResolvedValueOnce({ data: { isRoleUpdateEnabled: true } });
  await store.dispatch(getOrgConfig());
  // A refusal with a status is kept as an object that holds it, here 426. A network error has no
  // response, so its message is kept.
  for (const [failure, error] of [[refusal(426), { status: 426 }], [new AxiosError('Network Error'), 'Network Error']] as const) {
    send.mockRejectedValueOnce(failure);
    await store.dispatch(getOrgConfig());
    expect(user().orgConfigData).toEqual({ isRoleUpdateEnabled: true });
    expect(user().error.orgConfig).toEqual(typeof error === 'string' ? error : expect.objectContaining(error));
  }
});

test('answers without the wanted entry leave empty lists', async () => {
  send.mockResolvedValueOnce({ data: [{ name: 'OTHER', value: 1 }] });
  await store.dispatch(getProductConfig());
  // This entry has a value but no options, which reads as an empty list. The product list above
  // stays undefined, as no entry has the wanted name.
  send.mockResolvedValueOnce({ data: [{ value: {} }] });
  await store.dispatch(getPreferredLanguage());
  expect([user().productList, user().preferedLanguageList]).toEqual([undefined, []]);
});

test('a changed language counts as changed once the record is being loaded anew', async () => {
  send.mockResolvedValueOnce({ data: {} });
  const seen: string[] = [];
  const stop = store.subscribe(() => seen.push(user().statusChangePreferedLanguage));
  await store.dispatch(setPreferredLanguage({ value: 'hi_IN', label: 'Hindi' }));
  stop();
  // The three notifications are the start of the change, the start of the reload, and the success.
  // Reporting success before the reload would change this order.
  expect(seen).toEqual(['DEFAULT', 'DEFAULT', 'SUCCESS']);
  expect(user().loading).toMatchObject({ refresh: true, changePreferredLanguage: false });
  expect(send).toHaveBeenCalledWith(
    expect.objectContaining({
      method: 'PUT',
      url: expect.stringMatching(/\/auth\/user\/user-asha\/preferred-language$/),
      data: { code: 'hi_IN', name: 'Hindi' },
    }),
  );
});

test('the clock is told in whole seconds', async () => {
  // 999 ms past the second: cutting gives 1700000000, while rounding would give 1700000001.
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_999);
  send.mockResolvedValueOnce({ data: {} });
  await store.dispatch(getTimeStamp());
  jest.mocked(Date.now).mockRestore();
  expect(send.mock.calls[0][0].url).toMatch(/\/validate-time\/1700000000$/);
  expect(user().validTimeData).toEqual({ isValid: true, message: '' });
});

test('a push token is kept only once the service has it', async () => {
  send.mockRejectedValueOnce(refusal(500));
  await setFcmTokenToFirebase('push');
  // The refused request throws before the token is written, so nothing is stored until the second
  // call succeeds.
  expect(await keyValueStore.getItem('fcmToken')).toBeNull();
  send.mockResolvedValueOnce({ data: {} });
  await setFcmTokenToFirebase('push');
  expect(await keyValueStore.getItem('fcmToken')).toBe('push');
  expect(send.mock.lastCall?.[0].data).toEqual({
    token: 'push',
    platform: 'ANDROID',
    medadata: { deviceId: expect.any(String), appVersion: '3.4.2', osVersion: expect.any(String) },
  });
});
