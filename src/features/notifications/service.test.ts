/*
 * Runs the notification service against the real store with only the HTTP answers replaced, and
 * follows the badge count through loading and marking as seen.
 */
import { http } from '@/session';
import { store } from '@/store';
import { callNotificationCount, loadNotifications } from './service';

jest.mock('@/platform/files', () => ({ files: {} }));

const count = () => store.getState().user.notificationCount;

test('a page without counts still shows its notifications', async () => {
  jest.spyOn(http, 'request').mockResolvedValue({ data: { docs: [{ _id: 'a' }], totalCount: null } });
  expect((await loadNotifications(1)).rows).toHaveLength(1);
  // loadNotifications doesn't wait for the marking as seen, so this lets it finish within the
  // test.
  await new Promise(process.nextTick);
});

test('a count asked for before all were seen brings no badge back, a later one does', async () => {
  const page = { docs: [{ _id: 'a' }], totalCount: { NEW: 2 }, page: 1, hasNextPage: false };
  let answerCount = (_: unknown) => undefined as void;
  const late = new Promise((resolve) => (answerCount = resolve));
  const call = jest.spyOn(http, 'request').mockResolvedValue({ data: page });

  await callNotificationCount('org', 'emp', store.dispatch);
  expect(count()).toBe(2);

  // The late answer serves a single request, so the count has to be asked for before the page is
  // loaded.
  call.mockReturnValueOnce(late);
  const counting = callNotificationCount('org', 'emp', store.dispatch);
  await loadNotifications(1);
  await new Promise(process.nextTick);
  expect(count()).toBe(0);
  // The 2 arrives now, but the marking has raised timesSeen since it was asked for, so it is
  // dropped.
  answerCount({ data: page });
  await counting;
  expect(count()).toBe(0);

  await callNotificationCount('org', 'emp', store.dispatch);
  expect(count()).toBe(2);
});
