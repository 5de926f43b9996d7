/*
 * Keeps the page mounted while the fake clock passes from one financial year to the next, and
 * checks that heading and figures change together. The mocked service answers with a different
 * amount for each year, which tells whose figures are shown.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setBaseLanguage } from '@/languages';
import { store } from '@/store';
import { getITComputations } from '../service/computation';
import ITComputation from './ITComputation';

jest.mock('../service/computation', () => ({ getITComputations: jest.fn() }));

test('a page left open over 1 April names no new year above the figures of the old one', async () => {
  // Months count from 0, so this is 31 March, the last day of 2026-2027.
  jest.useFakeTimers({ now: new Date(2027, 2, 31) });
  const values: Record<string, number> = { '2026-2027': 180000, '2027-2028': 15000 };
  jest.mocked(getITComputations).mockImplementation(async (year) => ({
    earnings: { ytd: [{ displayName: 'Basic', value: values[year] }] },
  }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <ITComputation />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  expect(screen.getByText('Fiscal Year 2026-2027 IT computation')).toBeVisible();
  // Found more than once, as the only line makes up the total too.
  expect(screen.getAllByText('1,80,000')).not.toHaveLength(0);

  jest.setSystemTime(new Date(2027, 3, 1));
  await act(() => setBaseLanguage('hi_IN')); // draws the page again
  expect(screen.getByText('Fiscal Year 2027-2028 IT computation')).toBeVisible();
  expect(screen.getAllByText('15,000')).not.toHaveLength(0);
  jest.useRealTimers();
});
