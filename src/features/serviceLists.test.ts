import { http } from '@/session';
import { getOrgInfo, getPreferredLanguage, getProductConfig } from '@/services/user';
import { store } from '@/store';
import { getSiteDetails, getTodayTomorrowLogs } from './attendance/dashboardActions';
import { daysAroundToday, getEmpRosterData, getLogsInfo } from './attendance/marking/dayRequests';
import { getSiteListData } from './attendance/marking/siteRequests';
import { getLeaveQuota } from './leaves';
import { getNotificationList } from './notifications/service';

jest.mock('@/platform/files', () => ({ files: {} }));
jest.mock('@/platform/connectivity', () => ({ connectivity: {} }));
jest.mock('@/services/geofence', () => ({ getLatLong: async () => ({ latitude: 1, longitude: 2 }) }));

const send = jest.spyOn(http, 'request');
const days = daysAroundToday();
const { user, dashboard } = { user: () => store.getState().user, dashboard: () => store.getState().dashboard };
const after = async <Shown>(load: unknown, read: () => Shown) => (await load, read());

const shift = { _id: 'day' };
const site = { siteId: 'gate', shifts: [shift] };
const roster = { [days.startDate]: { gate: [{ shiftId: 'day' }] } };
const logs = { siteId: 'gate', logs: [{ loginTime: '2027-01-01 03:15:00' }], reports: [] };
const leaveType = { uuid: 'annual', leaveName: 'annual leaves', logs: [{ uuid: 'leave', startDate: '2027-01-04' }] };
const notification = { _id: 'one' };
const organisation = { name: 'Orchid', brandColor: 'red' };
const products = { name: 'APP_PRODUCT_LIST', value: { LEAVES: {} } };
const language = { value: 'hi_IN', label: 'Hindi' };

/** Every list that a service sends: a good entry, the body around the list, what loads it, and what shows of the entry. */
const lists: [string, object, (list: unknown) => unknown, () => Promise<unknown>, unknown?][] = [
  ['sites', site, (sites) => ({ sites }), async () => (await getSiteListData())[0].sites],
  ['shifts of a site', shift, (shifts) => ({ sites: [{ ...site, shifts }] }), async () => (await getSiteListData())[0].sites?.[0].shifts],
  ['sites of the dashboard', site, (sites) => ({ sites }), () => after(store.dispatch(getSiteDetails(days)), () => dashboard().tempSiteShift?.data), [site, site]],
  ['the roster', roster, (list) => list, () => getEmpRosterData({ ...days, sites: [], orgId: 'o', empId: 'e' })],
  ['logs', logs, (list) => list, () => getLogsInfo(days)],
  ['logs of the dashboard', logs, (list) => list, () => after(store.dispatch(getTodayTomorrowLogs()), () => dashboard().logs)],
  ['leave types', leaveType, (leaves) => ({ leaves }), () => after(store.dispatch(getLeaveQuota()), () => store.getState().leaves.leaveData['']?.leaves)],
  ['applications of a leave type', leaveType.logs[0], (logs) => ({ leaves: [{ ...leaveType, logs }] }), () => after(store.dispatch(getLeaveQuota()), () => store.getState().leaves.leaveData['']?.leaves[0].logs)],
  ['notifications', notification, (docs) => ({ docs }), async () => (await getNotificationList('o', 1)).docs],
  ['organisations', organisation, (list) => list, () => after(store.dispatch(getOrgInfo('org', 'o')), () => user().orgName), 'Orchid'],
  ['products', products, (list) => list, () => after(store.dispatch(getProductConfig()), () => user().productList), products.value],
  ['languages', language, (options) => [{ value: { options } }], () => after(store.dispatch(getPreferredLanguage()), () => user().preferedLanguageList)],
];

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
});

describe.each(lists)('%s', (_, entry, around, load, shown = [entry]) => {
  const answer = (body: unknown) => send.mockResolvedValue({ data: body });

  test('odd entries are left out', async () => {
    answer(around([null, entry, null]));
    expect(await load()).toEqual(shown);
  });

  test('what is no list, or has no good entry, harms nothing', async () => {
    for (const odd of [null, '', 'text', 7, {}, [], [7], [{}], [[]]])
      for (const body of [odd, around(odd)]) {
        answer(body);
        await load();
      }
  });
});
