/*
 * Tests the month grid, the steps between months, the days that can be chosen, the attendance view
 * and the cutting of legend words. The clock stands at Wednesday, 12 March 2025, and the expected
 * dates follow from that. Days and arrows are found by their accessibility labels, so a change to
 * those labels breaks tests here.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { colors } from '@/ui/theme';
import { Calendar } from './Calendar';
import { calendar } from './grid';
import { shorten } from './StatusLegend';

// The store is shared by all the tests, and one of them sets `refreshLogs` in it, so each begins
// with a logout.
beforeEach(() => {
  // Noon in India is 06:30 UTC, so the day is 12 March in both zones.
  jest.useFakeTimers({ now: new Date('2025-03-12T12:00:00+05:30') });
  store.dispatch({ type: 'LOGOUT' });
});
afterEach(() => jest.useRealTimers());

const show = (props: ComponentProps<typeof Calendar>) =>
  render(<Calendar {...props} />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
const arrow = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(arrow(name));
const isOff = (name: string) => arrow(name).props.accessibilityState.disabled;

// Weeks run from Sunday to Saturday, filled up with neighbouring days. February 2026 starts on a
// Sunday and has 28 days, so 4 weeks fit exactly. March 2025 starts on a Saturday: 6 days before
// it and 31 of its own make 37, which takes 6 weeks.
it.each([
  [2, 2026, 4, '2026-02-01', '2026-02-28'],
  [1, 2025, 5, '2024-12-29', '2025-02-01'],
  [3, 2025, 6, '2025-02-23', '2025-04-05'],
  [2, 2000, 5, '2000-01-30', '2000-03-04'],
])('%i/%i takes %i whole weeks', (month, year, weeks, first, last) => {
  const days = calendar(month, year).map((day) => day.join('-'));
  expect([days.length / 7, days[0], days.at(-1)]).toEqual([weeks, first, last]);
});

it('steps through months and years up to today, and tells its owner', () => {
  const onChangeMonthYear = jest.fn();
  show({ onChangeMonthYear });
  expect([isOff('April 2025'), isOff('March 2026')]).toEqual([true, true]);
  press('March 2024');
  press('February 2024');
  press('January 2024');
  press('December 2023');
  // Five calls for four presses: the owner is told of March 2025 on the first render already.
  expect(onChangeMonthYear.mock.calls).toEqual([[3, 2025], [3, 2024], [2, 2024], [1, 2024], [12, 2023]]);
  press('December 2024');
  press('December 2025');
  expect([isOff('January 2026'), isOff('December 2026')]).toEqual([false, true]);
});

// Each row gives the props, the days that must react and those that must not. Today's week ends on
// Saturday the 15th, so the 16th is closed in the first row. A valid `disablePastDatesBefore`
// opens the future as well, which is why 31 March can be chosen in the second.
it.each<[string, ComponentProps<typeof Calendar>, string[], string[]]>([
  ['this week and before', { disableFutureWeek: true }, ['Saturday, 15 March 2025'], ['Sunday, 16 March 2025']],
  [
    'a first day on',
    { disableFutureWeek: true, disablePastDatesBefore: '2025-03-12' },
    ['Wednesday, 12 March 2025', 'Monday, 31 March 2025'],
    ['Tuesday, 11 March 2025'],
  ],
  ['no day, with a bound that is no date', { disablePastDatesBefore: 'soon' }, [], ['Monday, 31 March 2025']],
  ['no day, when told so', { isEnableSelect: false }, [], ['Monday, 3 March 2025']],
])('takes days from %s', (_, props, open, closed) => {
  const onSelect = jest.fn();
  show({ ...props, onSelect });
  // Closed days go first, while the mock must still be empty. The rows without open days then
  // expect no calls at all.
  closed.forEach(press);
  expect(onSelect).not.toHaveBeenCalled();
  open.forEach(press);
  expect(onSelect.mock.calls.map(([{ date }]) => date.format('dddd, D MMMM YYYY'))).toEqual(open);
});

/**
 * Finds the day cards by labels such as "Sunday, 30 March". A status follows as a third part after
 * another comma.
 */
const cards = () => screen.getAllByLabelText(/day, \d+ \w+/).map((card) => card.props.accessibilityLabel);

it('draws only the week of the range, over the turn of a month, but a whole month that it is not in', () => {
  show({ showNewUI: true, collapse: true, monthToShow: 3, yearToShow: 2025, selectedDateRange: ['2025-03-30', '2025-04-05'] });
  expect([cards().length, cards()[0], cards().at(-1)]).toEqual([7, 'Sunday, 30 March', 'Saturday, 5 April']);
  screen.unmount();
  // The grid of March 2025 starts on 23 February, so the week of 3 February is not in it and
  // nothing collapses. The pattern names March to leave out the neighbouring days that fill the
  // weeks: 31 remain.
  show({ collapse: true, selectedDateRange: ['2025-02-03', '2025-02-08'] });
  expect(screen.getAllByRole('button', { name: /day, \d+ March/ })).toHaveLength(31);
});

it('colours past days by their attendance, once it is loaded', () => {
  const status = (day: string, ...reported: ('PRESENT' | 'ABSENT')[]) => ({ day, status: reported });
  // The 10th has both statuses, and "Present" must win although it comes second. The 20th lies
  // after today and must stay without a status.
  const datesWithStatus = [status('2025-03-10', 'ABSENT', 'PRESENT'), status('2025-03-11', 'ABSENT'), status('2025-03-20', 'ABSENT')];
  // Keeps only cards with a status: "Monday, 10 March, Present" splits into three parts, a bare
  // day into two.
  const seen = () => cards().filter((label) => label.split(', ').length > 2);
  const view = show({ showNewUI: true, monthToShow: 3, yearToShow: 2025, datesWithStatus });
  expect(seen()).toEqual(['Monday, 10 March, Present', 'Tuesday, 11 March, Absent']);
  expect(screen.getByLabelText('Monday, 10 March, Present')).toHaveStyle({ backgroundColor: colors.greenTen });
  view.unmount();
  // Marks the logs as being loaded again, so the same data must now colour nothing.
  store.dispatch({ type: 'LOGS_LOAD', key: 'refreshLogs', payload: true });
  show({ showNewUI: true, monthToShow: 3, yearToShow: 2025, datesWithStatus });
  expect(seen()).toEqual([]);
});

// The Malay words have 13 characters and become 10 plus two dots, 12 in all. The Indonesian ones
// have exactly 12 and stay whole, as do the 13 in English. Tamil gets three dots.
it.each([
  ['ta_IN', 'வார', 'வார...'],
  ['id_ID', 'Setengah har', 'Setengah har'],
  ['ms_MY', 'Setengah hari', 'Setengah h..'],
  ['en_IN', 'Setengah hari', 'Setengah hari'],
])('cuts the words of the legend in %s', (language, label, shown) => expect(shorten(label, language)).toBe(shown));
