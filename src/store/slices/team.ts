/*
 * Keeps the records about employees, sites, shifts, filters and separation requests in one state,
 * next to loading and error flags by key. An action first goes through the table of kinds, which
 * changes flags and fields. If the action says what it is about, the exported reducer then notes
 * in `questions` which question was put to which record and how far it has come. A record and the
 * note about it thus change in the same step, and a reader never sees one without the other.
 */
import type { StoreAction } from '../action';
import { noFlags, type KeyedFlags } from '../keyedFlags';
import type { Failure } from '../payloads';
import { keyedReducer } from '../tableReducer';
import type {
  Day,
  EmpProfileDetails,
  Metrics,
  SeparatingEmployee,
  SeparationCounts,
  TagRecord,
  TagSearchBox,
  TeamEmployeeRow,
  TeamShift,
  TeamSite,
} from '../types';
import { withFilterCounts, withFilterOptions, type FilterOptions } from './filterOptions';

/** What was last asked about a record, and what became of it. */
interface Asked {
  /**
   * The question of the latest action about the record, whatever its progress.
   */
  question: string;
  state: 'asked' | 'answered' | 'failed';
  /**
   * False unless the state is 'failed'. Then it is the payload of the action, or true.
   */
  failure?: Failure;
  /** The question that the record answers now. It is an older one while the newest is unanswered. */
  held?: string;
}

/**
 * Fields that the first state leaves out, such as the page numbers and `empProfileDetails`, are
 * undefined until an answer fills them.
 */
export interface TeamState extends KeyedFlags {
  /**
   * By record. Screens of one kind open on top of each other and share the records below, so each compares the question
   * with its own.
   */
  questions: Partial<Record<string, Asked>>;
  totalEmpCount: number;
  /** The first members, whose faces the home of the team shows. */
  employeeList: TeamEmployeeRow[];
  /** Who reports to the employee whose profile is open. */
  reporteesList: TeamEmployeeRow[];
  /** Employee id → number of reportees. */
  reporteesCountObj: Record<string, number | undefined>;
  empSearchCount: number;
  empSearchedList: TeamEmployeeRow[];
  /**
   * Comes in the same payload as `empSearchedList` and is replaced together with it.
   */
  empSearchListPageNumber?: number;
  totalSiteCount: number;
  siteList: TeamSite[];
  siteListPageNumber?: number;
  isMoreSites: boolean;
  searchedSiteList: TeamSite[];
  /** Ids of the sites and roles whose employees the supervisor may see. */
  permittedSites: string[];
  permittedFunctions: string[];
  shiftList: TeamShift[];
  empTavrelMetrics: Metrics;
  empTavrelList: TeamEmployeeRow[];
  empTavrelListPageNumber?: number;
  /**
   * Held apart from `empTavrelList`, so a search leaves the full list and its page number as they
   * were.
   */
  empSearchTavrelList: TeamEmployeeRow[];
  totalFaceRegPendingCount: number;
  /** The open employee as shown. */
  empProfileDetails?: EmpProfileDetails;
  isSmsSent: boolean;
  /** Time of the last successful face registration; "" while there is none. */
  faceRegisteredSuccess: string;
  /**
   * Counts and options come in separate answers, so one can be there while the other is still
   * missing.
   */
  teamFilter: FilterOptions<TagRecord>;
  /**
   * A box without an answer since the last reset has no entry.
   */
  searchFilterData: Partial<Record<TagSearchBox, TagRecord[]>>;
  datesArray: Day[];
  /** Spelt so. */
  totalSeperationRequestCount: SeparationCounts;
  separationRequestPending: SeparatingEmployee[];
  separationRequestApproved: SeparatingEmployee[];
  separationRequestWithdrawn: SeparatingEmployee[];
}

/**
 * Zero and an empty list stand for "not loaded yet" as well as for an empty answer. For records
 * whose actions carry `about`, `questions` tells the two apart.
 */
const initial: TeamState = {
  ...noFlags,
  questions: {},
  totalEmpCount: 0,
  employeeList: [],
  reporteesList: [],
  reporteesCountObj: {},
  empSearchCount: 0,
  empSearchedList: [],
  totalSiteCount: 0,
  siteList: [],
  isMoreSites: false,
  searchedSiteList: [],
  permittedSites: [],
  permittedFunctions: [],
  shiftList: [],
  empTavrelMetrics: {},
  empTavrelList: [],
  empSearchTavrelList: [],
  totalFaceRegPendingCount: 0,
  isSmsSent: false,
  faceRegisteredSuccess: '',
  teamFilter: {},
  searchFilterData: {},
  datesArray: [],
  totalSeperationRequestCount: {},
  separationRequestPending: [],
  separationRequestApproved: [],
  separationRequestWithdrawn: [],
};

/**
 * In `data` a string names the field that takes the whole payload, and a function returns the
 * fields to change. Updating and terminating an employee have no data kind here, as they bring no
 * record; a load kind sent with a false payload can end such a load.
 */
const records = keyedReducer<TeamState>(initial, {
  load: [
    'EMP_COUNT_LOAD',
    'EMP_LIST_LOAD',
    'REPORTEES_COUNT_LOAD',
    'EMP_SEARCH_COUNT_LOAD',
    'EMP_SEARCH_LIST_LOAD',
    'SITE_COUNT_LOAD',
    'SITE_LIST_LOAD',
    'SHIFT_LIST_LOAD',
    'EMP_DETAILS_LOAD',
    'EMP_TAVREL_METRICS_LOAD',
    'EMP_TAVREL_LIST_LOAD',
    'FACE_REG_PENDING_COUNT_LOAD',
    'FACE_REG_SMS_ALTER_LOAD',
    'REGISTER_EMP_FACE_LOAD',
    'FILTER_COUNT_LOAD',
    'FILTER_LIST_LOAD',
    'FILTER_SEARCH_LIST_LOAD',
    'SEPARATION_REQUEST_COUNT_LOAD',
    'SEPARATION_REQUEST_LIST_LOAD',
    'UPDATE_EMP_DETAILS_LOAD',
    'TERMINATE_EMP_LOAD',
  ],
  data: {
    EMP_COUNT_DATA: 'totalEmpCount',
    EMP_LIST_DATA: 'employeeList',
    REPORTEES_LIST_DATA: 'reporteesList',
    REPORTEES_COUNT_DATA: 'reporteesCountObj',
    EMP_SEARCH_COUNT_DATA: 'empSearchCount',
    EMP_SEARCH_LIST_DATA: ({ payload }) => ({
      empSearchedList: payload.formattedData,
      empSearchListPageNumber: payload.pageNumber,
    }),
    SITE_COUNT_DATA: 'totalSiteCount',
    SITE_LIST_DATA: ({ payload }) => ({
      siteList: payload.siteList,
      siteListPageNumber: payload.pageNumber,
      isMoreSites: payload.isMoreSites,
    }),
    // The payload is itself a part of the state, so its property names have to be names of fields.
    // The shifts and the permitted sites and roles work the same way.
    SEARCH_SITE_LIST_DATA: ({ payload }) => payload,
    SHIFT_LIST_DATA: ({ payload }) => payload,
    EMP_DETAILS_DATA: ({ payload }) => ({ empProfileDetails: payload.formattedData }),
    EMP_TAVREL_METRICS_DATA: 'empTavrelMetrics',
    EMP_TAVREL_LIST_DATA: ({ payload }) => ({
      empTavrelList: payload.formattedData,
      empTavrelListPageNumber: payload.pageNumber,
    }),
    EMP_TAVREL_SEARCH_LIST_DATA: ({ payload }) => ({ empSearchTavrelList: payload.formattedData }),
    FACE_REG_PENDING_COUNT_DATA: 'totalFaceRegPendingCount',
    FACE_REG_SMS_ALTER_DATA: 'isSmsSent',
    REGISTER_EMP_FACE_SUCCESS: 'faceRegisteredSuccess',
    // Merges into the filter as it stands, so options that came first are kept, and the next kind
    // does the same for counts. A site count of 3 followed by a list of one site gives a
    // `siteFilter` with that one site and the count 3.
    FILTER_COUNT_DATA: ({ payload }, state) => ({ teamFilter: withFilterCounts(state.teamFilter, payload) }),
    FILTER_LIST_DATA: ({ payload }, state) => ({ teamFilter: withFilterOptions(state.teamFilter, payload) }),
    // Replaces the results of the box named in the payload and copies those of the other boxes.
    FILTER_SEARCH_LIST_DATA: ({ payload }, { searchFilterData }) => ({
      searchFilterData: { ...searchFilterData, [payload.type]: payload.data },
    }),
    SEPARATION_REQUEST_COUNT_DATA: 'totalSeperationRequestCount',
    SEPARATION_REQUEST_LIST_DATA: ({ payload }) => ({
      separationRequestPending: payload.pendingRequest,
      separationRequestApproved: payload.approvedRequest,
      separationRequestWithdrawn: payload.withdrawnRequest,
    }),
  },
  error: [
    'EMP_COUNT_ERROR',
    'EMP_LIST_ERROR',
    'REPORTEES_COUNT_ERROR',
    'EMP_SEARCH_COUNT_ERROR',
    'EMP_SEARCH_LIST_ERROR',
    // The same kind as `SITE_LIST_ERROR`.
    'SITE_COUNT_ERROR',
    'SHIFT_LIST_ERROR',
    'EMP_DETAILS_ERROR',
    'EMP_TAVREL_METRICS_ERROR',
    'EMP_TAVREL_LIST_ERROR',
    'FACE_REG_PENDING_COUNT_ERROR',
    'FACE_REG_SMS_ALTER_ERROR',
    'REGISTER_EMP_FACE_ERROR',
    'FILTER_COUNT_ERROR',
    'FILTER_LIST_ERROR',
    'FILTER_SEARCH_LIST_ERROR',
    'SEPARATION_REQUEST_COUNT_ERROR',
    'SEPARATION_REQUEST_LIST_ERROR',
    'UPDATE_EMP_DETAILS_ERROR',
    'TERMINATE_EMP_ERROR',
  ],
  other: {
    PERMITTED_SITES_ROLES: ({ payload }) => payload,
    // The question goes together with the record. If it stayed, `held` would still claim that the
    // emptied record answers it.
    RESET_EMP_DETAILS: (_, { questions }) => ({
      empProfileDetails: undefined,
      questions: { ...questions, empProfileDetails: undefined },
    }),
    RESET_FILTER_SEARCH: () => ({ searchFilterData: {} }),
    TEAM_DATE_ARRAY: 'datesArray',
  },
});

/**
 * Without `about` the table's result is returned as it is, so an action that changes nothing here
 * keeps the same object.
 */
export function team(state: TeamState | undefined, action: StoreAction): TeamState {
  const next = records(state, action);
  if (!action.about) return next;
  const { record, question, state: progress } = action.about;
  // Only an answer moves `held` on. Say "a" was answered and "b" is asked: `question` is "b" and
  // `held` stays "a", also if "b" fails, until an answer to "b" arrives. Before the first answer
  // it is undefined.
  const held = progress === 'answered' ? question : next.questions[record]?.held;
  // An empty payload would read as no failure, so true takes its place.
  const failure: Failure = progress === 'failed' && (action.payload || true);
  return { ...next, questions: { ...next.questions, [record]: { question, state: progress, failure, held } } };
}
