import { useCallback, useEffect, useRef } from 'react';
import { warn } from '@/platform/warn';
import { useReloadAfterChange, type Subject } from '@/services/changes';
import { getAllDbData, getAllDbDataLogs } from '@/services/offline';
import { useAppDispatch } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { CaptureRow } from '@/store/types';

/** In ms. Several writes come close together, so the table is read once after them. */
const readDelay = 500;

const warnOfCaptures = (error: unknown) => warn('The stored captures could not be read', error);

/** Reads a table at the start and after each change. A failed read leaves the last rows. */
function useRows(read: () => Promise<CaptureRow[]>, rowsKind: 'UPDATE_OFFLINE_DATA' | 'UPDATE_DB_DATA_LOGS', table: Subject) {
  const dispatch = useAppDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const readRows = useCallback(async () => {
    dispatch({ type: rowsKind, payload: await read() });
  }, [dispatch, read, rowsKind]);

  useEffect(() => void readRows().catch(warnOfCaptures), [readRows]);
  useReloadAfterChange(table, () => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      readRows().catch(warnOfCaptures);
    }, readDelay);
  });
  useEffect(() => () => clearTimeout(timer.current), []);
}

/** Keeps the rows that the banners and the two lists show. The home tab does it for everybody. */
export function useStoredCaptures() {
  useRows(getAllDbData, actionTypes.UPDATE_OFFLINE_DATA, 'pendingCaptures');
  useRows(getAllDbDataLogs, actionTypes.UPDATE_DB_DATA_LOGS, 'refusedCaptures');
}
