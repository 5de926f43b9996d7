/*
 * Checks the edges of the time window in which a shift may be marked. Each row gives a shift and
 * the message expected at certain times; the clock is set to each time in turn, and the messages
 * found are compared as one object.
 */
import type { ClockTime } from '@/store/types';
import { getShiftErrorMessage } from './judgeShift';

const clock = (text: string): ClockTime => {
  const [, hours, minutes, period] = /(\d+):(\d+) (AM|PM)/.exec(text) ?? [];
  return { hours: Number(hours), minutes: Number(minutes), period: period as 'AM' | 'PM' };
};

const open = '';
const ended = 'The selected shift has ended';
const early = (tolerance = 15) => `Start Shift ${tolerance} min prior from the shift timing`;

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

// A start counts as near only from the hour before it: with a tolerance of 90, a shift at 10:30
// opens at 09:00 but not at 08:59. An end on the full hour closes at once, while one at 18:01
// stays open until 18:58, as 58 is below 1 + 58. Equal start and end mean a full day.
test.each([
  { shift: '9:00 AM - 6:00 PM', times: { '08:44': early(), '08:45': open, '12:00': open, '17:59': open, '18:00': ended } },
  { shift: '9:30 AM - 6:30 PM', times: { '09:14': early(), '09:15': open, '18:59': open, '19:00': ended } },
  { shift: '9:00 AM - 6:01 PM', times: { '18:58': open, '18:59': ended } },
  { shift: '9:00 AM - 9:45 AM', times: { '09:00': open, '09:59': open, '10:00': ended } },
  { shift: '10:00 AM - 6:00 PM', tolerance: 90, times: { '08:59': early(90), '09:00': open } },
  { shift: '10:30 AM - 6:00 PM', tolerance: 90, times: { '08:59': early(90), '09:00': open } },
  { shift: '10:00 AM - 6:00 PM', tolerance: 0, times: { '09:59': early(0), '10:00': open } },
  {
    shift: '10:00 PM - 6:00 AM',
    times: { '21:44': early(), '21:45': open, '23:30': open, '00:30': open, '05:59': open, '06:00': early(), '12:00': early() },
  },
  { shift: '12:00 AM - 8:00 AM', times: { '23:30': early(), '23:50': open, '00:00': open, '08:00': ended, '20:00': ended } },
  { shift: '12:00 PM - 8:00 PM', times: { '11:44': early(), '12:00': open } },
  { shift: '8:00 AM - 8:00 AM', times: { '07:00': open, '13:00': open } },
])('$shift is open in its window only', ({ shift, tolerance, times }) => {
  // Row texts such as '9:00 AM' become hours 9, minutes 0 and period AM.
  const [startTime, endTime] = shift.split(' - ').map(clock);
  const found = Object.keys(times).map((time) => {
    jest.setSystemTime(new Date(`2027-01-01T${time}:00`));
    return [time, getShiftErrorMessage({ startTime, endTime }, tolerance)];
  });
  expect(Object.fromEntries(found)).toEqual(times);
});
