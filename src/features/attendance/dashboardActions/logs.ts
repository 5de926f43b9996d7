import { request } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { SiteLogs } from '@/store/types';
import { daysAroundToday, logsCall, type Days } from '../marking/dayRequests';

interface LogsRequest extends Partial<Days> {
  key?: string;
}

/** Loads the logs, from yesterday to tomorrow unless said. */
export const getTodayTomorrowLogs =
  ({
    startDate = daysAroundToday().startDate,
    endDate = daysAroundToday().endDate,
    key,
  }: LogsRequest = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      request<SiteLogs[]>({
        ...logsCall({ startDate, endDate }),
        key: key || 'today',
        kinds: {
          load: actionTypes.DASHBBOARD_LOAD,
          data: actionTypes.TOD_TOM,
          error: actionTypes.DASHBBOARD_LOAD_ERROR,
        },
        hasClient: true,
        toPayload: (logs) => ({ logs, reports: logs.map(({ siteId, reports }) => ({ ...reports, siteId })) }),
      }),
    );
  };
