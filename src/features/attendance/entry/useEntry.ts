import { useContext, useEffect, useSyncExternalStore } from 'react';
import { useReplace } from '@/services/navigation';
import { DeviceContext } from '@/session';
import { useAppSelector } from '@/store';
import { elapsedSince } from '../marking/clock';
import { askLogs } from '../marking/serviceLogs';
import { readOpenShift } from '../marking/shift';
import { isMarking, type StatusScreenParams } from '../marking/markings';
import type { OpenShift } from '../marking/types';
import { beginLoadingSites, noteArrival, takeBegunLoad } from '../markingScreen/headStart';
import { useSlidingCard } from './useSlidingCard';

/** How long the card is read before the next screen comes, in milliseconds. */
const pauses = { marking: 1500, stored: 2000, logged: 1200 };

const toParams = ({ loginTime, siteId, shiftId, page }: OpenShift): StatusScreenParams => ({
  attendanceData: null,
  otherData: {
    selectedSiteId: siteId,
    selectedShiftId: shiftId,
    timerCount: elapsedSince(loginTime),
    statusPageData: JSON.stringify(page),
  },
});

/** Loads what the next screen needs while the card is shown. */
function prepare(isRunning: boolean, isConnected: boolean): void {
  import('../markingScreen/screens').catch(() => undefined); // the screen itself tells of a failure
  if (isConnected && !isRunning) beginLoadingSites();
}

/**
 * Finds out whether a shift runs, once no sync does, and puts the right screen in place of this one. Gives the
 * card's distance below its place.
 */
export function useEntry() {
  const replace = useReplace();
  const { isConnected } = useContext(DeviceContext);
  const isSending = useSyncExternalStore(isMarking.subscribe, isMarking.get);
  const isSynced = useAppSelector(({ tavrelrvReducer }) => tavrelrvReducer.dataSync === 'DONE') && !isSending;

  useEffect(() => {
    if (!isSynced) return;
    let isLeft = false;
    let pause: ReturnType<typeof setTimeout>;

    /** Asks again, as a shift may have started or ended while the card was shown. */
    async function handOver() {
      const running = await readOpenShift();
      if (isLeft) return;
      if (running) return replace('TavrelStatusScreen', toParams(running));
      noteArrival();
      replace('TavrelScreen');
    }
    async function decide() {
      const logs = isConnected && (await askLogs());
      const running = await readOpenShift();
      if (isLeft) return;
      prepare(Boolean(running), isConnected);
      pause = setTimeout(() => void handOver(), pauses[running ? (logs ? 'logged' : 'stored') : 'marking']);
    }
    takeBegunLoad()?.ending.abort(); // of an earlier visit
    void decide();
    return () => {
      isLeft = true;
      clearTimeout(pause);
    };
  }, [isConnected, isSynced, replace]);

  return useSlidingCard(isConnected, isSynced);
}
