import type { TranslationKey } from '@/languages';
import type { Refusal } from '@/services/offline';
import { utcTextOf } from '@/services/offline/captureTime';
import { isOpen } from '@/services/shiftTimes/isOpen';
import type { CaptureRow, SiteLogs, UtcText } from '@/store/types';
import type { ShiftRecord } from '../marking/shift';

/** One of the person's shifts as the service has it. */
export interface ServiceShift {
  start: UtcText;
  end?: UtcText;
}

export const shiftsIn = (logs: readonly SiteLogs[]): ServiceShift[] =>
  logs.flatMap((site) => site.logs ?? []).map(({ loginTime, logoutTime }) => ({ start: loginTime, end: logoutTime || undefined }));

/** The same by the phone's record, for a service that won't tell: the shift that a capture ends runs unless it says otherwise. */
export function shiftsOnPhone({ running, endedAt = '' }: ShiftRecord, { login_time }: CaptureRow): ServiceShift[] {
  const open = running ? [{ start: running.loginTime }] : [];
  if (!login_time || login_time === running?.loginTime) return open;
  return [...open, { start: login_time, end: endedAt > login_time ? endedAt : undefined }];
}

/**
 * The running shift that the service would end by a capture. The phone's clock may have been wrong: the shift that the
 * capture names counts whenever it began, any other only if it began before.
 */
const runningFor = ({ login_time, session_id }: CaptureRow, shifts: readonly ServiceShift[]) =>
  shifts.find(
    ({ start, end }) => !end && isOpen(start, Number(session_id)) && (start === login_time || start <= utcTextOf(session_id)),
  );

const ours = (message: TranslationKey): Refusal => ({ message, type: '' });
const alreadyIn = ours('fendra_app.login_status.already_logged_in');
const alreadyOut = ours('fendra_app.login_status.already_logged_out');
/** Nobody ended it in time. */
const ranOut = ours('fendra_app.tavrel_and_shifts.the_selected_shift_has_ended');
const startRefused = ours('messages.marking.start_refused');

/**
 * Why a capture must not be sent: the service ends the shift that runs and else starts one, which would be the opposite
 * of what the capture was taken for. What the service has already counted is asked for again, for its answer.
 */
export function objectionTo(capture: CaptureRow, shifts: readonly ServiceShift[]): Refusal | undefined {
  const { meaning, login_time, session_id } = capture;
  const time = utcTextOf(session_id);
  if (shifts.some(({ start, end }) => start === time || end === time)) return undefined;
  const isRunning = Boolean(runningFor(capture, shifts));
  if (meaning === 'start' && isRunning) return alreadyIn;
  if (meaning !== 'end' || isRunning) return undefined;
  const named = shifts.find(({ start }) => start === login_time);
  if (!named) return startRefused;
  return named.end ? alreadyOut : ranOut;
}

/** The shifts after an accepted marking. */
export function withMarking(shifts: readonly ServiceShift[], capture: CaptureRow, isEnd: boolean): ServiceShift[] {
  const time = utcTextOf(capture.session_id);
  if (!isEnd) return shifts.some(({ start }) => start === time) ? [...shifts] : [...shifts, { start: time }];
  const ended = runningFor(capture, shifts);
  return shifts.map((shift) => (shift === ended ? { ...shift, end: time } : shift));
}

export const endsShift = (capture: CaptureRow, shifts: readonly ServiceShift[]) =>
  Boolean(runningFor(capture, shifts)) || shifts.some(({ end }) => end === utcTextOf(capture.session_id));
