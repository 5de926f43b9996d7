/*
 * Follows two links through the real store, and checks the holder, the flag and the log together.
 */
import { store } from '@/store';
import { DeeplinkManager } from '.';

const isTriggered = () => store.getState().user.isDeeplinkTriggered;

it('holds the last link until it is taken, tells of each, and writes none of their values to the log', () => {
  jest.useFakeTimers();
  const log = jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const manager = DeeplinkManager.getInstance();
  expect(manager.getDeeplinkData()).toBeNull();

  const link = (page: string) => ({ params: { '+clicked_branch_link': true, page } });
  const seen: unknown[] = [];
  // Notes at each store change what a screen would find: the link if the flag is set, else false.
  const stop = store.subscribe(() => seen.push(isTriggered() && manager.getDeeplinkData()));
  manager.loadDeeplinkData(link('first'), store.dispatch);
  manager.loadDeeplinkData(link('second'), store.dispatch);
  jest.runAllTimers();
  stop();
  // The second link first clears the flag, hence the false, and raises it again from a timer.
  // Without that step the flag would stay true and screens would notice nothing.
  expect(seen).toEqual([link('first'), false, link('second')]);

  DeeplinkManager.getInstance().resetData(store.dispatch);
  expect([manager.getDeeplinkData(), isTriggered()]).toEqual([null, false]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('second');
});
