/*
 * Presses the button against a failing fetch and checks that the card tells of it and can still be
 * used.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import { CallBackCTA } from './CallBackCTA';

test('without a network the person is told that no call was asked for', async () => {
  globalThis.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'));
  jest.spyOn(console, 'warn').mockImplementation();
  // The number has to be in the store first, else the press would open the missing number dialog
  // and send nothing.
  store.dispatch(personLoaded({ user: { mobileNumber: '9000000001' } }));
  render(
    <Provider store={store}>
      <CallBackCTA moduleName="Login" category="Login failure" />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Request'));
  expect(await screen.findByRole('alert')).toHaveTextContent(/Not able to proceed your request/);
  // getByText throws when nothing matches, so this line asserts that the button is still there.
  screen.getByText('Request');
});
