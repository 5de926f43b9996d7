import { useContext, useMemo, useState } from 'react';
import { dayjs, toDay } from '@/services/dates';
import { useToday } from '@/services/dates/useToday';
import { getOrgConfig } from '@/services/user';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { Period, SiteLogs, Tenure } from '@/store/types';
import { formatLogsToSection } from '../days/formatLogsToSection';
import { getEmpLogs, setLogsState } from '../service';
import { currentPeriod, stepPeriod } from './periods';

const none: SiteLogs[] = [];

/** The logs of one tab: its period lives in the store, so that the tab shows it again when it is opened anew. */
export function useLogs(type: Tenure, empId: string) {
  const dispatch = useAppDispatch();
  const { isConnected } = useContext(DeviceContext);
  const today = useToday();
  const current = useMemo(() => currentPeriod(type, dayjs(today)), [type, today]);
  const period = useAppSelector(({ logs }) => logs.logState[type]) ?? current;
  const known = useAppSelector(({ logs }) => (logs.logsOwner[type] === empId ? logs.logs[type] : undefined));
  const siteLogs = known ?? none;
  const isLoading = useIsLoading('logs', 'logs');
  const isRefreshing = useIsLoading('logs', 'refreshLogs');

  const load = ({ startDate, endDate }: Period, key?: 'logs' | 'refreshLogs') =>
    void dispatch(getEmpLogs({ startDate: toDay(startDate), endDate: toDay(endDate), type, empId, key }));

  return {
    period,
    siteLogs,
    ...useDays(siteLogs, period, type),
    isLoading: isLoading || isRefreshing || !known,
    isRefreshing: isRefreshing && isConnected,
    error: useErrorOf('logs', 'logs'),
    refreshError: useErrorOf('logs', 'refreshLogs'),

    open: () => load(period),
    /** To the next or the last period; without a network its days can't come. Tells whether it has moved. */
    step(step: 1 | -1): boolean {
      if (isLoading) return false;
      const next = stepPeriod(period, type, step);
      dispatch(setLogsState(type, next));
      if (isConnected) load(next);
      return true;
    },
    refresh(key: 'logs' | 'refreshLogs') {
      void dispatch(getOrgConfig());
      load(period, key);
    },
  };
}

/** The days of the period that was loaded. Without a network the tab can show a later one. */
function useDays(siteLogs: SiteLogs[], period: Period, type: Tenure) {
  const [loaded, setLoaded] = useState({ siteLogs, period });
  if (loaded.siteLogs !== siteLogs) setLoaded({ siteLogs, period });
  const language = dayjs.locale();
  return useMemo(
    () => ({ language, ...formatLogsToSection(loaded.siteLogs, loaded.period.startDate, loaded.period.endDate, type) }),
    [loaded, type, language],
  );
}
