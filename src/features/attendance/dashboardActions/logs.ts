/*
 * Loads the shift logs of a span of days into the store, each site's reports beside them, and then
 * passes them on to correct the running shift.
 */
import { crashReports } from '@/platform/crashReports';
import { request } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { daysAroundToday, logsCall, readLogs, type Days } from '../marking/dayRequests';
import { hearLogs } from '../marking/shift';

interface LogsRequest extends Partial<Days> {
  key?: string;
}

/** Loads the logs, from yesterday to tomorrow unless said, and puts the phone's record of the running shift right. */
export const getTodayTomorrowLogs =
  ({
    startDate = daysAroundToday().startDate,
    endDate = daysAroundToday().endDate,
    key,
  }: LogsRequest = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Called before the request goes out, so that it starts from the state before the answer.
    const hear = hearLogs();
    const outcome = await dispatch(
      request({
        ...logsCall({ startDate, endDate }),
        key: key || 'today',
        record: 'logs around today',
        kinds: {
          load: actionTypes.DASHBBOARD_LOAD,
          data: actionTypes.TOD_TOM,
          error: actionTypes.DASHBBOARD_LOAD_ERROR,
        },
        hasClient: true,
        toPayload: (body: unknown) => {
          const logs = readLogs(body);
          return { logs, reports: logs.map(({ siteId, reports }) => ({ ...reports, siteId })) };
        },
      }),
    );
    // A failed or overtaken request ends here, as its logs must not touch the phone's record.
    if (!('answer' in outcome) || outcome.isOvertaken) return;
    const { logs } = getState().dashboard;
    // An empty list changes nothing either. A failure is reported instead of thrown, since the
    // logs are already loaded.
    if (logs.length) await hear(logs).catch(crashReports.captureException);
  };
