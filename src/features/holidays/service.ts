/*
 * Loads this year's holidays into the store and sends applications for optional holidays and their
 * cancellations. The store request and the proof of a change use the same address and the same
 * readTabs, so both see the answer alike. Both kinds of change go through change, which turns a
 * refusal or a thrown error into an outcome with an error. It then announces that holidays and
 * approvals have changed.
 */
import { config } from '@/platform/config';
import { tellChanged } from '@/services/changes';
import { today } from '@/services/dates';
import { addressOf, part, readEntries, readList, readRecord, request, send, sendChange, type Call, type Outcome, type Proof } from '@/services/requests';
import { session } from '@/session';
import { store, type AppThunk, type RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { errorOf, selectEmployeeId, selectOrgId } from '@/store/selectors';
import type { AppliedHoliday, Day, HolidayConfig, HolidayRecord, HolidayTab } from '@/store/types';
import { transformHolidayResponse } from './own/tabs';

/**
 * A tab sent without a list is read as one with an empty list.
 */
const readTab = ({ holidayName, holidays }: HolidayTab): HolidayTab => ({
  holidayName,
  holidays: readEntries<HolidayRecord>(holidays ?? [], '_id', 'holidayName'),
});

/**
 * The year is the first four characters of today's date: "2024-03-15" asks for 2024.
 */
const holidaysUrl = (state: RootState) =>
  addressOf(config.BASE_PLATFORM_URL)`/org/${selectOrgId(state)}/emp/${selectEmployeeId(state)}/holiday-config-emp?year=${today().slice(0, 4)}`;

/** An organisation without holidays can have no list at all. */
const readTabs = (answer: HolidayConfig) => readList<HolidayTab>(readRecord<Partial<HolidayConfig>>(answer).holidayData ?? [], 'holidayName').map(readTab);

/** The holidays of this year, with one's own applications. */
export const getOptionalHolidays =
  (key: 'holidays' | 'refresh' = 'holidays'): AppThunk<Promise<Outcome<HolidayConfig>>> =>
  (dispatch, getState) =>
    dispatch(
      request({
        key,
        kinds: { load: actionTypes.HOLIDAY_LOAD, data: actionTypes.UPDATE_HOLIDAY_PAGE, error: actionTypes.HOLIDAY_ERROR },
        url: holidaysUrl(getState()),
        record: 'holidays',
        // Missing numbers become 0, and with a balance of 0 useHolidayActions refuses to apply.
        // The tabs are read first and then put in order with their gaps filled.
        toPayload: (answer: HolidayConfig) => ({
          holidayData: transformHolidayResponse(readTabs(answer)),
          totalOptionalHolidays: answer.totalOptionalHolidays ?? 0,
          holidayBalance: answer.holidayBalance ?? 0,
        }),
      }),
    );

/** The latest application for a holiday, as the service has it now; an empty one when there is none. */
async function fetchApplication(holidayId: string): Promise<Partial<AppliedHoliday>> {
  // Takes the address from the store, but returns the answer without dispatching it.
  const { data } = await send<HolidayConfig>({ url: holidaysUrl(store.getState()) });
  const holidays = readTabs(data).flatMap((tab) => tab.holidays);
  // An unknown holiday and one without applications both end in an empty object, whose missing
  // status isOpen takes as not open.
  return holidays.find(({ _id }) => _id === holidayId)?.appliedHolidays?.[0] ?? {};
}

/** Loads the holidays again if the last reload has failed. */
export const retryOptionalHolidays = (): AppThunk<void> => (dispatch, getState) => {
  // Looks at the error of the reload, not of the first load, and asks again under that same key.
  if (errorOf(getState(), 'holidays', 'refresh')) void dispatch(getOptionalHolidays('refresh'));
};

interface Done {
  status?: string;
  errorMessage?: string;
}

/**
 * Null, undefined and an answer without a status count as refused too.
 */
const isRefused = (answer: unknown) => (answer as Done | null)?.status !== 'success';

/**
 * Sends a change. Only the status "success" counts as one. The holidays load again even after a failure, as the change
 * may have arrived.
 */
export async function change(call: Call, proof: Proof): Promise<Outcome<unknown>> {
  try {
    // isRefused is spread in last, so a proof can't replace it.
    const answer = await session.during(sendChange<Done | null>(call, { ...proof, isRefused }));
    // The check for undefined stands first because isRefused would turn such an answer down, while
    // here it passes as done.
    if (answer === undefined || !isRefused(answer)) return { answer, isOvertaken: false };
    // An empty errorMessage gives way to the Error as well, so a refusal never carries an empty
    // text.
    return { error: answer?.errorMessage || new Error('The answer is no success') };
  } catch (error) {
    return { error };
  } finally {
    // Runs on the returns above as well as after a throw, before the caller gets the outcome.
    tellChanged('holidays', 'approvals');
  }
}

/**
 * Reads the store at the time of the call, so organisation and employee are the current ones.
 */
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

/**
 * The proof sets the application as it should look afterwards beside a fresh read of the one the
 * service holds. The same siteId goes into the address and the proof.
 */
export const callApplyLeave = ({ holiday, siteId, reason, isReAppliedHoliday }: HolidayApplication) =>
  change(
    {
      method: 'POST',
      url: `${placeOf(siteId)}/apply-optional-holiday?isMobile=true`,
      body: { holidayDate: holiday.startDate, holidayName: holiday.holidayName, holidayId: holiday._id, reason, isReAppliedHoliday },
      hasClient: true,
    },
    { sent: { status: 'APPLIED', siteId, reason }, read: () => fetchApplication(holiday._id) },
  );

/**
 * Pending and approved applications are open; declined ones and an empty object are not.
 */
const isOpen = ({ status }: Partial<AppliedHoliday>) => status === 'APPLIED' || status === 'AVAILED';

/**
 * Cancelling is proved by the absence of an open application. An application that is gone and one
 * with a declined status both give isOpen false.
 */
export const cancelAppliedLeave = (holidayId: string, siteId: string, date: Day) =>
  change(
    { method: 'DELETE', url: `${placeOf(siteId)}/cancel-holiday${part`?date=${date}&isMobile=true`}` },
    { sent: { isOpen: false }, read: async () => ({ isOpen: isOpen(await fetchApplication(holidayId)) }) },
  );
