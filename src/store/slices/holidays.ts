import { noFlags, type KeyedFlags } from '../keyedFlags';
import { keyedReducer } from '../tableReducer';
import type { HolidayTab } from '../types';

export interface HolidaysState extends KeyedFlags {
  /** The groups shown, one a tab. */
  holidayData: HolidayTab[];
  /** Optional holidays of the year, and those left. */
  totalOptionalHolidays: number;
  holidayBalance: number;
}

const initial: HolidaysState = {
  ...noFlags,
  holidayData: [],
  totalOptionalHolidays: 0,
  holidayBalance: 0,
};

export const holidays = keyedReducer<HolidaysState>(initial, {
  load: ['HOLIDAY_LOAD'],
  data: {
    // The first load and the refresh fill the same list: an answer to one clears the other's failure too.
    UPDATE_HOLIDAY_PAGE: ({ payload }) => ({ ...payload, error: {} }),
  },
  error: ['HOLIDAY_ERROR'],
});
