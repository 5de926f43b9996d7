import { setLocaleString } from '@/languages';
import { readSiteShift } from '@/services/offline';
import { STATUS_BAR_COLORS } from '@/ui/theme';
import { readPage, siteAndShift } from '../marking/pages';
import { durationOf } from '../marking/shiftProgress';
import type { ChosenForCapture, FaceMarkResult, RunningShift, StatusPageData } from '../marking/types';

const unknownReason = 'Something went wrong please try again';

/** The record of a failed start. */
export const refusedPage = (chosen: ChosenForCapture, result?: FaceMarkResult): StatusPageData => ({
  ...siteAndShift(chosen),
  empName: '',
  imageData: result?.image ?? '',
  errorMessage: result?.message || unknownReason,
  errorStatus: result?.type ?? '',
});

/** The page of a running shift; undefined when the text holds none. */
export function readRunning(text: string): StatusPageData | undefined {
  const page = readPage(text);
  return page?.loginTimeText ? page : undefined;
}

/** The choice behind a shift that was running when the page opened. */
export function chosenFor({ selectedSiteId, selectedShiftId, statusPageData }: RunningShift): ChosenForCapture {
  const { siteText = '', shiftText = '', roleText = '', site_shift } = readRunning(statusPageData) ?? {};
  const { siteName, shiftName } = site_shift ? readSiteShift(site_shift) : { siteName: siteText, shiftName: shiftText };
  return { siteName, shiftName, siteAddress: '', roleName: roleText, roleId: '', selectedSiteId, selectedShiftId };
}

export const hasStarted = ({ loginTimeText }: StatusPageData) => !!loginTimeText;

const startedKey = 'fendra_app.tavrel_revamp.your_shift_has_started';
const recordedKey = 'fendra_app.tavrel_revamp.your_attendance_recorded';
const failedKey = 'fendra_app.tavrel_revamp.attendance_marking_failed';

/** The record with what depends on the language, on the network, and on whether the service has the shift's start. */
export function getDataWithButtonText(record: StatusPageData, isConnected: boolean, isWaiting = false): StatusPageData {
  const isRunning = hasStarted(record);
  const runningKey = isConnected && !isWaiting ? startedKey : recordedKey;
  return { ...record, buttonText: setLocaleString(isRunning ? runningKey : failedKey), isNoInternet: isRunning && !isConnected };
}

/** The colours of the page's head and of the phone's status bar above it. */
export function lookOf({ errorMessage, isNoInternet }: StatusPageData) {
  if (errorMessage) return STATUS_BAR_COLORS.LIGHT_RED;
  return isNoInternet ? STATUS_BAR_COLORS.LIGHT_GREY : STATUS_BAR_COLORS.LIGHT_GREEN;
}

/** Whether a shift that ended now would end before its time. One without a known time never does. */
export const endsEarly = ({ pValue }: StatusPageData, milliseconds: number) =>
  !!pValue && durationOf(pValue) > milliseconds;
