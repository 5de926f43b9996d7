import { config } from '@/platform/config';
import { dayjs, readDate, toDay } from '@/services/dates';
import { addressOf, dropAnswers, part, readEntries, readList, request, send, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgId } from '@/store/selectors';
import type { Day, DayReport, Log, MonthSummary, Period, SiteLogs, Tenure } from '@/store/types';
import { isCurrentPeriod } from './tab/periods';

const tavrel = addressOf(config.BASE_TAVREL_URL);

const readSites = (answer: unknown): SiteLogs[] =>
  readList<SiteLogs>(answer, 'siteId').map((site) => ({
    ...site,
    logs: readEntries<Log>(site.logs ?? [], 'loginTime'),
    reports: readEntries<DayReport>(site.reports ?? [], 'date', 'status'),
  }));

const logsUrl = (startDate: Day, endDate: Day, empId: string) => {
  const period = tavrel`/emp/logs-info?startDate=${startDate}&endDate=${endDate}`;
  return empId ? period + part`&empId=${empId}` : period;
};

/** The logs around a login, as the service has them now: at night its day can be another than the phone's. */
export async function fetchLogsBeside(loginTime: string, empId: string): Promise<Log[]> {
  const login = readDate(loginTime) ?? dayjs();
  const [dayBefore, dayAfter] = [login.subtract(1, 'day'), login.add(1, 'day')].map(toDay);
  const { data } = await send<unknown>({ url: logsUrl(dayBefore, dayAfter, empId), hasClient: true });
  return readSites(data).flatMap(({ logs = [] }) => logs);
}

interface LogsQuestion {
  startDate: Day;
  endDate: Day;
  type: Tenure;
  key?: 'logs' | 'refreshLogs';
  /** A team member; the signed-in person when empty. */
  empId?: string;
}

/** The logs of a period by site. Those of anybody else leave the store at once. */
export const getEmpLogs =
  ({ startDate, endDate, type, key = 'logs', empId = '' }: LogsQuestion): AppThunk<Promise<Outcome<unknown>>> =>
  (dispatch) => {
    dispatch({ type: actionTypes.LOGS_OWNER, payload: empId, tenure: type });
    // Drops the other tab's load: its answer would end this one's loading flag. That tab loads again when it's opened.
    dropAnswers('logs', type === 'week' ? 'month' : 'week');
    return dispatch(
      request({
        transaction: 'Logs info',
        key,
        kinds: { load: actionTypes.LOGS_LOAD, data: actionTypes.LOGS, error: actionTypes.LOGS_ERROR },
        url: logsUrl(startDate, endDate, empId),
        hasClient: true,
        toPayload: readSites,
        tenure: type,
        record: 'logs',
      }),
    );
  };

/** Keeps the period that a tab shows, for as long as the app runs. The current one isn't kept: it moves on with the days. */
export const setLogsState = (type: Tenure, period: Period) => ({
  type: actionTypes.SET_LOGS_STATE,
  payload: isCurrentPeriod(period, type) ? undefined : period,
  tenure: type,
});

interface SummaryQuestion {
  empId: string;
  key?: string;
}

/** How many days of this month a team member was present, absent or there for half the day. */
export const getAttendanceSummary =
  ({ empId, key = 'empTavrelSummary' }: SummaryQuestion): AppThunk<Promise<Outcome<Partial<MonthSummary>>>> =>
  (dispatch, getState) =>
    dispatch(
      request({
        transaction: 'Attendance Summary',
        key,
        kinds: {
          load: actionTypes.EMP_ATTENDANCE_SUMMARY_LOAD,
          data: actionTypes.EMP_ATTENDANCE_SUMMARY_DATA,
          error: actionTypes.EMP_ATTENDANCE_SUMMARY_ERROR,
        },
        url: tavrel`/org/${selectOrgId(getState())}/emp/${empId}/log-stats/currentMonth`,
        hasClient: true,
        toPayload: (answer: Partial<MonthSummary>) => ({ ...answer, empId }),
        record: 'empAttendanceSummary',
      }),
    );
