import { rootReducer, type StoreAction } from '@/store';
import { gateOf, tiles } from './tiles';

const attendance = 'MARK_ATTENDANCE:SELF';
const leave = 'ZELVORA_BUSINESS_TAVREL:LEAVE';
const pay = 'PAYR_APP:ENABLE';
const everything = [attendance, leave, pay, 'ZELVORA_BUSINESS_LOGS:LOGS', 'ZELVORA_BUSINESS_TAVREL:ROSTER'];

const may = (...rights: string[]): StoreAction => ({
  type: 'USER_DATA',
  payload: {
    orgId: 'org',
    user: { empId: 'emp' },
    permissions: Object.fromEntries(rights.map((right) => [right, { org: true }])),
  },
});
const leavesAreOn: StoreAction = { type: 'LEAVE_CONFIG', payload: { isLeaveMgmtEnabled: true } };
const leavesAreAsked: StoreAction = { type: 'LEAVE_LOAD', key: 'leaveMgmt' };
const isOff: StoreAction = { type: 'ORG_CONFIG_ERR', key: 'orgConfig', payload: { status: 426 } };
const needsFace: StoreAction = { type: 'ORG_CONFIG_DATA', payload: { fendraApp: { isSelfFaceRegEnabled: true } } };
const products = (productList: object): StoreAction => ({ type: 'PRODUCT_CONFIG_DATA', payload: { productList } });
const page = { redirectURL: 'https://pages.invalid' };

const after = (actions: StoreAction[]) => actions.reduce(rootReducer, rootReducer(undefined, { type: 'LOGOUT' }));

test.each([
  [[], ''],
  [[may()], ''],
  [[may(pay)], 'salary'],
  [[may(pay), products({ SALARY: { thirdPartyAppConfig: {} } })], 'Earnings'],
  [[may(leave)], ''],
  [[leavesAreOn], ''],
  [[may(...everything), leavesAreAsked], 'tavrel_and_shifts, -, salary, attendance_logs, shifts'],
  [[may(...everything), leavesAreOn, isOff], 'tavrel_and_shifts, leaves_and_holidays, salary, attendance_logs, shifts'],
])('after %j the tiles are: %s', (actions, titles) => {
  const state = after(actions);
  const shown = tiles.filter((tile) => gateOf(state, tile) !== 'closed');
  const titleOf = (tile: (typeof tiles)[number]) =>
    gateOf(state, tile) === 'awaited' ? '-' : tile.title.split('.').at(-1);
  expect(shown.map(titleOf).join(', ')).toBe(titles);
});

test.each([
  ['tavrel_and_shifts', [], { route: 'TransitionScreen' }],
  [
    'tavrel_and_shifts',
    [needsFace],
    { route: 'CompleteFaceRegistration', params: { isRegisterOthersFace: false, empId: 'emp' } },
  ],
  [
    'tavrel_and_shifts',
    [needsFace, products({ TAVREL_AND_SHIFTS: page })],
    { route: 'ProductInWebview', params: { uri: page.redirectURL } },
  ],
  ['tavrel_and_shifts', [products({ TAVREL_AND_SHIFTS: page }), isOff], 'switchedOff'],
  ['leaves_and_holidays', [], { route: 'Leaves', params: { isFromHome: true } }],
  ['leaves_and_holidays', [isOff], 'switchedOff'],
  ['salary', [isOff], { route: 'Payroll' }],
  [
    'Earnings',
    [products({ SALARY: { thirdPartyAppConfig: {} } })],
    { route: 'ProductInWebview', params: { uri: undefined, key: 'SALARY' } },
  ],
])('%s, after %j, leads to %j', (title, actions, destination) => {
  const tile = tiles.find((each) => each.title.endsWith(title));
  expect(tile?.open(after([may(...everything), ...actions]))).toEqual(destination);
});
