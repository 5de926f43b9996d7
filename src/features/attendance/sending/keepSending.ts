import { appControl } from '@/platform/app';
import { connectivity } from '@/platform/connectivity';
import type { Unsubscribe } from '@/platform/types';
import { warn } from '@/platform/warn';
import { onChange, tellChanged } from '@/services/changes';
import { captures } from '@/services/offline';
import { session } from '@/session';
import { store } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { syncPendingLogs } from './syncPhotos';

/** In milliseconds. */
const shortestPause = 4_000;
const pausesAfterFailure = [30_000, 60_000, 5 * 60_000];

/** Tells whether something still waits. */
async function sendWaiting(): Promise<boolean> {
  const unsent = (await captures.pending()).length;
  if (!unsent && !(await captures.fullPictures()).length) return false;
  if (unsent) store.dispatch({ type: actionTypes.DATA_SYNC_IN_PROCESS, payload: 'LOADING' });
  await syncPendingLogs('home');
  tellChanged('pendingCaptures'); // another window of the browser may have sent them
  return (await captures.pending()).length > 0;
}

/**
 * Sends what waits on the phone: at the start and after a sign-in, whenever there is a network again, when the person
 * comes back to the app, and again a while after a failure.
 */
export function keepSending(): Unsubscribe {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let nextStart = 0;
  let failures = 0;

  async function send() {
    stopWaiting();
    if (connectivity.get().isInternetReachable === false || session.get().phase !== 'signedIn') return;
    nextStart = performance.now() + shortestPause;
    const isWaiting = await sendWaiting().catch((error: Error) => {
      warn('The stored captures could not be sent', error);
      return true;
    });
    failures = isWaiting ? failures + 1 : 0;
    if (isWaiting) sendIn(pausesAfterFailure[Math.min(failures, pausesAfterFailure.length) - 1]);
    else stopWaiting();
  }
  function stopWaiting() {
    clearTimeout(timer);
    timer = undefined;
  }
  function sendIn(pause: number) {
    stopWaiting();
    timer = setTimeout(() => void send(), pause);
  }
  function sendSoon() {
    failures = 0;
    sendIn(Math.max(0, nextStart - performance.now()));
  }

  let lastPhase = session.get().phase;
  const ends = [
    session.subscribe(() => {
      const { phase } = session.get();
      if (phase === 'signedIn' && lastPhase !== phase) sendSoon();
      lastPhase = phase;
    }),
    connectivity.onReturn(sendSoon, 'isInternetReachable'),
    appControl.onStateChange((state) => void (state === 'active' && sendSoon())),
    // What was just taken is sent at once. It may fail, and the person may stay in the app.
    onChange('pendingCaptures', () => void (timer ?? sendIn(pausesAfterFailure[0]))),
  ];
  sendSoon();
  return () => {
    stopWaiting();
    ends.forEach((end) => end());
  };
}
