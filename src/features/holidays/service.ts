import { config } from '@/platform/config';
import { tellChanged } from '@/services/changes';
import { today } from '@/services/dates';
import { addressOf, readEntries, readList, request, send, type Call, type Outcome } from '@/services/requests';
import { session } from '@/session';
import { store, type AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { errorOf, selectEmployeeId, selectOrgId } from '@/store/selectors';
import type { Day, HolidayConfig, HolidayRecord, HolidayTab } from '@/store/types';
import { transformHolidayResponse } from './own/tabs';

const readTab = ({ holidayName, holidays }: HolidayTab): HolidayTab => ({
  holidayName,
  holidays: readEntries<HolidayRecord>(holidays ?? [], '_id', 'holidayName'),
});

/** The holidays of this year, with one's own applications. */
export const getOptionalHolidays =
  (key: 'holidays' | 'refresh' = 'holidays'): AppThunk<Promise<Outcome<HolidayConfig>>> =>
  (dispatch, getState) => {
    const state = getState();
    return dispatch(
      request({
        key,
        kinds: { load: actionTypes.HOLIDAY_LOAD, data: actionTypes.UPDATE_HOLIDAY_PAGE, error: actionTypes.HOLIDAY_ERROR },
        url: addressOf(config.BASE_PLATFORM_URL)`/org/${selectOrgId(state)}/emp/${selectEmployeeId(state)}/holiday-config-emp?year=${today().slice(0, 4)}`,
        record: 'holidays',
        toPayload: ({ holidayData, totalOptionalHolidays = 0, holidayBalance = 0 }: HolidayConfig) => ({
          holidayData: transformHolidayResponse(readList<HolidayTab>(holidayData, 'holidayName').map(readTab)),
          totalOptionalHolidays,
          holidayBalance,
        }),
      }),
    );
  };

/** Loads the holidays again if the last reload has failed. */
export const retryOptionalHolidays = (): AppThunk<void> => (dispatch, getState) => {
  if (errorOf(getState(), 'holidays', 'refresh')) void dispatch(getOptionalHolidays('refresh'));
};

interface Done {
  status?: string;
  errorMessage?: string;
}

/**
 * Sends a change. Only the status "success" counts as one. The holidays load again even after a failure, as the change
 * may have arrived.
 */
export async function change(call: Call): Promise<Outcome<Done>> {
  try {
    const { data } = await session.during(send<Done | undefined>(call));
    if (data?.status === 'success') return { answer: data, isOvertaken: false };
    return { error: data?.errorMessage || new Error('The answer is no success') };
  } catch (error) {
    return { error };
  } finally {
    tellChanged('holidays', 'approvals');
  }
}

const placeOf = (siteId: string) => {
  const state = store.getState();
  return addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(state)}/emp/${selectEmployeeId(state)}/site/${siteId}`;
};

interface HolidayApplication {
  holiday: HolidayRecord;
  siteId: string;
  reason?: string;
  /** After a refusal. */
  isReAppliedHoliday: boolean;
}

export const callApplyLeave = ({ holiday, siteId, reason, isReAppliedHoliday }: HolidayApplication) =>
  change({
    method: 'POST',
    url: `${placeOf(siteId)}/apply-optional-holiday?isMobile=true`,
    body: { holidayDate: holiday.startDate, holidayName: holiday.holidayName, holidayId: holiday._id, reason, isReAppliedHoliday },
    hasClient: true,
  });

export const cancelAppliedLeave = (siteId: string, date: Day) =>
  change({ method: 'DELETE', url: `${placeOf(siteId)}/cancel-holiday${addressOf('')`?date=${date}&isMobile=true`}` });
