import { request } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { daysAroundToday, logsCall, readLogs, type Days } from '../marking/dayRequests';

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
      request<unknown>({
        ...logsCall({ startDate, endDate }),
        key: key || 'today',
        kinds: {
          load: actionTypes.DASHBBOARD_LOAD,
          data: actionTypes.TOD_TOM,
          error: actionTypes.DASHBBOARD_LOAD_ERROR,
        },
        hasClient: true,
        toPayload: (body) => {
          const logs = readLogs(body);
          return { logs, reports: logs.map(({ siteId, reports }) => ({ ...reports, siteId })) };
        },
      }),
    );
  };
