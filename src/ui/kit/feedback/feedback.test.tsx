/*
 * Checks which texts a failure leads to on the whole-screen ErrorHandler, and when the kit's Error
 * offers another try. The expected texts are the English ones, so a changed translation breaks
 * these tests too.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Error } from './Error';
import { ErrorHandler } from './ErrorHandler';

// The last two rows fix the precedence: a known cause beats `message`, and `getError` beats
// `error`.
test.each([
  [{}, ['Our server is feeling a little down.', 'Please Try again in a few moments.']],
  [{ message: 'No payslip yet' }, ['No payslip yet']],
  [{ message: 'No payslip yet', error: 'Network Error' }, ['No internet connection', 'Please check your connection']],
  [{ error: 'Internal', getError: () => 'Network Error' }, ['No internet connection', 'Please check your connection']],
])('%j tells the cause and offers to try again', (failure, texts) => {
  const onRefresh = jest.fn();
  render(<ErrorHandler {...failure} onRefresh={onRefresh} />);
  for (const text of texts) screen.getByText(text);
  // The pattern matches every text that isn't empty; the one extra is the retry text, so no
  // further advice can slip in.
  expect(screen.getAllByText(/./)).toHaveLength(texts.length + 1);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('without data only a missing connection can be tried again', () => {
  render(<Error error="Internal" onRefresh={jest.fn()} />);
  screen.getByText('No data available');
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<Error error="Network Error" onRefresh={jest.fn()} />);
  screen.getByRole('button', { name: 'Try again' });
});
