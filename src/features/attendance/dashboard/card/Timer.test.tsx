/*
 * Freezes the clock at 05:00 UTC and checks the text Timer shows for a start in the past, one
 * still ahead, and none.
 */
import { render, screen } from '@testing-library/react-native';
import { Timer } from './Timer';

test.each([
  ['2027-01-04 03:30:00', '01:30:00'],
  ['2027-01-04 10:00:00', '00:00:00'], // ahead of a clock that was set back
  ['', '00:00:00'],
])('a shift that began at "%s" has run for %s', (loginTime, clock) => {
  jest.useFakeTimers({ now: new Date('2027-01-04T05:00:00Z') });
  render(<Timer loginTime={loginTime} hasTavrelSelfPermission />);
  expect(screen.getByRole('timer').props.children).toBe(clock);
});
