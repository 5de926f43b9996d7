import { useContext, useEffect } from 'react';
import { useReplace } from '@/services/navigation';
import { DeviceContext } from '@/session';
import { useAppSelector } from '@/store';
import { elapsedSince } from '../marking/openSession';
import type { OpenSession, StatusScreenParams } from '../marking/types';
import { beginLoadingSites, noteArrival, takeBegunLoad } from '../markingScreen/headStart';
import type { Road } from './chooseRoad';
import { findRoad, settle } from './findShift';
import { useSlidingCard } from './useSlidingCard';

/** How long the card is read before the next screen comes, in milliseconds. */
const pauses: Record<Road['to'], number> = { marking: 1500, stored: 2000, logged: 1200 };

const toParams = ({ loginTime, siteId, shiftId, page }: OpenSession): StatusScreenParams => ({
  attendanceData: null,
  otherData: {
    selectedSiteId: siteId,
    selectedShiftId: shiftId,
    timerCount: elapsedSince(loginTime),
    statusPageData: JSON.stringify(page),
  },
});

const quietly = () => undefined; // the screen itself tells of a failure

/** The card's time is used: the next screen is ready when it comes. */
function prepare({ to }: Road, isConnected: boolean): void {
  if (to !== 'marking') return void import('../runningShift/TavrelStatusScreen').catch(quietly);
  import('../markingScreen/TavrelScreen').catch(quietly);
  if (isConnected) beginLoadingSites();
}

/**
 * Finds out whether a shift runs, once no sync does, and puts the right screen in place of this one. Gives how far
 * below its place the card is.
 */
export function useEntry() {
  const replace = useReplace();
  const { isConnected } = useContext(DeviceContext);
  const isSynced = useAppSelector(({ tavrelrvReducer }) => tavrelrvReducer.dataSync === 'DONE');

  useEffect(() => {
    if (!isSynced) return;
    let isLeft = false;
    let pause: ReturnType<typeof setTimeout>;

    async function handOver(road: Road) {
      const session = await settle(road);
      if (isLeft) return;
      if (session) return replace('TavrelStatusScreen', toParams(session));
      noteArrival();
      replace('TavrelScreen');
    }
    takeBegunLoad(); // of an earlier visit
    void findRoad(isConnected).then((road) => {
      if (isLeft) return;
      prepare(road, isConnected);
      pause = setTimeout(() => void handOver(road), pauses[road.to]);
    });
    return () => {
      isLeft = true;
      clearTimeout(pause);
    };
  }, [isConnected, isSynced, replace]);

  return useSlidingCard(isConnected, isSynced);
}
