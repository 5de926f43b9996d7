/*
 * Plays the app's changes of state by hand, calling the listener that `inFront` registers.
 */
import { AppState } from 'react-native';
import { inFront } from './inFront';

test('a passing message waits until the app is in front, and shows once', () => {
  const show = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'background';
  inFront(show)('Please try again');
  const tell = listen.mock.calls[0]![1];
  // `inactive` isn't in front yet, so the message must go on waiting.
  tell('inactive');
  expect(show).not.toHaveBeenCalled();
  AppState.currentState = 'active';
  tell('active');
  expect(show.mock.calls).toEqual([['Please try again']]);
});
