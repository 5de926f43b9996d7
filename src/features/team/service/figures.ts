/*
 * Loads the attendance figures of a site or shift for one day, and the people who make up one of
 * those figures. Each getter builds its address from the state and gives ask the record to fill,
 * the question and the request to run. The question is cut down from the options, so what doesn't
 * belong to it, such as paging, stays out. The list and the search of people share one getter, and
 * a non-empty searchedText decides which record, action and default key are used.
 */
import { part, send, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgConfig } from '@/store/selectors';
import type { Day, Metrics, TeamEmployeeRow } from '@/store/types';
import { ask, attendance, emptyRecord, kindsOf, type Keyed, type Paged } from './ask';
import { attendanceKeys, fetchRows, joinPage } from './rows';

interface MetricsQuestion extends Keyed {
  date: Day;
  isToday: boolean;
  siteId: string;
  siteName?: string;
  /** The whole site, else one shift of it. */
  isSite: boolean;
  shiftId?: string;
}

/** What the figures are asked about. Those of a day are others once it has passed. */
export const metricsOf = ({ date, isToday, siteId, isSite, shiftId }: Omit<MetricsQuestion, 'key' | 'siteName'>) => ({
  date,
  isToday,
  siteId,
  shiftId: isSite ? undefined : shiftId,
});

/** How many people of a site or shift were there on a day, late, absent and so on. */
export const getEmpTavrelMetrics =
  ({ key = 'teamTavrelMetrics', ...of }: MetricsQuestion): AppThunk<Promise<Outcome<Metrics>>> =>
  (dispatch, getState) => {
    // siteName is used in the body alone: metricsOf picks its fields by name and so leaves it out
    // of the question.
    const { date, isToday, siteId, siteName, isSite, shiftId } = of;
    const isHierarchialView = selectOrgConfig(getState()).isHierarchicalViewEnabled ?? false; // spelt so
    // The two addresses below take differently shaped bodies. For site "north" and shift "day",
    // today sends siteId "north" and shiftId "day", while another day sends locations ["north"]
    // and shiftIds ["day"]. When the whole site is meant, spreading false adds nothing, so the
    // shift field is absent.
    const body = isToday
      ? { siteId, ...(!isSite && { shiftId }) }
      : {
          locations: [siteId],
          siteNames: [siteName],
          isSupervisor: 'true',
          isHierarchialView,
          isFendraApp: true,
          ...(!isSite && { shiftIds: [shiftId] }),
        };
    // isToday picks the path here as it picked the body above; the two choices have to change
    // together.
    const url = `${attendance(getState())}${isToday ? '/metrics' : '/logs/stats'}${part`?date=${date}&isFendraApp=true`}`;
    return dispatch(
      ask({
        key,
        kinds: kindsOf('EMP_TAVREL_METRICS'),
        record: 'empTavrelMetrics',
        question: metricsOf(of),
        // An answer without data becomes an empty object, so the record holds an object whose
        // figures are missing.
        ask: async () => (await send<Metrics | undefined>({ method: 'POST', url, body, hasClient: true })).data ?? {},
      }),
    );
  };

/** The people behind one figure. */
interface AttendanceFilter {
  siteId: string;
  /**
   * A tuple of one: a request is for the people of a single status.
   */
  status: readonly [string];
  shiftId?: string;
}

interface AttendanceQuestion extends Paged {
  date: Day;
  updatedPayload: AttendanceFilter;
  searchedText?: string;
}

/** What a list of people is asked about. */
export const attendanceOf = ({
  date,
  updatedPayload,
  searchedText,
}: Pick<AttendanceQuestion, 'date' | 'updatedPayload' | 'searchedText'>) => ({
  date,
  ...updatedPayload,
  searchedText: searchedText || undefined,
});

export const getEmpAttendanceList =
  (options: AttendanceQuestion): AppThunk<Promise<Outcome<TeamEmployeeRow[]>>> =>
  (dispatch, getState) => {
    // isLoadMore isn't derived from pageNumber. A caller who wants page 2 added has to pass both,
    // else joinPage replaces the list with it.
    const { date, updatedPayload, pageNumber = 1, isLoadMore = false, searchedText = '' } = options;
    // A key from the caller overrides this default, but the record and the action still follow the
    // text.
    const { key = searchedText ? 'empSearchAttendanceList' : 'empAttendanceList' } = options;
    const list = searchedText ? 'empSearchTavrelList' : 'empTavrelList';
    const which = searchedText ? part`&key=${searchedText}` : part`&pageNumber=${pageNumber}&pageSize=10`;
    const url = `${attendance(getState())}/metrics/employee-list${part`?date=${date}`}${which}`;
    return dispatch(
      ask({
        key,
        kinds: kindsOf('EMP_TAVREL_LIST', searchedText ? actionTypes.EMP_TAVREL_SEARCH_LIST_DATA : actionTypes.EMP_TAVREL_LIST_DATA),
        record: list,
        question: attendanceOf(options),
        isFurtherPage: isLoadMore,
        ask: () => fetchRows({ method: 'POST', url, body: updatedPayload, requiredKeys: attendanceKeys }),
        // The stored rows come from the state given to toPayload, not from the one the address was
        // built from. With 10 rows stored, a further page of 4 makes 14.
        toPayload: (rows, { team }) => joinPage(rows, team[list], pageNumber, isLoadMore),
      }),
    );
  };

/** Empties the results, also of a search that is on its way. */
export const resetAttendanceSearch = () =>
  emptyRecord('empSearchTavrelList', {
    type: actionTypes.EMP_TAVREL_SEARCH_LIST_DATA,
    key: 'empSearchAttendanceList',
    payload: { formattedData: [], pageNumber: 1 },
  });
