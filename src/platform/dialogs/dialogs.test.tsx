/*
 * Follows three alerts through the queue and the rendered host. One ends by its button, one by the
 * function that `alert` gave back, and one by the default OK button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHost, dialogs } from '.';

/**
 * A card's title is its one header, so these are the titles now on the screen.
 */
const shown = () => screen.queryAllByRole('header').map(({ props }) => props.children);

test('alerts stand one after the other, until they are answered or taken away', () => {
  const onPress = jest.fn();
  render(<AlertHost />);
  let close = () => undefined as void;
  act(() => {
    dialogs.alert('Update', 'There is a new version', [{ text: 'Later', onPress }]);
    close = dialogs.alert('Asha Rao', 'The month is closed');
    dialogs.alert('Error');
  });
  expect(shown()).toEqual(['Update']);
  fireEvent.press(screen.getByRole('button', { name: 'Later' }));
  expect([onPress.mock.calls.length, shown()]).toEqual([1, ['Asha Rao']]);
  act(close);
  expect(shown()).toEqual(['Error']);
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(shown()).toEqual([]);
});
