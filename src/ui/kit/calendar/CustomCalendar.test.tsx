/*
 * Tests `CustomCalendar` with the clock at Friday, 15 January 2027: moving between months, the
 * limit on future days, and another language.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { resetLanguage, setBaseLanguage, setBaseLocale } from '@/languages';
import { toDay } from '@/services/dates';
import { CustomCalendar } from './CustomCalendar';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-15T12:00:00+05:30') }));
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('steps over the turn of the year and stays there until another day is selected', () => {
  const calendar = (selected: string) => (
    <CustomCalendar selectedDateValue={selected} monthToShow={1} yearToShow={2027} />
  );
  render(calendar('2027-01-04'));
  press('December 2026');
  // The same selected day and the same month props come in again, and the month reached by the
  // arrow must survive that. Only the new day below brings January back.
  screen.rerender(calendar('2027-01-04'));
  screen.getByText('DEC 2026');
  screen.rerender(calendar('2027-01-05'));
  screen.getByText('JAN 2027');
});

test('hands over a day within the limits only', () => {
  const onSelect = jest.fn();
  // The limit is noon today, yet today itself must stay open: limits count by day, not by hour.
  render(<CustomCalendar onSelect={onSelect} disableFutureDateFrom={new Date()} />);
  press('Saturday, 16 January 2027');
  expect(onSelect).not.toHaveBeenCalled();
  press('Friday, 15 January 2027');
  expect(onSelect).toHaveBeenCalledTimes(1);
  expect(onSelect.mock.calls[0][0].date.toDate()).toEqual(new Date('2027-01-15T00:00:00+05:30'));
});

test('speaks the language, with weeks from Sunday and what it hands over unchanged', async () => {
  const onSelect = jest.fn();
  render(<CustomCalendar onSelect={onSelect} />);
  await act(async () => {
    await setBaseLanguage('hi_IN');
    await setBaseLocale('hi_IN');
  });
  // Three or four characters without a digit match the weekday heads, but neither the day numbers
  // nor the title with its year.
  expect(screen.getAllByText(/^\D{3,4}$/).map((head) => head.props.children)).toEqual([
    'रवि',
    'सोम',
    'मंग',
    'बुध',
    'गुर',
    'शुक',
    'शनि',
  ]);
  screen.getByText('जन. 2027');
  fireEvent.press(screen.getByText('05'));
  expect(toDay(onSelect.mock.calls[0][0].date)).toBe('2027-01-05');
  // The language is shared by the whole module, so it is put back for whatever test comes next.
  await act(async () => resetLanguage());
});
