import { useCallback, useEffect, useReducer, useRef } from 'react';
import { appControl } from '@/platform/app';
import { useReloadAfterChange, type Subject } from '@/services/changes';
import { getAllDbData, getAllDbDataLogs, getFullImageDbData, syncPendingLogs } from '@/services/offline';
import { useAppDispatch } from '@/store';
import { actionTypes } from '@/store/actionTypes';

/** Several writes come together: their table is read once for all of them. */
const readDelay = 500;
const syncInterval = 4000;

const warn = (error: Error) => console.warn('The stored captures could not be read', error.message);

/**
 * Reads a table at the start and after each change. A failed read leaves the last rows. Gives what reads them at once
 * and tells their number.
 */
function useRows(read: () => Promise<object[]>, rowsKind: 'UPDATE_OFFLINE_DATA' | 'UPDATE_DB_DATA_LOGS', table: Subject) {
  const dispatch = useAppDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const readRows = useCallback(async () => {
    const payload = await read();
    dispatch({ type: rowsKind, payload });
    return payload.length;
  }, [dispatch, read, rowsKind]);

  useEffect(() => void readRows().catch(warn), [readRows]);
  useReloadAfterChange(table, () => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      readRows().catch(warn);
    }, readDelay);
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return readRows;
}

/** Changes each time the person comes back to the app. */
function useReturns() {
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useEffect(() => appControl.onStateChange((state) => state === 'active' && countReturn()), []);
  return returns;
}

/**
 * Sends what waits at the start, whenever there is a network again and when the person comes back, as a service that
 * failed may work by then; at most once in the interval.
 */
function useSync(isOffline: boolean, readUnsent: () => Promise<number>) {
  const dispatch = useAppDispatch();
  const returns = useReturns();
  const nextStart = useRef(0);
  const isFirst = useRef(true);

  useEffect(() => {
    const sync = async () => {
      nextStart.current = performance.now() + syncInterval;
      const unsent = await readUnsent();
      if (unsent > 0) dispatch({ type: actionTypes.DATA_SYNC_IN_PROCESS, payload: 'LOADING' });
      else if ((await getFullImageDbData()).length === 0) return;
      await syncPendingLogs('home');
      await readUnsent(); // another window of the browser may have sent them
    };
    // At the start nobody knows yet whether there is a network: the sync finds out.
    if (isOffline && !isFirst.current) return;
    isFirst.current = false;
    const timer = setTimeout(() => sync().catch(warn), Math.max(0, nextStart.current - performance.now()));
    return () => clearTimeout(timer);
  }, [dispatch, isOffline, readUnsent, returns]);
}

/** Keeps the rows that the banners and the two lists show, and sends what waits. The home tab does it for everybody. */
export function useStoredCaptures(isOffline: boolean) {
  const readUnsent = useRows(getAllDbData, actionTypes.UPDATE_OFFLINE_DATA, 'pendingCaptures');
  useRows(getAllDbDataLogs, actionTypes.UPDATE_DB_DATA_LOGS, 'refusedCaptures');
  useSync(isOffline, readUnsent);
}
