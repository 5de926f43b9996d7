/*
 * Checks how `Button` treats presses when disabled and when loading.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

test('a disabled button ignores presses; a loading one says what it does and still takes them', () => {
  const onPress = jest.fn();
  render(<Button title="Save" disabled onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).not.toHaveBeenCalled();

  // The same mock is kept: it had no calls while disabled, so the single call below comes from the
  // loading button.
  screen.rerender(<Button title="Save" loading loadingMessage="Saving" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Saving', busy: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
