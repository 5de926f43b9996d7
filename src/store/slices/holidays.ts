import { noFlags, type KeyedFlags } from '../keyedFlags';
import type { PayloadOf } from '../payloads';
import { keyedReducer } from '../tableReducer';

type HolidaysState = KeyedFlags & PayloadOf<'UPDATE_HOLIDAY_PAGE'>;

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
