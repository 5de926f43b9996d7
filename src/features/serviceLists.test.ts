/*
 * Feeds good and odd answers to the services that load lists, to show that odd entries are dropped
 * and that no odd body breaks a load. A row of the table brings a good entry, a function that
 * wraps a list in the body the service expects, the load, and what should show of the entry. Both
 * tests put a body behind the one http.request spy and run the load; the first also compares the
 * result. Loads that fill the store are dispatched and then read back from it.
 */
import { http } from '@/session';
import { fetchTags } from '@/services/employees/tags';
import { getOrgInfo, getPreferredLanguage, getProductConfig } from '@/services/user';
import { store, type AppThunk, type RootState } from '@/store';
import { getSiteDetails, getTodayTomorrowLogs } from './attendance/dashboardActions';
import { daysAroundToday, getEmpRosterData, getLogsInfo } from './attendance/marking/dayRequests';
import { getSiteListData } from './attendance/marking/siteRequests';
import { getDocumentsList } from './documents/service';
import { getInsuranceListData } from './insurance/service';
import { getLeaveQuota } from './leaves';
import { getEmpLogs } from './logs/service';
import { getNotificationList } from './notifications/service';
import { getDeclaratedTaxData } from './tax/service/proofs';
import { getEmployeeList } from './team/service/members';
import { getEmployeesReporteeCount } from './team/service/reportees';
import { getSiteList, getShiftList } from './team/service/sites';

jest.mock('@/platform/files', () => ({ files: {} }));
jest.mock('@/platform/connectivity', () => ({ connectivity: {} }));
jest.mock('@/services/geofence', () => ({ getLatLong: async () => ({ latitude: 1, longitude: 2 }) }));

/**
 * Has no answer of its own until a test sets one; then every request of a load gets the same body,
 * however many it makes.
 */
const send = jest.spyOn(http, 'request');
/**
 * Worked out once, so that the key in the roster below and the days asked for are the same.
 */
const days = daysAroundToday();

/** What the store shows after a load. */
const filled = (load: AppThunk<unknown>, read: (state: RootState) => unknown) => async () => {
  await store.dispatch(load);
  return read(store.getState());
};

const shift = { _id: 'day' };
const site = { siteId: 'gate', shifts: [shift] };
const roster = { [days.startDate]: { gate: [{ shiftId: 'day' }] } };
const logs = { siteId: 'gate', logs: [{ loginTime: '2027-01-01 03:15:00' }], reports: [] };
/**
 * Its one log is also the good entry of the row on applications, where the list under test lies a
 * level deeper, inside a leave type.
 */
const leaveType = { uuid: 'annual', leaveName: 'annual leaves', logs: [{ uuid: 'leave', startDate: '2027-01-04' }] };
const member = { uuid: 'emp' };
const count = { _id: 'emp', count: 2 };
/**
 * fetchTags gives an object, so its row expects { role: tag } and not a list.
 */
const tag = { uuid: 'role', name: 'Guard' };
const notification = { _id: 'one' };
const organisation = { name: 'Orchid', brandColor: 'red' };
const products = { name: 'APP_PRODUCT_LIST', value: { LEAVES: {} } };
const language = { value: 'hi_IN', label: 'Hindi' };

/** Every list that a service sends: a good entry, the body around the list, what loads it, and what shows of the entry. */
const lists: [string, object, (list: unknown) => unknown, () => Promise<unknown>, unknown?][] = [
  ['sites', site, (sites) => ({ sites }), async () => (await getSiteListData())[0].sites],
  ['shifts of a site', shift, (shifts) => ({ sites: [{ ...site, shifts }] }), async () => (await getSiteListData())[0].sites?.[0].shifts],
  ['sites of the dashboard', site, (sites) => ({ sites }), filled(getSiteDetails(days), ({ dashboard }) => dashboard.tempSiteShift?.data)],
  ['the roster', roster, (list) => list, () => getEmpRosterData({ ...days, sites: [], orgId: 'o', empId: 'e' })],
  ['logs', logs, (list) => list, () => getLogsInfo(days)],
  ['logs of the dashboard', logs, (list) => list, filled(getTodayTomorrowLogs(), ({ dashboard }) => dashboard.logs)],
  ['logs of a week', logs, (list) => list, filled(getEmpLogs({ ...days, type: 'week' }), ({ logs }) => logs.logs.week)],
  ['members of a team', member, (list) => list, filled(getEmployeeList(), ({ team }) => team.employeeList.map(({ empId }) => empId)), ['emp']],
  ['counts of reportees', count, (list) => list, () => getEmployeesReporteeCount('o', { empIds: [] })],
  ['sites of a team', site, (list) => ({ list }), filled(getSiteList(), ({ team }) => team.siteList)],
  ['shifts of a team', shift, (list) => list, filled(getShiftList({ siteId: 'gate' }), ({ team }) => team.shiftList)],
  ['tags', tag, (list) => list, () => fetchTags(['role']).catch(() => undefined), { role: tag }],
  ['leave types', leaveType, (leaves) => ({ leaves }), filled(getLeaveQuota(), ({ leaves }) => leaves.leaveData['']?.leaves)],
  ['applications of a leave type', leaveType.logs[0], (logs) => ({ leaves: [{ ...leaveType, logs }] }), filled(getLeaveQuota(), ({ leaves }) => leaves.leaveData['']?.leaves[0].logs)],
  ['declared taxes', { internalName: 'HRA' }, (declaration) => ({ declaration }), filled(getDeclaratedTaxData('DECLARED_TAX_LOADING', '2026-2027', 1), ({ payroll }) => payroll.declaredTaxData.declaration)],
  ['insurance plans', notification, (list) => list, filled(getInsuranceListData(), ({ insurance }) => insurance.insuranceListData)],
  ['notifications', notification, (docs) => ({ docs }), async () => (await getNotificationList('o', 1)).docs],
  ['documents', { documentId: 'one', name: 7 }, (list) => ({ data: { documentDetailResponseList: list } }), () => getDocumentsList({ orgId: 'o', empId: 'e' }).catch(() => []), [{ documentId: 'one', name: '7' }]],
  ['organisations', organisation, (list) => list, filled(getOrgInfo('org', 'o'), ({ user }) => user.orgName), 'Orchid'],
  ['products', products, (list) => list, filled(getProductConfig(), ({ user }) => user.productList), products.value],
  ['languages', language, (options) => [{ value: { options } }], filled(getPreferredLanguage(), ({ user }) => user.preferedLanguageList)],
];

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The store outlives a test, so the lists of an earlier row have to go: both leave rows, for
  // instance, read the same place, and a leftover could pass for a new answer.
  store.dispatch({ type: 'LOGOUT' });
});

// Without a fifth value the load should give a list with just the good entry; other rows say what
// shows, such as 'Orchid' for the organisations.
describe.each(lists)('%s', (_, entry, around, load, shown = [entry]) => {
  const answer = (body: unknown) => send.mockResolvedValue({ data: body });

  test('odd entries are left out', async () => {
    answer(around([null, entry, null]));
    expect(await load()).toEqual(shown);
  });

  test('what is no list, or has no good entry, harms nothing', async () => {
    // Nine values, each sent as the whole body and in the place of the list, such as 7 and {
    // sites: 7 }, make 18 loads a row. Nothing is compared: the test fails only if a load or the
    // reading after it throws, and the rows for tags and documents catch a rejected load
    // themselves.
    for (const odd of [null, '', 'text', 7, {}, [], [7], [{}], [[]]])
      for (const body of [odd, around(odd)]) {
        answer(body);
        await load();
      }
  });
});
