/*
 * Renders two items without contents and checks through their button roles and expanded states
 * that opening one shuts the other. Scrolling to the opened item isn't covered.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Accordion } from './Accordion';

test('at most one item is open, and a press on it shuts it', () => {
  render(
    <Accordion>
      <Accordion.Item title="Rent" />
      <Accordion.Item title="Savings" />
    </Accordion>,
  );
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  // `queryAllByRole` gives an empty list where `getAllByRole` would throw, which the checks for
  // zero need.
  const open = () => screen.queryAllByRole('button', { expanded: true });

  expect(open()).toHaveLength(0);
  press('Rent');
  press('Savings');
  expect(open()).toHaveLength(1);
  // Throws unless the open one is the item pressed last; the length alone wouldn't tell which it
  // is.
  screen.getByRole('button', { name: 'Savings', expanded: true });
  press('Savings');
  expect(open()).toHaveLength(0);
});
