/*
 * Drives the whole `Logs` page through its buttons, with the real store and navigation, and checks
 * both what is on screen and which requests went out. Every request ends in the `send` spy, which
 * looks its answer up in `answers`; a test changes that table before it opens the page. The clock
 * is fake and starts at the same moment in each test, so weeks and day labels are fixed. Many
 * checks count the `logs-info` requests before and after a step, to tell whether that step loaded
 * the logs again.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { Provider } from 'react-redux';
import { appControl } from '@/platform/app';
import { dialogs } from '@/platform/dialogs';
import { DeviceContext, http } from '@/session';
import { holdAnswer } from '@/session/testing/holdAnswer';
import { store } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import Logs from './Logs';

// The mocked feature has `Search` as its one export, so anything else imported from it is
// `undefined` here.
jest.mock('@/features/attendance', () => ({ Search: () => null }));
jest.mock('@/platform/files', () => ({ files: {} }));
jest.mock('@/platform/geocoding', () => ({ geocoding: { getAddress: async () => null } }));

const Stack = createNativeStackNavigator();
const device = { isSupervisor: true, onRoleChange: () => undefined, changeIsConnected: () => undefined };

const Screen = ({ empId, isConnected }: { empId?: string; isConnected: boolean }) => (
  <Provider store={store}>
    <DeviceContext.Provider value={{ ...device, isConnected }}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Logs" component={Logs} initialParams={{ empId }} />
        </Stack.Navigator>
      </NavigationContainer>
    </DeviceContext.Provider>
  </Provider>
);
const open = async (empId?: string, isConnected = true) => {
  const view = render(<Screen empId={empId} isConnected={isConnected} />);
  // An empty async `act` lets answers that are already resolved reach the store and the screen
  // before the test goes on.
  await act(async () => undefined);
  return view;
};
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await act(async () => undefined);
};

/**
 * One site with one log on `day`. From 03:30 to 12:30 is nine hours, in line with `elapsedTime`: 9
 * * 3600 = 32400 seconds, which the page shows as "09 H".
 */
const siteOf = (siteName: string, day: string) => ({
  siteId: 'north', siteName, reports: [{ date: day, status: 'PRESENT', elapsedTime: 9 * 3600 }],
  logs: [
    {
      _id: siteName, siteId: 'north', siteName, elapsedTime: 9 * 3600,
      loginTime: `${day} 03:30:00`, logoutTime: `${day} 12:30:00`,
    },
  ],
});

/** What the service answers to each path; anything else gets no answer. */
let answers: [path: RegExp, body: unknown][];
const send = jest.spyOn(http, 'request').mockImplementation(async ({ url = '' }) => {
  // The first match wins, so order matters: a member's request for logs fits both `empId=imran`
  // and `logs-info`, and `/./` has to stay last.
  const answer = answers.find(([path]) => path.test(url));
  if (!answer) throw new AxiosError('Network Error');
  return { data: answer[1] };
});
const asked = (path: RegExp) => send.mock.calls.map(([call]) => call).filter(({ url = '' }) => path.test(url));

beforeEach(() => {
  // A Friday in the week from Sunday 7 to Saturday 13 February, which holds the logs of the 9th
  // and the 10th.
  jest.useFakeTimers({ now: new Date('2027-02-12T10:00:00+05:30') });
  jest.spyOn(console, 'warn').mockImplementation();
  // Forgets the calls but keeps the implementation above; `mockReset` would remove that too.
  send.mockClear();
  store.dispatch({ type: 'LOGOUT' });
  store.dispatch(personLoaded({ orgId: 'org', user: { empId: 'ravi' } }));
  answers = [
    [/empId=imran/, [siteOf('North Gate', '2027-02-10')]],
    [/logs-info/, [siteOf('Head Office', '2027-02-09')]],
    [/org-level-config-app/, { isHierarchicalViewEnabled: true }],
    [/./, {}],
  ];
});
afterEach(() => jest.useRealTimers());

test("a supervisor changes a member's log at once, and nobody's own without the organisation's leave", async () => {
  const own = await open();
  await press(/^09 \| Tue/);
  // The configuration in `answers` has only `isHierarchicalViewEnabled`, which does not open the
  // person's own logs to changes.
  expect(screen.queryByText('Add new log')).toBeNull();
  own.unmount();

  await open('imran');
  expect(screen.queryByText('09 H')).not.toBeNull();
  await press(/^10 \| Wed/);
  await press(/No shift Assigned/);
  fireEvent.press(screen.getByRole('radio', { name: /Check in/ }));
  await press('Continue');
  await press('Submit');
  screen.getByText('Attendance regularised');
  // An array in `toMatchObject` must also agree in length, so this proves that exactly one edit
  // was sent.
  expect(asked(/edit-logs/)).toMatchObject([
    { url: expect.stringContaining('/emp/imran/'), data: { action: 'UPDATE', isOthersLogRegularised: true } },
  ]);
  await press('Done');
  // The latest load must still name the member and the week on show, not fall back to the
  // supervisor's own logs.
  expect(asked(/logs-info/).at(-1)?.url).toMatch(/2027-02-07&endDate=2027-02-13&empId=imran/);
});

// The last column is the number of toasts expected: none after changing tabs, one after closing
// with the cross.
test.each([
  ['another tab', ['Monthly', 'Weekly'], 0],
  ['the cross', ['Close'], 1],
])('a request under way shuts nobody in: after %s its answer reaches no other sheet, but loads the logs again', async (_, ways, said) => {
  // The spy outlives a row of the table, so the calls of the row before are cleared.
  const toast = jest.spyOn(dialogs, 'toast').mockReset();
  // Index 2 is the configuration entry set in `beforeEach`; keep its position there, as several
  // tests replace it by number.
  answers[2] = [/org-level-config-app/, { isEmpRegularisationEnabled: true }];
  await open();
  const openLogs = () => press(/No shift Assigned/);
  await press(/^09 \| Tue/);
  await openLogs();
  fireEvent.press(screen.getByRole('radio', { name: /Check in/ }));
  await press('Continue');
  const answer = holdAnswer({});
  await press('Submit');
  for (const name of ways) {
    // Looks for a tab first and a button second, so that one loop can press "Monthly", "Weekly"
    // and "Close".
    fireEvent.press(screen.queryByRole('tab', { name }) ?? screen.getByRole('button', { name }));
    // Fake timers do not move by themselves, so whatever the press left to a timer gets 500 ms
    // here.
    await act(async () => jest.advanceTimersByTime(500));
  }
  expect(toast).toHaveBeenCalledTimes(said);
  expect(screen.queryByText('Login Time', { exact: false })).toBeNull();
  const before = asked(/logs-info/).length;
  await act(async () => answer());
  // Counted from just before the held answer is released, so the one additional load is due to
  // that answer.
  expect(asked(/logs-info/)).toHaveLength(before + 1);
  await openLogs();
  // The sheet starts again at the choice of a log, untouched by the answer that came late.
  screen.getByText('Please select a log to edit or add a new log');
});

test('a network that goes and comes back leaves the open sheet as it is', async () => {
  answers[2] = [/org-level-config-app/, { isEmpRegularisationEnabled: true }];
  const view = await open();
  await press(/^09 \| Tue/);
  await press(/No shift Assigned/);
  fireEvent.press(screen.getByRole('radio', { name: /Check in/ }));
  await press('Continue');
  const before = asked(/logs-info/).length;
  for (const isConnected of [false, true]) {
    view.rerender(<Screen isConnected={isConnected} />);
    await act(async () => jest.advanceTimersByTime(500));
    // `getByRole` throws when nothing matches, so this line fails as soon as the sheet closes or
    // goes back a step.
    screen.getByRole('button', { name: 'Submit' });
  }
  expect(asked(/logs-info/)).toHaveLength(before);
});

test('a page left open leads on to the week that has begun meanwhile', async () => {
  // The spy still calls the real method; it is there to collect the listeners, so it has to be set
  // before the page opens.
  const onStateChange = jest.spyOn(appControl, 'onStateChange');
  await open();
  const nextWeek = () => screen.getByRole('button', { name: '14 Feb 2027 - 20 Feb 2027' });
  expect(nextWeek()).toBeDisabled();
  const before = asked(/logs-info/).length;
  // Moves the date without running any timer. 15 February lies in the week of the 14th to the
  // 20th, whose button was disabled until now.
  jest.setSystemTime(new Date('2027-02-15T09:00:00+05:30'));
  await act(async () => onStateChange.mock.calls.forEach(([listener]) => listener('active')));
  expect(nextWeek()).toBeEnabled();
  expect(asked(/logs-info/)).toHaveLength(before + 1);
});

test('a request without an answer may have been stored: the logs load again after it', async () => {
  answers[2] = [/org-level-config-app/, { isEmpRegularisationEnabled: true }];
  await open();
  await press(/^09 \| Tue/);
  await press(/No shift Assigned/);
  fireEvent.press(screen.getByRole('radio', { name: /Check in/ }));
  await press('Continue');
  // Queued only after the page has loaded and just before "Submit", so that no earlier request
  // uses up the failure.
  send.mockRejectedValueOnce(new AxiosError('Network Error'));
  await press('Submit');
  await press('Try again');
  // Counted after "Try again", so the additional load can only come from closing the sheet.
  const before = asked(/logs-info/).length;
  await press('Close');
  expect(asked(/logs-info/)).toHaveLength(before + 1);
});

test('without a network an arrow moves the period and leaves the days', async () => {
  await open(undefined, false);
  const before = asked(/logs-info/).length;
  await press('31 Jan 2027 - 06 Feb 2027');
  screen.getByText('31 Jan 2027 - 06 Feb 2027');
  // The 9th is not in the week now named above: the period has moved, but the days loaded earlier
  // stay on screen.
  screen.getByText('09 | Tue');
  expect(asked(/logs-info/)).toHaveLength(before);
});
