import { noFlags, type KeyedFlags } from '../keyedFlags';
import { keyedReducer } from '../tableReducer';
import type { EmpDetailData, LeaveFilterOption, LeaveQuota, Site } from '../types';
import { withFilterCounts, withFilterOptions, type FilterOptions } from './filterOptions';

interface LeavesState extends KeyedFlags {
  /** By employee, one's own under "": the leave cycle, the leaves by type with their applications, and the comp-offs. */
  leaveData: Record<string, LeaveQuota | undefined>;
  isLeaveMgmtEnabled: boolean;
  /** By employee too: the sites at which a leave can be taken. */
  empSiteArray: Record<string, Site[] | undefined>;
  /** What waits for a manager's decision, as the team's pages have asked; not one's own requests. */
  totalPendingLeaveCount: number;
  totalPendingHolidayCount: number;
  /** Who stands behind the request that was opened last. */
  empDetailData: Partial<EmpDetailData>;
  leaveFilterList: FilterOptions<LeaveFilterOption>;
  /** Options found by a search. */
  leaveSearchFilterList: Partial<Record<LeaveFilterOption['type'], LeaveFilterOption[]>>;
}

const initial: LeavesState = {
  ...noFlags,
  leaveData: {},
  isLeaveMgmtEnabled: false,
  empSiteArray: {},
  totalPendingLeaveCount: 0,
  totalPendingHolidayCount: 0,
  empDetailData: {},
  leaveFilterList: {},
  leaveSearchFilterList: {},
};

export const leaves = keyedReducer<LeavesState>(initial, {
  load: [
    'LEAVE_LOAD',
    'PENDING_LEAVE_COUNT_LOAD',
    'EMP_LEAVE_DETAIL_LOAD',
    'LEAVE_FILTER_COUNT_LOAD',
    'LEAVE_FILTER_LOAD',
    'EMP_SITE_LIST_LOAD',
  ],
  data: {
    LEAVE_DATA: ({ payload: { empId, quota } }, { leaveData }) => ({ leaveData: { ...leaveData, [empId]: quota } }),
    LEAVE_CONFIG: ({ payload }) => ({ isLeaveMgmtEnabled: payload?.isLeaveMgmtEnabled === true }),
    LEAVE_APPLY_DATA: () => ({}),
    LEAVE_CANCEL_DATA: () => ({}),
    PENDING_LEAVE_COUNT_DATA: 'totalPendingLeaveCount',
    PENDING_HOLIDAY_COUNT_DATA: 'totalPendingHolidayCount',
    EMP_LEAVE_DETAIL_DATA: 'empDetailData',
    LEAVE_FILTER_COUNT_DATA: ({ payload }, state) => ({
      leaveFilterList: withFilterCounts(state.leaveFilterList, payload),
    }),
    LEAVE_FILTER_DATA: ({ payload }, state) => ({
      leaveFilterList: withFilterOptions(state.leaveFilterList, payload),
    }),
    LEAVE_FILTER_SEARCH_DATA: ({ payload }, { leaveSearchFilterList }) => ({
      leaveSearchFilterList: { ...leaveSearchFilterList, [payload.type]: payload.data },
    }),
    EMP_SITE_LIST_DATA: ({ payload: { empId, sites } }, { empSiteArray }) => ({
      empSiteArray: { ...empSiteArray, [empId]: sites },
    }),
  },
  error: [
    'LEAVE_ERROR',
    'LEAVE_CONFIG_ERR',
    'PENDING_LEAVE_COUNT_ERROR',
    'EMP_LEAVE_DETAIL_ERROR',
    'LEAVE_FILTER_COUNT_ERROR',
    'LEAVE_FILTER_ERROR',
    'EMP_SITE_LIST_ERROR',
  ],
  other: {
    RESET_LEAVE_FILTER_SEARCH: () => ({ leaveSearchFilterList: {} }),
  },
});
