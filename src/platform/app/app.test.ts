/*
 * Checks that `exit` asks the system to close the app at each call, but that the app loads anew
 * only on a return after the settling time. The listeners caught by the spy are called by hand, as
 * the system would do.
 */
import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';
import { appControl } from '.';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));
jest.mock('expo-splash-screen', () => ({}));

test('whoever comes back after the end of the app starts anew', () => {
  jest.useFakeTimers();
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => undefined });
  const comeToFront = () => listen.mock.calls.forEach(([, listener]) => listener('active'));

  appControl.exit();
  appControl.exit();
  comeToFront(); // the dialog that was refused has closed
  expect(exitApp).toHaveBeenCalledTimes(2);
  expect(reloadAppAsync).not.toHaveBeenCalled();

  // The fake clock moves `performance.now` too: 5000 ms is past the settling time of 1000 ms.
  jest.advanceTimersByTime(5000);
  comeToFront();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
