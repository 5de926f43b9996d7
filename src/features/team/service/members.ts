/*
 * Counts and lists the active members under a manager, and those among them whose face
 * registration is pending. The counts and the first list go through ask and are kept in a record,
 * while the pages made by pageOf return their rows straight to the caller. Both kinds of list
 * fetch their rows through fetchRows and then start a count of reportees for the people they got.
 * Filters and manager become part of the address, and the request body is a fixed query.
 */
import { part, type Outcome } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgConfig, selectOrgId } from '@/store/selectors';
import type { TeamEmployeeRow } from '@/store/types';
import type { FilterTags } from '../types';
import { ask, employeeQueryBody, employees, kindsOf, reportingTo, tagsIn, type Keyed } from './ask';
import { fetchCount } from './counts';
import { getEmployeesReporteeCountList } from './reportees';
import { employeeKeys, fetchRows } from './rows';

/**
 * These thunks resolve to an Outcome, which holds either an answer or an error, so callers have to
 * look which one it is.
 */
type Rows = AppThunk<Promise<Outcome<TeamEmployeeRow[]>>>;
type Count = AppThunk<Promise<Outcome<number>>>;

/**
 * Both levels are spread into new objects, so the shared employeeQueryBody keeps its own tavrel
 * part for the other queries.
 */
const facePendingBody = { tavrel: { ...employeeQueryBody.tavrel, faceReg: ['PENDING'] } };

/** Whose people are meant, and how they are narrowed. */
export interface MembersQuestion {
  filterTags?: FilterTags;
  /** Their manager; oneself unless said. */
  reprteeId?: string;
}

/**
 * The literal "POST" type has to be kept, since a plain string would be too wide for a method when
 * the object is spread into a call.
 */
const post = (url: string, body: object = employeeQueryBody) => ({ method: 'POST' as const, url, body });

export const getEmployeeCount =
  ({ key = 'teamEmpCount', ...question }: Keyed & MembersQuestion): Count =>
  (dispatch, getState) => {
    const state = getState();
    // For the roles guard and cleaner and the site north, tagsIn adds
    // "&function=guard%2Ccleaner&location=north". It brings its own "&", so it has to follow a
    // first parameter.
    const query = `?isActive=true${tagsIn(question.filterTags)}&isCount=true&isFendraApp=true`;
    const url = `${employees(state)}/employees${query}${reportingTo(state, question.reprteeId)}`;
    return dispatch(
      ask({ key, kinds: kindsOf('EMP_COUNT'), record: 'totalEmpCount', question, ask: () => fetchCount(post(url)) }),
    );
  };

/**
 * Starts the count of reportees for rows that have just come. It isn't awaited, so the list
 * doesn't wait for it, and without the hierarchical view nothing is asked.
 */
const countReportees =
  (rows: TeamEmployeeRow[], isLoadMore: boolean): AppThunk =>
  (dispatch, getState) => {
    if (!selectOrgConfig(getState()).isHierarchicalViewEnabled) return;
    // A further page has a key of its own, which keeps its progress and errors apart from those of
    // the first page.
    const key = isLoadMore ? 'reporteeCountListLoadMore' : 'reporteeCountList';
    const orgId = selectOrgId(getState()) ?? '';
    void dispatch(getEmployeesReporteeCountList({ key, orgId, empIds: rows.map(({ empId }) => empId) }));
  };

/**
 * Shared by the first list and the later pages, so both ask for the same details. Page 1 with size
 * 4 gives "&pageNumber=1&pageSize=4" between the filters and the manager.
 */
const fetchMembers = (state: RootState, { filterTags, reprteeId }: MembersQuestion, pageNumber: number, pageSize: number) => {
  const pages = part`&pageNumber=${pageNumber}&pageSize=${pageSize}&allDetails=true&isFendraApp=true`;
  const url = `${employees(state)}/employees?isActive=true${tagsIn(filterTags)}${pages}${reportingTo(state, reprteeId)}`;
  return fetchRows({ ...post(url), requiredKeys: employeeKeys });
};

interface FirstMembers extends Keyed, MembersQuestion {
  pageSize?: number;
  isCallReporteesCountList?: boolean;
}

/** The first of the active members. Under the key "reporteesEmpList" it is the list that a profile shows. */
export const getEmployeeList =
  (options: FirstMembers = {}): Rows =>
  async (dispatch, getState) => {
    const { key = 'teamEmpList', pageSize = 10, isCallReporteesCountList = true, filterTags, reprteeId } = options;
    // The key does more than name the request: it also picks the action and the record. Any other
    // key fills employeeList.
    const isOfProfile = key === 'reporteesEmpList';
    const question = { filterTags, reprteeId };
    const outcome = await dispatch(
      ask({
        key,
        kinds: kindsOf('EMP_LIST', isOfProfile ? actionTypes.REPORTEES_LIST_DATA : actionTypes.EMP_LIST_DATA),
        record: isOfProfile ? 'reporteesList' : 'employeeList',
        question,
        ask: () => fetchMembers(getState(), question, 1, pageSize),
      }),
    );
    // A failed outcome has no answer and so no rows to count for. The count starts only after ask
    // has finished with the list.
    if (isCallReporteesCountList && 'answer' in outcome) dispatch(countReportees(outcome.answer, false));
    return outcome;
  };

type Page = (question: MembersQuestion, pageNumber: number) => AppThunk<Promise<TeamEmployeeRow[]>>;

/**
 * Turns a way of fetching into a thunk for one page. Nothing is stored but the reportee counts:
 * the caller keeps the rows, and has to handle a rejection, because a failing fetch is not turned
 * into an Outcome here.
 */
const pageOf =
  (fetchPage: (state: RootState, question: MembersQuestion, pageNumber: number) => Promise<TeamEmployeeRow[]>): Page =>
  (question, pageNumber) =>
  async (dispatch, getState) => {
    const rows = await fetchPage(getState(), question, pageNumber);
    // Page 1 counts under the key of a first list and page 2 onwards under the key for loading
    // more.
    dispatch(countReportees(rows, pageNumber > 1));
    return rows;
  };

/** A page of all active members. */
export const getEmployeePage = pageOf((state, question, pageNumber) => fetchMembers(state, question, pageNumber, 10));

interface PendingQuestion {
  filterTags?: FilterTags;
}

/** How many members have no face yet. */
export const getPendingFaceRegCount =
  ({ key = 'faceRegPendingCount', filterTags }: Keyed & PendingQuestion = {}): Count =>
  (dispatch, getState) => {
    // The pending state is asked for twice, in the address here and in facePendingBody; a change
    // to one needs the other.
    const query = `?isActive=true&faceRegistration=PENDING${tagsIn(filterTags)}&isCount=true&isFendraApp=true`;
    const url = `${employees(getState())}/employees${query}${reportingTo(getState())}`;
    return dispatch(
      ask({
        key,
        kinds: kindsOf('FACE_REG_PENDING_COUNT'),
        record: 'totalFaceRegPendingCount',
        question: { filterTags },
        ask: () => fetchCount(post(url, facePendingBody)),
      }),
    );
  };

/** A page of them. */
export const getPendingFaceRegList = pageOf((state, { filterTags }, pageNumber) => {
  // Takes only filterTags from the question, so a reprteeId given by the caller has no effect:
  // without one, reportingTo names the user.
  const pages = part`&pageNumber=${pageNumber}&pageSize=10&allDetails=true&isFendraApp=true`;
  const url = `${employees(state)}/employees?faceRegistration=PENDING&isActive=true${tagsIn(filterTags)}${pages}${reportingTo(state)}`;
  // isFacePending makes fetchRows skip the request per employee that would look up a face.
  return fetchRows({ ...post(url, facePendingBody), requiredKeys: employeeKeys, isFacePending: true });
});
