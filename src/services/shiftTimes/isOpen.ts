import type { CaptureRow, UtcText } from '@/store/types';
import { toMilliseconds, utcTextOf } from '../offline/captureTime';

const longestShift = 18 * 3_600_000;

/** Whether a shift that began then and has no end still runs. */
export const isOpen = (loginTime: UtcText, now = Date.now()): boolean => now - Number(toMilliseconds(loginTime)) < longestShift;

/**
 * Whether a capture finds that shift running: one that ends it does so whatever the phone's clock said, any other when the
 * shift began before.
 */
export const isRunningFor = ({ login_time, session_id }: CaptureRow, loginTime: UtcText): boolean =>
  isOpen(loginTime, Number(session_id)) && (login_time === loginTime || loginTime <= utcTextOf(session_id));
