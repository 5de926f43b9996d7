/*
 * Checks what is recorded with an event, and how a browser is named from its text. The analytics
 * call and the device's name are replaced by spies, while the store is the real one. `createEvent`
 * gathers its attributes at once but records only after the name has come, so the tests call it,
 * wait with `settle`, and then look at the spy.
 */
import { analytics } from '@/platform/analytics';
import { device } from '@/platform/device';
import { session, type Identity } from '@/session';
import { store } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import { createEvent, returnAttributes, returnBrowserName } from '.';

const record = jest.spyOn(analytics, 'recordEvent').mockImplementation(() => undefined);
/**
 * In the order in which `returnAttributes` writes them; the last check on signing out compares the
 * keys as an ordered list.
 */
const deviceFacts = ['Timestamp', 'eventSource', 'BrowserName', 'DeviceMake', 'DeviceId'];
/**
 * `createEvent` returns no promise to wait for. `setImmediate` fires after the promise callbacks
 * already queued, so the mocked name has been handled by then.
 */
const settle = () => new Promise(setImmediate);

beforeEach(() => {
  store.dispatch({ type: 'LOGOUT' });
  record.mockClear();
  jest.spyOn(device, 'getDeviceName').mockResolvedValue("Asha's phone");
});

it('records an event before sign-in with the facts of the device, the caller’s own and the device’s name', async () => {
  // The caller's `Timestamp` wins over the gathered one, but `DeviceName` is spread last and can't
  // be overridden.
  createEvent('ZV_notifications', { Timestamp: 'mine', DeviceName: 'not mine', count: 2 });
  await settle();
  const [name, properties] = record.mock.calls[0];
  expect(name).toBe('ZV_notifications');
  expect(Object.keys(properties).sort()).toEqual([...deviceFacts, 'DeviceName', 'count'].sort());
  expect(properties).toMatchObject({ Timestamp: 'mine', DeviceName: "Asha's phone", count: 2 });
});

it('drops an event when the device has no name to tell', async () => {
  jest.spyOn(device, 'getDeviceName').mockRejectedValue(new Error('no name'));
  createEvent('ZV_notifications');
  await settle();
  expect(record).not.toHaveBeenCalled();
});

it('tells who is signed in as it was at the call, but not who has just left', async () => {
  const signedIn = { phase: 'signedIn', user: {} as Identity, policy: {} } as const;
  const state = jest.spyOn(session, 'get').mockReturnValue(signedIn);
  store.dispatch(personLoaded({ orgId: 'org-demo', tags: [], user: { empId: 'emp-asha' } }));
  createEvent('ZV_help_submit');
  // The phase changes before the name arrives. Attributes read only at that point would lack the
  // person.
  state.mockReturnValue({ phase: 'signedOut' });
  await settle();
  expect(record.mock.calls[0][1]).toMatchObject({
    UserZVKTID: 'emp-asha',
    OrganisationId: 'org-demo',
    OrganisationIndustry: '',
    Usercustomtag: '[]',
  });
  expect(Object.keys(returnAttributes())).toEqual(deviceFacts);
});

// The Edge/18 text matches `/Edge/`, `/Edg/` and `/Safari/` alike, so the first match in the list
// decides the name.
it.each([
  ['Mozilla/5.0 Chrome/120 Safari/537.36 Edge/18', 'Microsoft Edge (Legacy)'],
  ['Mozilla/5.0 Chrome/120 Safari/537.36 Edg/120', 'Microsoft Edge (Chromium)'],
  ['Mozilla/5.0 Chrome/120 Safari/537.36 OPR/106', 'Opera'],
  ['Mozilla/5.0 Chrome/120 Safari/537.36', 'Apple Safari'],
  ['', 'Google Chrome/Chromium'],
])('takes "%s" for %s', (userAgent, name) => expect(returnBrowserName(userAgent)).toBe(name));
