import type { Unsubscribe } from '@/platform/types';
import { onCaptureRefused } from '@/services/offline';
import { store } from '@/store';
import { TimerForMarkAttendance } from './cooldown';
import { forgetSession, forgetStart, readOpenSession } from './openSession';

/**
 * A running shift is forgotten when the stored capture that opened it is refused for good, and no other time. The
 * person may then mark again at once. The home screen's sync leaves the wait alone.
 */
export const watchRefusedCaptures = (): Unsubscribe =>
  onCaptureRefused(async ({ captureTime, siteId, supervisor }, mode) => {
    if (!supervisor) await forgetStart(captureTime);
    const running = await readOpenSession();
    if (running?.loginTime === captureTime && running.siteId === siteId) await forgetSession();
    if (!supervisor && mode !== 'home') TimerForMarkAttendance.setTimer(0, store.dispatch);
  });
