import { useContext, useEffect } from 'react';
import { useReplace } from '@/services/navigation';
import { DeviceContext } from '@/session';
import { store, useAppSelector } from '@/store';
import { daysAroundToday, getLogsInfo } from '../marking/dayRequests';
import { elapsedSince, forgetSession, openSession, readOpenSession } from '../marking/openSession';
import type { OpenSession, StatusScreenParams } from '../marking/types';
import { beginLoadingSites, takeBegunLoad } from '../markingScreen/headStart';
import { whenMarked } from '../runningShift/markShift';
import { chooseRoad, type Road } from './chooseRoad';
import { pageOfLog } from './pageOfLog';
import { readPhoneRecord } from './phoneRecord';
import { useSlidingCard } from './useSlidingCard';

/** How long the card is read before the next screen comes, in milliseconds. */
const pauses: Record<Road['to'], number> = { marking: 1500, stored: 2000, logged: 1200 };

const carryOnWith =
  <Value>(value: Value) =>
  (error: Error) => {
    console.warn('The record of the running shift could not be used', error.message);
    return value;
  };

async function findRoad(isConnected: boolean): Promise<Road> {
  await whenMarked();
  const [logs, phone] = await Promise.all([
    isConnected ? getLogsInfo(daysAroundToday()) : null,
    readPhoneRecord().catch(carryOnWith({ record: {}, isUnheard: false })),
  ]);
  try {
    return chooseRoad({ logs, ...phone });
  } catch (error) {
    console.warn('The logs could not be read', (error as Error).message);
    return chooseRoad({ logs: null, ...phone });
  }
}

/** The shift that the next screen shows, as it is stored from now on; none when one may be started. */
async function settle(road: Road): Promise<OpenSession | undefined> {
  const stored = await readOpenSession().catch(carryOnWith(undefined));
  if (road.to === 'stored' && stored) return { ...stored, page: stored.page ?? road.session.page };
  if (road.to === 'logged') {
    const { siteLogs, log } = road;
    const { profilePic, empPic } = store.getState().dashboard;
    const page = pageOfLog(siteLogs, log, { profilePic, empPic, storedPicture: stored?.page?.imageData });
    const session = { loginTime: log.loginTime, siteId: log.siteId, shiftId: log.shiftId ?? '', page };
    await openSession(session).catch(carryOnWith(undefined));
    return session;
  }
  await forgetSession().catch(carryOnWith(undefined));
  return undefined;
}

const toParams = ({ loginTime, siteId, shiftId, page }: OpenSession): StatusScreenParams => ({
  attendanceData: null,
  otherData: {
    selectedSiteId: siteId,
    selectedShiftId: shiftId,
    timerCount: elapsedSince(loginTime),
    statusPageData: JSON.stringify(page),
  },
});

/** The card's time is used: the marking screen is ready when it comes. */
function prepareMarking(isConnected: boolean): void {
  import('../markingScreen/TavrelScreen').catch(() => undefined); // the screen itself tells of a failure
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
      if (session) replace('TavrelStatusScreen', toParams(session));
      else replace('TavrelScreen');
    }
    takeBegunLoad(); // of an earlier visit
    void findRoad(isConnected).then((road) => {
      if (isLeft) return;
      if (road.to === 'marking') prepareMarking(isConnected);
      pause = setTimeout(() => void handOver(road), pauses[road.to]);
    });
    return () => {
      isLeft = true;
      clearTimeout(pause);
    };
  }, [isConnected, isSynced, replace]);

  return useSlidingCard(isConnected, isSynced);
}
