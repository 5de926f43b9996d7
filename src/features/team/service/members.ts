import type { Outcome } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgConfig, selectOrgId } from '@/store/selectors';
import type { TeamEmployeeRow } from '@/store/types';
import type { FilterTags } from '../types';
import { ask, employeeQueryBody, employees, kindsOf, part, reportingTo, tagsIn, type Keyed, type Paged } from './ask';
import { fetchCount } from './counts';
import { getEmployeesReporteeCountList } from './reportees';
import { employeeKeys, fetchRows, joinPage } from './rows';

type Rows = AppThunk<Promise<Outcome<TeamEmployeeRow[]>>>;
type Count = AppThunk<Promise<Outcome<number>>>;

const facePendingBody = { tavrel: { ...employeeQueryBody.tavrel, faceReg: ['PENDING'] } };

/** Whose people are meant, and how they are narrowed. */
export interface MembersQuestion {
  filterTags?: FilterTags;
  /** Their manager; oneself unless said. */
  reprteeId?: string;
}

const post = (url: string, body: object = employeeQueryBody) => ({ method: 'POST' as const, url, body });

export const getEmployeeCount =
  ({ key = 'teamEmpCount', ...question }: Keyed & MembersQuestion): Count =>
  (dispatch, getState) => {
    const state = getState();
    const query = `?isActive=true${tagsIn(question.filterTags)}&isCount=true&isFendraApp=true`;
    const url = `${employees(state)}/employees${query}${reportingTo(state, question.reprteeId)}`;
    return dispatch(
      ask({ key, kinds: kindsOf('EMP_COUNT'), record: 'totalEmpCount', question, ask: () => fetchCount(post(url)) }),
    );
  };

const countReportees =
  (rows: TeamEmployeeRow[], isLoadMore: boolean): AppThunk =>
  (dispatch, getState) => {
    if (!selectOrgConfig(getState()).isHierarchicalViewEnabled) return;
    const key = isLoadMore ? 'reporteeCountListLoadMore' : 'reporteeCountList';
    const orgId = selectOrgId(getState()) ?? '';
    void dispatch(getEmployeesReporteeCountList({ key, orgId, empIds: rows.map(({ empId }) => empId) }));
  };

interface ListQuestion extends Paged, MembersQuestion {
  pageSize?: number;
  isCallReporteesCountList?: boolean;
}

/** A page of the active members. Under the key "reporteesEmpList" it is the list that a profile shows. */
export const getEmployeeList =
  (options: ListQuestion = {}): Rows =>
  async (dispatch, getState) => {
    const { key = 'teamEmpList', pageNumber = 1, pageSize = 10, isLoadMore = false, ...rest } = options;
    const { isCallReporteesCountList = true, filterTags, reprteeId } = rest;
    const state = getState();
    const isOfProfile = key === 'reporteesEmpList';
    const pages = part`&pageNumber=${pageNumber}&pageSize=${pageSize}&allDetails=true&isFendraApp=true`;
    const url = `${employees(state)}/employees?isActive=true${tagsIn(filterTags)}${pages}${reportingTo(state, reprteeId)}`;
    const outcome = await dispatch(
      ask({
        key,
        kinds: kindsOf('EMP_LIST', isOfProfile ? actionTypes.REPORTEES_LIST_DATA : actionTypes.EMP_LIST_DATA),
        record: isOfProfile ? 'reporteesList' : 'employeeList',
        question: { filterTags, reprteeId, pageSize: options.pageSize },
        isFurtherPage: isLoadMore,
        ask: () => fetchRows({ ...post(url), requiredKeys: employeeKeys }),
        toPayload: (rows, { team }) =>
          isOfProfile ? rows : joinPage(rows, team.employeeList, pageNumber, isLoadMore),
      }),
    );
    if (isCallReporteesCountList && 'answer' in outcome) dispatch(countReportees(outcome.answer, isLoadMore));
    return outcome;
  };

const pendingQuery = (state: RootState, filterTags: FilterTags | undefined, rest: string) =>
  `${employees(state)}/employees${rest.replace('{tags}', () => tagsIn(filterTags))}${reportingTo(state)}`;

interface PendingQuestion {
  filterTags?: FilterTags;
}

/** How many members have no face yet. */
export const getPendingFaceRegCount =
  ({ key = 'faceRegPendingCount', filterTags }: Keyed & PendingQuestion = {}): Count =>
  (dispatch, getState) => {
    const query = '?isActive=true&faceRegistration=PENDING{tags}&isCount=true&isFendraApp=true';
    const url = pendingQuery(getState(), filterTags, query);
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

export const getPendingFaceRegList =
  (options: Paged & PendingQuestion = {}): Rows =>
  async (dispatch, getState) => {
    const { key = 'faceRegPendingList', pageNumber = 1, isLoadMore = false, filterTags } = options;
    const pages = part`&pageNumber=${pageNumber}&pageSize=10&allDetails=true&isFendraApp=true`;
    const url = pendingQuery(getState(), filterTags, `?faceRegistration=PENDING&isActive=true{tags}${pages}`);
    const outcome = await dispatch(
      ask({
        key,
        kinds: kindsOf('FACE_REG_PENDING_LIST'),
        record: 'empFaceRegPendingList',
        question: { filterTags },
        isFurtherPage: isLoadMore,
        ask: () => fetchRows({ ...post(url, facePendingBody), requiredKeys: employeeKeys, isFacePending: true }),
        toPayload: (rows, { team }) => joinPage(rows, team.empFaceRegPendingList, pageNumber, isLoadMore),
      }),
    );
    if ('answer' in outcome) dispatch(countReportees(outcome.answer, isLoadMore));
    return outcome;
  };
