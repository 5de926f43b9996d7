import type { TranslationKey } from '@/languages';
import type { Refusal } from '@/services/offline';
import { toMilliseconds } from '@/services/offline/captureTime';
import { isOpen } from '@/services/shiftTimes/isOpen';
import type { CaptureRow, SiteLogs, UtcText } from '@/store/types';

/** One of the person's shifts as the service has it. */
export interface ServiceShift {
  start: UtcText;
  end?: UtcText;
}

export const shiftsIn = (logs: readonly SiteLogs[]): ServiceShift[] =>
  logs.flatMap((site) => site.logs ?? []).map(({ loginTime, logoutTime }) => ({ start: loginTime, end: logoutTime || undefined }));

const runningAt = (shifts: readonly ServiceShift[], time: UtcText) =>
  shifts.find(({ start, end }) => !end && start <= time && isOpen(start, Number(toMilliseconds(time))));

const ours = (message: TranslationKey): Refusal => ({ message, type: '' });
const alreadyIn = ours('fendra_app.login_status.already_logged_in');
const alreadyOut = ours('fendra_app.login_status.already_logged_out');
const startRefused = ours('messages.marking.start_refused');

/**
 * Why a capture must not be sent: the service ends the shift that runs and else starts one, which would be the opposite
 * of what the capture was taken for. What the service has already counted is asked for again, for its answer.
 */
export function objectionTo({ meaning, login_time }: CaptureRow, time: UtcText, shifts: readonly ServiceShift[]): Refusal | undefined {
  if (shifts.some(({ start, end }) => start === time || end === time)) return undefined;
  const isRunning = Boolean(runningAt(shifts, time));
  if (meaning === 'start' && isRunning) return alreadyIn;
  if (meaning !== 'end' || isRunning) return undefined;
  return shifts.some(({ start }) => start === login_time) ? alreadyOut : startRefused;
}

/** The shifts after an accepted marking of that time. */
export function withMarking(shifts: readonly ServiceShift[], time: UtcText, isEnd: boolean): ServiceShift[] {
  if (!isEnd) return shifts.some(({ start }) => start === time) ? [...shifts] : [...shifts, { start: time }];
  const ended = runningAt(shifts, time);
  return shifts.map((shift) => (shift === ended ? { ...shift, end: time } : shift));
}

export const endsShift = (shifts: readonly ServiceShift[], time: UtcText) =>
  Boolean(runningAt(shifts, time)) || shifts.some(({ end }) => end === time);
