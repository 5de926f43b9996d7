import { getAllDbData } from '@/services/offline';
import { store } from '@/store';
import type { SiteLogs } from '@/store/types';
import { daysAroundToday, getLogsInfo } from '../marking/dayRequests';
import { whenMarked } from '../marking/markings';
import { forgetSession, openSession, readOpenSession } from '../marking/openSession';
import type { OpenSession } from '../marking/types';
import { chooseRoad, type Road } from './chooseRoad';
import { pageOfLog } from './pageOfLog';
import { readPhoneRecord } from './phoneRecord';

const carryOnWith =
  <Value>(value: Value) =>
  (error: Error) => {
    console.warn('The record of the running shift could not be used', error.message);
    return value;
  };

/** Asks the service and the phone whether a shift runs, once no marking is on its way. */
export async function findRoad(isConnected: boolean): Promise<Road> {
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
export async function settle(road: Road): Promise<OpenSession | undefined> {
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

/**
 * Puts the phone's record right by logs that came without being asked for a shift. The service doesn't know of an own
 * capture that waits; `areCurrent` tells whether it can know of every other one.
 */
export async function followLogs(logs: readonly SiteLogs[], areCurrent: () => boolean): Promise<void> {
  if (!logs.length || (await getAllDbData()).some(({ supervisor }) => supervisor === '0')) return;
  const road = chooseRoad({ logs, record: {}, isUnheard: false });
  const stored = await readOpenSession();
  const isKnown = stored?.page && road.to === 'logged' && road.log.loginTime === stored.loginTime;
  if (!isKnown && areCurrent()) await settle(road);
}
