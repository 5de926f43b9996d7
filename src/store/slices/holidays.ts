import { tableReducer } from '../tableReducer';
import type { FeatureRecord } from '../types';

export interface HolidaysState {
  /** The groups shown, one a tab. */
  holidayData: FeatureRecord[];
  /** Optional holidays of the year, and those left. */
  totalOptionalHolidays: number;
  holidayBalance: number;
}

const initial: HolidaysState = {
  holidayData: [],
  totalOptionalHolidays: 0,
  holidayBalance: 0,
};

export const holidays = tableReducer<HolidaysState>(initial, {
  UPDATE_HOLIDAY_PAGE: ({ payload: { holidayData, totalOptionalHolidays, holidayBalance } }) => ({
    holidayData,
    totalOptionalHolidays,
    holidayBalance,
  }),
  UPDATE_HOLIDAY_LISTING: 'holidayData',
});
