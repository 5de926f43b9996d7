/*
 * Runs short sequences of actions through the root reducer and compares the slices that each case
 * names with the fields it expects. Every sequence starts from the same state, the one a logout
 * gives, so the cases don't depend on each other. Loading and error flags are matched loosely,
 * while the other named fields have to be equal. A second table loads the store anew under a faked
 * date, because the financial year of the tax draft is worked out when the payroll slice is first
 * evaluated.
 */
import { rootReducer, type RootState, type StoreAction } from '..';
import type { KeyedFlags } from '../keyedFlags';

/**
 * A case names only the slices and fields it is about. What it leaves out is not checked.
 */
type Expected = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/**
 * With no state handed in, the slices build their own. This one object is the start of every case
 * in the first table, which works only while the reducers return new objects instead of changing
 * the old ones.
 */
const start = rootReducer(undefined, { type: 'LOGOUT' });
/**
 * What the approvals fall back to when an empty filter is set.
 */
const employee = { REQUEST_BY: [{ id: 'employeeRegularisation', name: 'Employee' }] };
/**
 * One site and one role serve both the team and the leaves, so the two slices must build equal
 * filters from the same answers. Without `as const` the type would widen to a plain string.
 */
const north = { uuid: 'north', name: 'North gate', type: 'site' as const, category: 'geographical', orgId: 'org' };
const guard = { uuid: 'guard', name: 'Guard', type: 'role' as const, category: 'functional', orgId: 'org' };
const now = new Date();
/**
 * Each record carries its tenure as its site id, so a list stored under the wrong tenure shows in
 * the comparison.
 */
const [month, week] = ['month', 'week'].map((siteId) => ({ siteId, siteName: siteId, reports: [] }));
const supervisor = { REQUEST_BY: [{ id: 'supervisorRegularisation', name: 'Supervisor' }] };

/**
 * The title, the actions in the order they are sent, and the fields expected at the end.
 */
const cases: [string, StoreAction[], Expected][] = [
  [
    'flags belong to their key',
    [
      { type: 'EMP_LIST_LOAD', key: 'teamEmpList' },
      { type: 'EMP_LIST_LOAD', key: 'refresh' },
      { type: 'EMP_LIST_ERROR', key: 'refresh', payload: 'Network Error' },
    ],
    { team: { loading: { teamEmpList: true, refresh: false }, error: { teamEmpList: false, refresh: 'Network Error' } } },
  ],
  [
    'a load kind can end its own load',
    [
      { type: 'UPDATE_EMP_DETAILS_LOAD', key: 'updateEmpDetails', payload: true },
      { type: 'UPDATE_EMP_DETAILS_LOAD', key: 'updateEmpDetails', payload: false },
    ],
    { team: { loading: { updateEmpDetails: false } } },
  ],
  [
    'logs of the week leave the month alone',
    [
      { type: 'LOGS', key: 'logs', tenure: 'month', payload: [month] },
      { type: 'LOGS', key: 'logs', tenure: 'week', payload: [week] },
    ],
    { logs: { logs: { month: [month], week: [week] } } },
  ],
  [
    'an accepted correction clears what a refused one left',
    [
      {
        type: 'EDIT_LOGS_SUCCESS',
        key: 'createLogs',
        payload: { editLogsSuccess: false, previousLogs: [{ _id: 'log', siteId: 'north' }] },
      },
      { type: 'EDIT_LOGS_SUCCESS', key: 'createLogs', payload: { editLogsSuccess: true } },
    ],
    { logs: { previousLogs: [], editLogsSuccess: { createLogs: true } } },
  ],
  [
    'a correction that failed tells its message, and a cleared one none',
    [
      { type: 'CREATE_LOGS_ERR', key: 'createLogs', payload: { errorMsg: 'Too late', isServerError: true } },
      { type: 'DELETE_LOGS_ERR', key: 'deleteLogs', payload: { isServerError: false } },
    ],
    { logs: { error: { createLogs: 'Too late', deleteLogs: false }, isServerError: false } },
  ],
  [
    'approvals are always filtered by who asks',
    [
      { type: 'SET_FILTER_OBJECT', payload: supervisor },
      { type: 'SET_FILTER_OBJECT', payload: {} },
    ],
    { logs: { filterObj: employee } },
  ],
  ['the supervisor can be chosen instead', [{ type: 'SET_FILTER_OBJECT', payload: supervisor }], { logs: { filterObj: supervisor } }],
  [
    'a decision can succeed again',
    [
      { type: 'APPROVE_REJECT_LOGS_SUCCESS', key: 'approveRejectLogs', payload: true },
      { type: 'APPROVE_REJECT_LOGS_LOAD', key: 'approveRejectLogs', payload: true },
    ],
    { logs: { isApproveRejectSuccess: false, loading: { approveRejectLogs: true } } },
  ],
  [
    'filter counts and options come in either order',
    [
      { type: 'FILTER_COUNT_DATA', key: 'teamFilterCount', payload: { site: 3, role: 2 } },
      { type: 'FILTER_LIST_DATA', key: 'teamFilterList', payload: { siteList: [north], roleList: [guard] } },
      { type: 'LEAVE_FILTER_DATA', key: 'leaveFilters', payload: { siteList: [north], roleList: [guard] } },
      { type: 'LEAVE_FILTER_COUNT_DATA', key: 'leaveFiltersCount', payload: { site: 3, role: 2 } },
    ],
    {
      team: { teamFilter: { siteFilter: { data: [north], count: 3 }, roleFilter: { data: [guard], count: 2 } } },
      leaves: { leaveFilterList: { siteFilter: { data: [north], count: 3 }, roleFilter: { data: [guard], count: 2 } } },
    },
  ],
  [
    'a failed refresh keeps the user record and the payroll profile',
    [
      { type: 'USER_DATA', key: 'userData', payload: { orgId: 'org-demo' } },
      { type: 'EMPLOYEE_PROFILE', key: 'employeeProfile', payload: { defaultRoleName: 'Guard' } },
      { type: 'EMPLOYEE_PROFILE_ERROR', key: 'employeeProfile', payload: 'Network Error' },
      { type: 'USER_LOAD', key: 'refresh' },
      { type: 'USER_ERROR', key: 'refresh', payload: 'Network Error' },
    ],
    {
      user: {
        userData: { orgId: 'org-demo' },
        employeeProfile: { defaultRoleName: 'Guard' },
        disable: false,
        error: { refresh: 'Network Error' },
      },
    },
  ],
  [
    'a clock that could not be checked is right',
    [
      { type: 'VALID_TIME_DATA', key: 'validTime', payload: { isValid: false, message: 'Late' } },
      { type: 'VALID_TIME_ERR', key: 'validTime', payload: 'Network Error' },
    ],
    { user: { validTimeData: { isValid: true, message: '' } } },
  ],
  [
    'a switched-off product keeps the last configuration, and stays switched off while it is asked for again',
    [
      { type: 'ORG_CONFIG_DATA', key: 'orgConfig', payload: { isRoleUpdateEnabled: true } },
      { type: 'ORG_CONFIG_ERR', key: 'orgConfig', payload: { status: 426 } },
      { type: 'ORG_CONFIG_LOAD', key: 'orgConfig', payload: true },
    ],
    { user: { orgConfigData: { isRoleUpdateEnabled: true }, error: { orgConfig: { status: 426 } } } },
  ],
  [
    'a launch stamp is named by the key',
    [{ type: 'SET_HOME_LAUNCH_TIMESTAMP', key: 'openHomeLand', payload: now }],
    { user: { openHomeLand: now, openHomeLoad: '', loading: {} } },
  ],
  [
    'a refresh of the tax declaration decides what the error view shows',
    [
      { type: 'PAYROLL_IT_DECLARATION_ERROR', key: 'payrollItDeclaration', payload: 'tax.regime.does.not.exist' },
      { type: 'PAYROLL_IT_DECLARATION_LOADING', key: 'payrollItDeclarationRefresh', payload: true },
    ],
    { payroll: { error: { payrollItDeclaration: false, payrollItDeclarationRefresh: false } } },
  ],
  [
    'its failure shows there as well',
    [{ type: 'PAYROLL_IT_DECLARATION_ERROR', key: 'payrollItDeclarationRefresh', payload: 'Network Error' }],
    { payroll: { error: { payrollItDeclaration: 'Network Error', payrollItDeclarationRefresh: 'Network Error' } } },
  ],
  [
    'a good refresh of the pay profile clears the failure of its first load',
    [
      { type: 'PAYROLL_PROFILE_ERROR', key: 'payrollProfile', payload: 'Network Error' },
      { type: 'PAYROLL_PROFILE', key: 'payloadProfileRefresh', payload: { payrollProfile: {}, salaryRate: {} } },
    ],
    { payroll: { error: { payrollProfile: false, payloadProfileRefresh: false } } },
  ],
  [
    'a refused regime has a message of its own',
    [
      { type: 'SELECT_REGIME_LOADING', key: 'updateRegime', payload: true },
      { type: 'SELECT_REGIME_ERROR', key: 'updateRegime', payload: 'Closed' },
    ],
    {
      payroll: {
        updateRegimeData: null,
        updateRegimeDataError: 'Closed',
        loading: { updateRegime: false },
        error: { updateRegime: false },
      },
    },
  ],
];

it.each(cases)('%s', (_, actions, expected) => {
  // Each action works on the state that the one before it left. In the first case the failure of
  // `refresh` ends only its own load, and `teamEmpList` is still loading.
  const state = actions.reduce(rootReducer, start);
  // `Object.entries` loses the slice names and their types, so the cast gives back the names and
  // the shape of the flags.
  for (const [slice, fields] of Object.entries(expected) as [keyof RootState, KeyedFlags][]) {
    // The flags are split off because they are compared by another rule than the records.
    const { loading, error, ...data } = fields;
    // The actual maps may hold more keys than the case names. A case without flags compares with
    // an empty object, which matches.
    expect(state[slice]).toMatchObject({ ...(loading && { loading }), ...(error && { error }) });
    // Lays the expected fields over the actual state, so fields that aren't named are compared
    // with themselves and named ones in full. With `logs` expected to hold `month` and `week`, a
    // list under a third tenure would fail here, where a loose match would let it pass.
    expect(state[slice]).toEqual({ ...state[slice], ...data });
  }
});

// The two days lie on either side of the start of a financial year: January 2025 still belongs to
// the year that began in 2024, June 2025 to the one after.
it.each([
  ['2025-01-15', '2024-2025'],
  ['2025-06-10', '2025-2026'],
])('a store created on %s starts with the draft of %s', (day, year) => {
  // The clock has to be faked before the store is loaded. Noon without an offset is read as local
  // time, so the day is the same in whatever time zone the test runs.
  jest.useFakeTimers({ now: new Date(`${day}T12:00:00`) });
  // A registry of its own makes the payroll slice compute its first state again. The modules
  // imported at the top have already fixed theirs by the real clock.
  jest.isolateModules(() => {
    const fresh = jest.requireActual<typeof import('..')>('..');
    expect(fresh.store.getState().payroll.taxDeclarationUpdatedData.financialYear).toBe(year);
  });
  jest.useRealTimers();
});
