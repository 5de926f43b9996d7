/*
 * Runs actions through the real reducer and checks two things on the state that results: which
 * tiles show, and where a press on them leads. No store is needed, as gates and destinations take
 * the state as an argument. Only the face look-up is mocked.
 */
import { rootReducer, type StoreAction } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import { openAttendance } from './destinations';
import { gateOf, tiles } from './tiles';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables only if
 * their names start with `mock`. The arrow function in the factory puts off reading this one until
 * a call.
 */
const mockFace = jest.fn();
jest.mock('@/services/user', () => ({ getEmployeeFaceInfo: () => mockFace() }));

const attendance = 'MARK_ATTENDANCE:SELF';
const leave = 'ZELVORA_BUSINESS_TAVREL:LEAVE';
const pay = 'PAYR_APP:ENABLE';
const everything = [attendance, leave, pay, 'ZELVORA_BUSINESS_LOGS:LOGS', 'ZELVORA_BUSINESS_TAVREL:ROSTER'];

/**
 * Gives a loaded person exactly these rights. `may()` is a person without any.
 */
const may = (...rights: string[]) =>
  personLoaded({ orgId: 'org', permissions: Object.fromEntries(rights.map((right) => [right, { org: true }])) });
const leavesAreOn: StoreAction = { type: 'LEAVE_CONFIG', payload: { isLeaveMgmtEnabled: true } };
const leavesAreAsked: StoreAction = { type: 'LEAVE_LOAD', key: 'leaveMgmt' };
/**
 * Makes attendance and leaves lead to 'switchedOff', while their tiles still show.
 */
const isOff: StoreAction = { type: 'ORG_CONFIG_ERR', key: 'orgConfig', payload: { status: 426 } };
const needsFace: StoreAction = { type: 'ORG_CONFIG_DATA', payload: { fendraApp: { isSelfFaceRegEnabled: true } } };
const products = (productList: object): StoreAction => ({ type: 'PRODUCT_CONFIG_DATA', payload: { productList } });
const page = { redirectURL: 'https://pages.invalid' };

/**
 * Starts anew from a logged-out state each time, so no row depends on the one before.
 */
const after = (actions: StoreAction[]) => actions.reduce(rootReducer, rootReducer(undefined, { type: 'LOGOUT' }));

// Leaves needs both its right and its switch: `may(leave)` and `leavesAreOn` each show nothing
// alone. While the switch is being asked for, a dash marks the place that the tile keeps.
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
  // Takes the last part of the key, so 'fendra_app.home_page.salary' becomes 'salary'. 'Earnings'
  // has no dot and stays whole.
  const titleOf = (tile: (typeof tiles)[number]) =>
    gateOf(state, tile) === 'awaited' ? '-' : tile.title.split('.').at(-1);
  expect(shown.map(titleOf).join(', ')).toBe(titles);
});

// The partner's page wins over the need for a face, and the switched-off product wins over the
// partner's page.
test.each([
  ['tavrel_and_shifts', [], { route: 'TransitionScreen' }],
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
])('%s, after %j, leads to %j', async (title, actions, destination) => {
  const tile = tiles.find((each) => each.title.endsWith(title));
  // `await` takes a plain destination as well as a promise, so the row needn't say which one the
  // tile gives.
  expect(await tile?.open(after([may(...everything), ...actions]))).toEqual(destination);
});

// The stored record comes first in each row, then what a new look-up answers. Registration is
// asked for only when no face is known and the look-up doesn't show one; if nothing can be learnt
// at all, the person goes on to marking.
describe('attendance, where a face is needed and', () => {
  const toRegister = { route: 'CompleteFaceRegistration', params: { isRegisterOthersFace: false, empId: 'emp-asha' } };
  const toMarking = { route: 'TransitionScreen' };
  const [none, face] = [{ faceUrl: '' }, { faceUrl: 'faces/emp.jpg' }];

  test.each([
    ['it is known', face, undefined, toMarking],
    ['the look-up failed, though there is one', {}, face, toMarking],
    ['the look-up failed, and there is none', {}, none, toRegister],
    ['the look-up fails again', {}, undefined, toMarking],
    ['there was none, and now is', none, face, toMarking],
    ['there was none, and no answer comes', none, undefined, toRegister],
  ])('%s', async (_, faceReg, answer, destination) => {
    // An `undefined` answer plays the look-up that fails.
    mockFace.mockResolvedValue(answer);
    expect(await openAttendance(after([personLoaded({ faceReg }), needsFace]))).toEqual(destination);
  });
});
