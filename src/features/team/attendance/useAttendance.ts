/*
 * Holds the state behind the list of people: which metric is selected, what is asked of the
 * service for it, and what has come back. The metric is turned into a question, and that question
 * both sends the request and finds its answer in the store. Paging and searching extend the same
 * question, so they stay within the selected metric, place and day.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useReloadAfterChange } from '@/services/changes';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { TeamEmployeeRow } from '@/store/types';
import {
  attendanceOf,
  getEmpAttendanceList,
  getEmpTavrelMetrics,
  metricsOf,
  resetAttendanceSearch,
} from '../service/figures';
import { hasFurtherPage } from '../shared/memberRows';
import { loadsOf, useAnswer } from '../shared/useAnswer';
import { useSearch } from '../shared/useSearch';
import { countOf, metricsFor, type Metric } from './metrics';

/** The figures of a site or shift on a day, the people behind one of them, and a search among those. */
export function useAttendance(isToday: boolean) {
  const dispatch = useAppDispatch();
  const { status, siteShiftDetails, isSite, selectedDate: date } = useParams<'TeamAttendance'>();
  const { siteId, siteName, shiftName = '', _id: shiftId } = siteShiftDetails;
  const place = { siteId, siteName, isSite, shiftId, date, isToday };
  const statuses = metricsFor(isToday);
  // The route's `status` is matched against `type`, which is what the tile sent. A word unknown
  // for this day falls back to the first metric.
  const [selected, setSelected] = useState(() => statuses.find(({ type }) => type === status) ?? statuses[0]);
  const metrics = useAnswer('empTavrelMetrics', metricsOf(place)).value;

  // Sends the service's word, not the field's name: today's "MISSED_PUNCH" asks for
  // "ACTIVE_WORKER". The shift is named only when the page is about one.
  const questionOf = (metric: Metric) => ({
    date,
    updatedPayload: { siteId, status: [metric.status] as const, ...(!isSite && { shiftId }) },
  });
  const question = questionOf(selected);
  // Takes the metric as an argument because `selected` still holds the old one in the render in
  // which `select` runs.
  const load = (metric: Metric, key?: 'refresh') => void dispatch(getEmpAttendanceList({ ...questionOf(metric), key }));
  const loadMetrics = () => void dispatch(getEmpTavrelMetrics({ ...place, key: 'refresh' }));
  // The people and the counts are reloaded together, since the count also decides whether there
  // are more pages.
  const reload = () => {
    load(selected, 'refresh');
    loadMetrics();
  };
  useReloadAfterChange('team', reload);

  const attributes = { Date_selected: date, Site_selected: siteName, ...(!isSite && { Shift_selected: shiftName }) };
  // An effect event sees the current values without being a dependency, so the effect below can
  // run just once, on mounting.
  const onOpen = useEffectEvent(() => {
    const name = isSite ? 'ZV_teams_landed_site_employee_list' : 'ZV_teams_landed_shift_employee_list';
    createEvent(name, { ...attributes, Metric_selected: status });
    load(selected);
    if (!metrics) loadMetrics(); // the day has ended on this page
  });
  useEffect(() => onOpen(), []);
  const select = (metric: Metric) => {
    setSelected(metric);
    load(metric);
    const name = isSite ? 'ZV_teams_site_metric_change' : 'ZV_teams_shift_metric_change';
    createEvent(name, { ...attributes, Metric_selected: metric.type });
  };

  const people = useAnswer('empTavrelList', attendanceOf(question));
  const rows: TeamEmployeeRow[] = people.value ?? [];
  // Counts as 1 until the store holds a number, so the first further page asked for is 2.
  const lastPage = useAppSelector(({ team }) => team.empTavrelListPageNumber ?? 1);

  const search = useSearch({
    search: (searchedText) => void dispatch(getEmpAttendanceList({ ...question, searchedText })),
    reset: () => dispatch(resetAttendanceSearch()),
  });
  const { searchedText } = search;
  // Looks for the answer to the same question with the typed text added. With no text, `found` is
  // left undefined below.
  const found = useAnswer('empSearchTavrelList', attendanceOf({ ...question, searchedText }));

  return {
    placeName: isSite ? siteName : `${shiftName} < ${siteName}`,
    figures: { statuses, selected: selected.type, metrics, onPress: select },
    list: {
      ...loadsOf(people),
      rows,
      // Loads the people alone and not as a refresh, unlike `onRefresh`, which also renews the
      // counts.
      onLoad: () => load(selected),
      onRefresh: reload,
      hasMore: hasFurtherPage(countOf(metrics, selected), rows, lastPage),
      isLoadingMore: useIsLoading('team', 'empTavrelListLoadMore'),
      moreError: useErrorOf('team', 'empTavrelListLoadMore'),
      onMore() {
        // The key sets this load apart from the first one, so its progress and its error show up
        // under `isLoadingMore` and `moreError`.
        const next = { key: 'empTavrelListLoadMore', pageNumber: lastPage + 1, isLoadMore: true };
        void dispatch(getEmpAttendanceList({ ...question, ...next }));
      },
    },
    search,
    found: searchedText ? found : undefined,
  };
}
