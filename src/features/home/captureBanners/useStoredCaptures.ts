import { useCallback, useEffect, useRef } from 'react';
import { getAllDbData, getAllDbDataLogs, syncPendingLogs } from '@/services/offline';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes, type ActionType } from '@/store/actionTypes';

/** Several writes come together: their table is read once for all of them. */
const readDelay = 500;
const syncInterval = 4000;

const warn = (error: Error) => console.warn('The stored captures could not be read', error.message);

/** Reads a table at the start and after each change of its marker. A failed read leaves the last rows. */
function useRows(read: () => Promise<object[]>, rowsKind: ActionType, marker: string) {
  const dispatch = useAppDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const readRows = useCallback(() => {
    timer.current = undefined;
    read().then((payload) => dispatch({ type: rowsKind, payload }), warn);
  }, [dispatch, read, rowsKind]);

  useEffect(readRows, [readRows]);
  useEffect(() => {
    if (marker) timer.current ??= setTimeout(readRows, readDelay);
  }, [marker, readRows]);
  useEffect(() => () => clearTimeout(timer.current), []);
}

/** Sends what waits at the start and whenever there is a network again, at most once in the interval. */
function useSync(isOffline: boolean) {
  const dispatch = useAppDispatch();
  const nextStart = useRef(0);
  const isFirst = useRef(true);

  useEffect(() => {
    const sync = async () => {
      nextStart.current = performance.now() + syncInterval;
      if ((await getAllDbData()).length === 0) return;
      dispatch({ type: actionTypes.DATA_SYNC_IN_PROCESS, payload: 'LOADING' });
      void syncPendingLogs('home');
    };
    // At the start nobody knows yet whether there is a network: the sync finds out.
    if (isOffline && !isFirst.current) return;
    isFirst.current = false;
    const timer = setTimeout(() => sync().catch(warn), Math.max(0, nextStart.current - performance.now()));
    return () => clearTimeout(timer);
  }, [dispatch, isOffline]);
}

/** Keeps the rows that the banners and the two lists show, and sends what waits. The home tab does it for everybody. */
export function useStoredCaptures(isOffline: boolean) {
  const { updateDBData, updateDBDataLogs } = useAppSelector(({ tavrelrvReducer }) => tavrelrvReducer);
  useRows(getAllDbData, actionTypes.UPDATE_OFFLINE_DATA, updateDBData);
  useRows(getAllDbDataLogs, actionTypes.UPDATE_DB_DATA_LOGS, updateDBDataLogs);
  useSync(isOffline);
}
