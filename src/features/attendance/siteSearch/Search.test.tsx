/*
 * Checks the site search from the outside: text goes into the rendered field, fake timers let the
 * typing pause pass, and the callback shows what was found.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { Search } from './Search';

// Only a search on the server needs these actions, and this test searches the given list.
jest.mock('../dashboardActions', () => ({}));

test('searches the list once typing pauses, without blanks, letter cases and groups', () => {
  jest.useFakeTimers();
  const searchedData = jest.fn();
  const sites = [{ siteName: 'North Gate' }, { siteName: 'South Depot' }];
  const box = (isSelf: boolean) => (
    <Provider store={store}>
      <Search list={[...sites, ['WEEKLY_OFF']]} searchedData={searchedData} isSelf={isSelf} />
    </Provider>
  );
  render(box(true));
  const field = screen.getByLabelText('Search site');
  fireEvent.changeText(field, 'north');
  fireEvent.changeText(field, ' SOUTH ');
  act(() => jest.advanceTimersByTime(500));
  expect(searchedData.mock.calls).toEqual([[{ filteredData: [sites[1]], isSelectSite: true }]]);

  // A switch to another person before the pause ends empties the field and drops the waiting
  // search, so the count of calls stays at one.
  fireEvent.changeText(field, 'north');
  screen.rerender(box(false));
  act(() => jest.advanceTimersByTime(500));
  expect(field.props.value).toBe('');
  expect(searchedData).toHaveBeenCalledTimes(1);
});
