import { config } from '@/platform/config';
import { dayjs, toDay } from '@/services/dates';
import { addressOf, request } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { Day, SiteLogs } from '@/store/types';

interface LogsRequest {
  startDate?: Day;
  endDate?: Day;
  key?: string;
}

/** Loads the logs, from yesterday to tomorrow unless said. */
export const getTodayTomorrowLogs =
  ({
    startDate = toDay(dayjs().subtract(1, 'day')),
    endDate = toDay(dayjs().add(1, 'day')),
    key,
  }: LogsRequest = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      request<SiteLogs[]>({
        transaction: 'Today tomorrow logs',
        key: key || 'today',
        kinds: {
          load: actionTypes.DASHBBOARD_LOAD,
          data: actionTypes.TOD_TOM,
          error: actionTypes.DASHBBOARD_LOAD_ERROR,
        },
        url: addressOf(config.BASE_TAVREL_URL)`/emp/logs-info?startDate=${startDate}&endDate=${endDate}`,
        hasClient: true,
        toPayload: (logs) => ({ logs, reports: logs.map(({ siteId, reports }) => ({ ...reports, siteId })) }),
      }),
    );
  };
