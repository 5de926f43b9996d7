/*
 * Renders the table from doubled and missing lines and compares all its texts in order.
 */
import { render, screen } from '@testing-library/react-native';
import { Computation } from './Computation';

test('each line finds what is projected for it by name, and the totals count all lines', () => {
  // HRA has no value, so its row of two zeros is dropped; Bonus has no row but counts in the
  // total, 150000 + 500 = 150500.
  const earnings = {
    ytd: [{ displayName: 'Basic', value: 100000 }, { displayName: 'HRA' }, { displayName: 'Basic', value: 1 }],
    projected: [{ displayName: 'Basic', value: 150000 }, { displayName: 'Bonus', value: 500 }],
  };
  render(<Computation earnings={earnings} deductions={{}} />);
  const shown = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(shown).toEqual([
    ...['Components', 'YTD (₹)', 'Projected (₹)'],
    'Earnings',
    ...['Basic', '1,00,000', '1,50,000'],
    ...['Basic', '1', '1,50,000'],
    ...['Total', '1,00,001', '1,50,500'],
    'Deductions (-)',
  ]);
});
