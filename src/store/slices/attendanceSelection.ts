import { tableReducer } from '../tableReducer';
import type { FeatureRecord, Shift, Site, SiteRole } from '../types';

export interface AttendanceSelectionState {
  /** What the marking screen offers. */
  data: { siteArray: Site[]; shiftArray: Shift[]; roleArray: SiteRole[] };
  /**
   * Change markers of the tables of unsent and of refused captures: a word, a blank and the time.
   * Whoever shows a table reads it again when its marker changes.
   */
  updateDBData: string;
  updateDBDataLogs: string;
  /** Their rows as last read. */
  offlineDataArr?: FeatureRecord[];
  offlineDataArrLogs?: FeatureRecord[];
  dataSync: 'LOADING' | 'DONE';
}

const initial: AttendanceSelectionState = {
  data: { siteArray: [], shiftArray: [], roleArray: [] },
  updateDBData: '',
  updateDBDataLogs: '',
  dataSync: 'DONE',
};

export const attendanceSelection = tableReducer<AttendanceSelectionState>(initial, {
  UPDATE_TAVREL_DATA: 'data',
  UPDATE_DB_DATA: 'updateDBData',
  UPDATE_OFFLINE_DATA: 'offlineDataArr',
  // For the refused captures the two names are crossed, and every sender relies on it.
  UPDATE_OFFLINE_DATA_LOGS: 'updateDBDataLogs',
  UPDATE_DB_DATA_LOGS: 'offlineDataArrLogs',
  DATA_SYNC_IN_PROCESS: 'dataSync',
});
