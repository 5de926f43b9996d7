/*
 * Holds what the marking screen can offer, the captures last read and whether a sync is under way.
 * Each action type is mapped to the one field it fills. Until a first read both capture lists are
 * missing, not empty.
 */
import { tableReducer } from '../tableReducer';
import type { CaptureRow, Shift, Site, SiteRole } from '../types';

interface AttendanceSelectionState {
  /** What the marking screen offers. */
  data: { siteArray: Site[]; shiftArray: Shift[]; roleArray: SiteRole[] };
  /** The unsent and the refused captures, as last read. */
  offlineDataArr?: CaptureRow[];
  offlineDataArrLogs?: CaptureRow[];
  dataSync: 'LOADING' | 'DONE';
}

const initial: AttendanceSelectionState = {
  data: { siteArray: [], shiftArray: [], roleArray: [] },
  dataSync: 'DONE',
};

export const attendanceSelection = tableReducer<AttendanceSelectionState>(initial, {
  UPDATE_TAVREL_DATA: 'data',
  UPDATE_OFFLINE_DATA: 'offlineDataArr',
  UPDATE_DB_DATA_LOGS: 'offlineDataArrLogs',
  DATA_SYNC_IN_PROCESS: 'dataSync',
});
