/*
 * Holds the picked period and provides its roster from the store. A new range triggers a load, and
 * the stored sites are grouped by day and narrowed to that range. Known sections stay visible
 * while a load runs or after it fails.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { dayjs, toDay, type Dayjs } from '@/services/dates';
import { useToday } from '@/services/dates/useToday';
import { useAppDispatch, useAppSelector } from '@/store';
import type { Tenure } from '@/store/types';
import { useLoads } from '@/ui/kit/page/useLoads';
import { formatRosterData, getRosterData } from './rosterData';

const rangeOf = (type: Tenure, date: Dayjs) =>
  type === 'week' ? { startDate: date.startOf('week'), endDate: date.endOf('week') } : { startDate: date, endDate: date };

/** The roster of the picked week or day, and of no other. It is loaded at each pick. */
export function useRoster(type: Tenure) {
  const dispatch = useAppDispatch();
  const [picked, pick] = useState<Dayjs>();
  const today = useToday();
  // The memo keeps the range's identity between renders, as the effect below loads whenever it
  // changes. Until something is picked, the start of the current week is used.
  const range = useMemo(() => rangeOf(type, picked ?? dayjs(today).startOf('week')), [type, picked, today]);
  const [startDate, endDate] = [toDay(range.startDate), toDay(range.endDate)];
  const load = () => void dispatch(getRosterData({ startDate, endDate, key: type, type }));
  const loadPicked = useEffectEvent(load);
  useEffect(() => loadPicked(), [range]);

  const sites = useAppSelector(({ roster }) => roster.rosterData[type]);
  const { rosterLogs, shiftList } = useMemo(() => formatRosterData(sites), [sites]);
  // The store may still hold the answer for an earlier pick of this type. Both ends of the range
  // are included.
  const sections = rosterLogs.filter(({ date }) => date >= startDate && date <= endDate);

  const { isLoading, error } = useLoads('roster', { first: type });
  // With sections to show, an error is passed on as a failed refresh; without them it takes the
  // place of the list.
  const isKnown = sections.length > 0;
  return {
    range,
    pick,
    sections,
    shiftList,
    load: {
      isLoading: isLoading && !isKnown,
      error: isKnown ? undefined : error,
      refreshError: isKnown ? error : undefined,
      onLoad: load,
    },
  };
}
