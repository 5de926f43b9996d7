import { session } from '@/session';
import type { AppDispatch } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { waitedSince } from './clock';
import { forgetSelfMarking } from './shift';

/** Seconds between two markings for oneself from the dashboard. */
export const timerBoundForMarkAttendanceLimit = 120;

let countdown: ReturnType<typeof setInterval> | undefined;

function stop() {
  clearInterval(countdown);
  countdown = undefined;
}

/** The dashboard's one wait between two markings for oneself. It outlives every screen, but not the session. */
export const TimerForMarkAttendance = {
  /** Counts down in the store. While a countdown runs, a call without `restart` ends it and starts none. */
  setTimer(seconds: number, dispatch: AppDispatch, restart = false): void {
    const publish = (payload: number) => dispatch({ type: actionTypes.TIME_BOUND_FOR_MARK_ATTENDANCE, payload });
    if (countdown !== undefined && !restart) {
      publish(0);
      this.clearTimer();
      return;
    }
    stop();
    const begin = Date.now();
    const isOwnerHere = session.watch();
    countdown = setInterval(() => {
      if (!isOwnerHere()) return stop();
      const left = Math.max(0, seconds + 1 - Math.round(waitedSince(begin) / 1000)); // a phone asleep skips ticks
      publish(left);
      if (left === 0) this.clearTimer();
    }, 1000);
  },

  clearTimer(): void {
    stop();
    void forgetSelfMarking();
  },
};
