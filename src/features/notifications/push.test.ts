/*
 * Checks when requestUserPermission registers a push token and that notificationListener sets its
 * handlers once. The platform's push and storage calls are spied on, and the registering service
 * is replaced, so a test only has to look at what reached it.
 */
import { push } from '@/platform/push';
import { keyValueStore } from '@/platform/storage';
import { setFcmTokenToFirebase } from '@/services/user';
import { session } from '@/session';
import { notificationListener, requestUserPermission } from './push';

jest.mock('@/services/user', () => ({ setFcmTokenToFirebase: jest.fn() }));

const register = jest.mocked(setFcmTokenToFirebase);

beforeEach(() => {
  register.mockClear();
  // Without a signed-in session registerToken returns early, and no case would register anything.
  jest.spyOn(session, 'get').mockReturnValue({ phase: 'signedIn' } as ReturnType<typeof session.get>);
  jest.spyOn(push, 'getToken').mockResolvedValue('new');
});

test.each([
  ['no token', null, true, ['new']],
  ['the same token', 'new', true, []],
  ['an older token', 'old', true, ['new']],
  ['no permission', null, false, []],
])('with %s registered before, what is registered is right', async (_, registered, isAllowed, expected) => {
  jest.spyOn(keyValueStore, 'getItem').mockResolvedValue(registered);
  jest.spyOn(push, 'requestPermission').mockResolvedValue(isAllowed);
  await requestUserPermission();
  // Flattening turns the calls [['new']] into ['new'] and no calls into [], so one comparison
  // covers both the token and how often it was sent.
  expect(register.mock.calls.flat()).toEqual(expected);
});

// The listening flag lives in the module and isn't reset, so an earlier call in this file would
// leave the spy with no calls.
test('an app that is drawn anew hears each message once', () => {
  const listen = jest.spyOn(push, 'onForegroundMessage');
  notificationListener();
  notificationListener();
  expect(listen).toHaveBeenCalledTimes(1);
});
