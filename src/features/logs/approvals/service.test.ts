/*
 * Runs the approvals service against the real store, with the HTTP client spied on and the picture
 * calls mocked. A test queues its answers, dispatches a thunk, then reads the logs part of the
 * store. The store is shared by the tests, so each one starts with a logout.
 */
import { AxiosError } from 'axios';
import { getAllEmpFaceRegFic, removeTeamFaces } from '@/services/pictures';
import { http } from '@/session';
import { store } from '@/store';
import { getRegularisationType } from './regularisationType';
import { getApprovalFilters, getLogsApprovals } from './service';

// The service dispatches what these return, so they must give an action rather than undefined.
jest.mock('@/services/pictures', () => ({
  getAllEmpFaceRegFic: jest.fn(() => ({ type: 'none' })),
  removeTeamFaces: jest.fn(() => ({ type: 'none' })),
}));

/**
 * Without a queued answer the spy calls the real method, so a test has to queue one for each
 * request it causes.
 */
const send = jest.spyOn(http, 'request');
const logs = () => store.getState().logs;
const both = ['employeeRegularisation', 'supervisorRegularisation'] as const;

beforeEach(() => {
  // The service loads faces from a timer; with fake timers that happens only when a test moves the
  // clock.
  jest.useFakeTimers();
  // Clears recorded calls but not queued answers, so one left unused would go to the next test.
  jest.clearAllMocks();
  store.dispatch({ type: 'LOGOUT' });
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

/**
 * The ids count up from the third argument: 4 requests from 6 are log-6 to log-9. Reusing a number
 * makes a request come twice.
 */
const requests = (day: string, count: number, from = 0) => ({
  [day]: Array.from({ length: count }, (_, index) => ({
    _id: `log-${from + index}`,
    empId: `emp-${from + index}`,
    employeeDetails: [{ regFaceUrl: `faces/${from + index}.jpg` }],
  })),
});
/**
 * Answers are used up in the order of the requests. Where both kinds are asked for, the employees'
 * answer comes first.
 */
const answer = (...pages: ({ totalCount: number; logs?: object } | Error)[]) =>
  pages.forEach((page) => (page instanceof Error ? send.mockRejectedValueOnce(page) : send.mockResolvedValueOnce({ data: page })));
const shown = () =>
  logs().logsApprovals.logs?.map((section: { regualrisedDate: string; data: object[] }) => [section.regualrisedDate, section.data.length]);

test.each([
  [true, true, true, true, both],
  [true, true, true, false, 'supervisorRegularisation'],
  [true, true, false, true, 'employeeRegularisation'],
  [false, true, true, true, 'supervisorRegularisation'],
  [true, false, true, true, 'employeeRegularisation'],
  [false, true, false, true, ''],
] as const)('the kinds to decide, case %#', (isEmp, isSupervisors, hasSupervisorPermission, hasEmployeePermission, expected) =>
  expect(
    getRegularisationType({
      isEmpRegularisationEnabled: isEmp,
      isRegularisationEnabled: isSupervisors,
      hasSupervisorPermission,
      hasEmployeePermission,
    }),
  ).toEqual(expected),
);

// The first case adds 3 and 5 but shows employees only. In the second, 0 employees' requests let
// the supervisors' page through. In the third the failed kind adds 0 to the 1.
test.each([
  ['employees first', [{ totalCount: 3, logs: requests('2027-01-04', 3) }, { totalCount: 5 }], 8, 'employeeRegularisation'],
  ['supervisors alone', [{ totalCount: 0 }, { totalCount: 2, logs: requests('2027-01-04', 2) }], 2, 'supervisorRegularisation'],
  ['one kind that failed', [{ totalCount: 1, logs: requests('2027-01-04', 1) }, new Error('Down')], 1, 'employeeRegularisation'],
])('counts both kinds and shows one: %s', async (_, pages, totalCount, type) => {
  answer(...pages);
  await store.dispatch(getLogsApprovals({ regularisationType: both }));
  expect(logs()).toMatchObject({ logsApprovals: { totalCount }, filterObj: { REQUEST_BY: [{ id: type }] } });
});

test('a further page joins its days; one that failed is asked for again', async () => {
  // The 10 requests fill a page and 13 is more than 10, so there is more to load. The later day is
  // given first to show that the days get sorted.
  answer({ totalCount: 13, logs: { ...requests('2027-01-05', 6), ...requests('2027-01-04', 4, 6) } });
  await store.dispatch(getLogsApprovals());
  expect(shown()).toEqual([['2027-01-04', 4], ['2027-01-05', 6]]);
  expect(logs().isMoreApprovalLogs).toBe(true);
  expect(removeTeamFaces).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(2000);
  expect(Object.keys(jest.mocked(getAllEmpFaceRegFic).mock.calls[0][0])).toHaveLength(10);

  const more = () =>
    store.dispatch(getLogsApprovals({ key: 'approvalLogsLoadMore', isLoadMore: true, pageNumber: 2 }));
  // After this failure the page number must still be 1, since the next page to ask for is worked
  // out from it.
  answer(new AxiosError('Network Error'));
  await more();
  expect(logs()).toMatchObject({ isMoreApprovalLogs: true, approvalLogPageNumber: 1, logsApprovals: { totalCount: 13 } });

  // Meanwhile one more request came in, so that the last of the first page comes again.
  answer({ totalCount: 14, logs: { ...requests('2027-01-05', 2, 5), ...requests('2027-01-06', 2, 10) } });
  // This page repeats log-5 and log-6, the latter under another day. Neither may be added again,
  // so the first two days stay at 4 and 6 and only log-10 and log-11 are new.
  await more();
  expect(shown()).toEqual([['2027-01-04', 4], ['2027-01-05', 6], ['2027-01-06', 2]]);
  // The 4 records of the answer decide this, repeats included, not the length of the joined list:
  // 4 is less than a page of 10.
  expect(logs().isMoreApprovalLogs).toBe(false);
});

test('a failed load leaves what was counted', async () => {
  answer({ totalCount: 3, logs: requests('2027-01-04', 3) }, new Error('Down'), new Error('Down'));
  await store.dispatch(getLogsApprovals());
  // Both kinds have to fail here, as one failure alone would count as an empty page. The first
  // failure's message is the one kept.
  await store.dispatch(getLogsApprovals({ regularisationType: both }));
  expect(logs()).toMatchObject({ logsApprovals: { totalCount: 3 }, error: { approvalLogs: 'Down' } });
});

test("a network's sign-in page says nothing about the filters", async () => {
  const filters = { siteFilters: { north: 'North Gate' } };
  send.mockResolvedValueOnce({ data: filters }).mockResolvedValueOnce({ data: '<!doctype html>' });
  await store.dispatch(getApprovalFilters());
  await store.dispatch(getApprovalFilters());
  expect(logs()).toMatchObject({ approvalFilters: filters, error: { approvalLogFilters: expect.any(String) } });
});
