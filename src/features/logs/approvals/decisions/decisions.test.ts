/*
 * Takes decisions on regularisation requests through the app's own store and thunks, with the HTTP
 * call replaced by a mock. Each test starts with requests 'one' and 'two' loaded, moves a fake
 * clock, then compares what was sent, what is hidden and which error the store holds. All requests
 * share one mock, so answers queued with a "Once" method are used up in the order of the calls.
 */
import { dialogs } from '@/platform/dialogs';
import { onChange } from '@/services/changes';
import { alreadyDecided, changedSince, failureMessage } from '@/services/requests';
import { http, session, type Identity } from '@/session';
import { store } from '@/store';
import type { ApprovalLogItem, OrgAppConfig } from '@/store/types';
import { sendLeftDecisions } from '../../startUp';
import { approveRejectLog, getLogsApprovals, type ApprovePayload } from '../service';
import { decide, sendWaiting, type Status } from './decide';
import { getRegApprovalStatus, getSelfRegApprovalStatus } from './decisionStatus';
import { openDecisions } from './openDecisions';

// Both functions return a plain action, so dispatching one is valid and sends no request that
// would use up a queued answer.
jest.mock('@/services/pictures', () => ({
  getAllEmpFaceRegFic: () => ({ type: 'none' }),
  removeTeamFaces: () => ({ type: 'none' }),
}));

const loginTime = '2027-01-04 03:30:00';
const send = jest.spyOn(http, 'request');
const logs = () => store.getState().logs;
/**
 * The store keeps the requests in groups. Flattening them gives one list in the order shown, or
 * undefined while no list is loaded.
 */
const items = () => logs().logsApprovals.logs?.flatMap(({ data }) => data);
const listed = () => items()?.map(({ logId }) => logId);
const itemOf = (id: string) => items()!.find(({ logId }) => logId === id)!;
/**
 * Returns what the dispatched decision returns, the function that takes it back. So
 * approve('one')() decides and undoes at once.
 */
const approve = (logId: string, isWatched = true) =>
  store.dispatch(decide({ item: itemOf(logId), status: 'APPROVED' }, { onSending: jest.fn(), isWatched: () => isWatched }));
/**
 * Picks decisions by their URL, since list loads go through the same mock. Failed decisions count
 * too, as the call is recorded before its answer.
 */
const decisions = () =>
  send.mock.calls.filter(([{ url }]) => url?.includes('approve/logs')).map(([{ data }]) => (data as ApprovePayload).data.logId);

// The clock is faked before anything can set a timer, and the sign-out comes before the load.
// mockReset also drops answers that an earlier test queued but didn't use.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
  send.mockReset().mockResolvedValue({ data: { totalCount: 2, logs: { '2027-01-04': [{ _id: 'one', nameInLowerCase: 'asha rao' }], '2027-01-05': [{ _id: 'two' }] } } });
  await store.dispatch(getLogsApprovals());
});
afterEach(() => jest.useRealTimers());

test('a request is hidden through reloads until its decision is answered, and then gone', async () => {
  approve('one');
  await store.dispatch(getLogsApprovals());
  // The clock hasn't moved yet, so nothing has been sent, and the reload must not bring 'one' back
  // into view.
  expect([logs().hiddenApprovals, decisions()]).toEqual([['one'], []]);
  await jest.advanceTimersByTimeAsync(2000);
  expect([logs().hiddenApprovals, decisions(), listed()]).toEqual([[], ['one'], ['two']]);
});

test('a failed decision brings back its own request, is told for a while, and has the list loaded again', async () => {
  const reload = jest.fn();
  const stop = onChange('approvals', reload);
  approve('one');
  // 'one' is decided at 0 ms and 'two' at 500 ms. Advancing by 1500 reaches 2000, when only 'one'
  // goes out and meets the queued rejection; 'two' is still hidden.
  await jest.advanceTimersByTimeAsync(500);
  approve('two');
  send.mockRejectedValueOnce(new Error('Down'));
  await jest.advanceTimersByTimeAsync(1500);
  expect([logs().hiddenApprovals, logs().error.approveRejectLogs]).toEqual([['two'], 'Down']);
  expect(reload).toHaveBeenCalledTimes(1);
  stop();
  // At 2600 ms 'two' has been sent and has left the list, while the message about 'one' must
  // outlast that success. By 4100 ms it has to be gone.
  await jest.advanceTimersByTimeAsync(600);
  expect([listed(), logs().error.approveRejectLogs]).toEqual([['one'], 'Down']);
  await jest.advanceTimersByTimeAsync(1500);
  expect(logs().error.approveRejectLogs).toBe(false);
});

test('a request that the employee has sent anew isn\'t decided unseen', async () => {
  // The list is loaded with 03:00 as the time of change, but the service answers 04:00 when the
  // decision is due. The decision is then dropped and the request shown again; after a reload both
  // times agree and it goes out.
  const waiting = (modifiedOn: string) => ({ data: { totalCount: 1, logs: { '2027-01-04': [{ _id: 'one', action: 'DELETE', modifiedOn }] } } });
  send.mockResolvedValue(waiting('2027-01-05 03:00:00'));
  await store.dispatch(getLogsApprovals());
  approve('one');
  send.mockResolvedValue(waiting('2027-01-05 04:00:00'));
  await jest.advanceTimersByTimeAsync(2000);
  expect([decisions(), logs().hiddenApprovals, logs().error.approveRejectLogs]).toEqual([[], [], changedSince]);
  await store.dispatch(getLogsApprovals());
  approve('one');
  await jest.advanceTimersByTimeAsync(2000);
  expect(decisions()).toEqual(['one']);
});

test('a decision is sent once, and at once when the list is left', async () => {
  approve('one');
  expect(decisions()).toEqual([]);
  // The first call sends what waits, the second must find nothing left. Passing the usual 2000 ms
  // afterwards shows that the timer doesn't send it again.
  sendWaiting();
  sendWaiting();
  await jest.advanceTimersByTimeAsync(0);
  expect(decisions()).toEqual(['one']);
  await jest.advanceTimersByTimeAsync(2000);
  expect(decisions()).toEqual(['one']);
});

test('nothing is sent of what was taken back or left by a sign-out', async () => {
  approve('one')();
  expect(logs().hiddenApprovals).toEqual([]);
  // The next caller of session.watch gets a check that answers false, as if the session in which
  // 'two' was decided had ended.
  const isHere = jest.spyOn(session, 'watch').mockReturnValueOnce(() => false);
  approve('two');
  await jest.advanceTimersByTimeAsync(2000);
  expect(decisions()).toEqual([]);
  isHere.mockRestore();
});

test('a failure is told wherever the supervisor is by then', async () => {
  const alert = jest.spyOn(dialogs, 'alert').mockImplementation();
  // With nobody watching the list the failure is told in an alert. The name was loaded as 'asha
  // rao' and must appear there with capitals.
  approve('one', false);
  send.mockRejectedValueOnce(new Error('Down'));
  await jest.advanceTimersByTimeAsync(2000);
  expect(alert).toHaveBeenCalledWith('Regularisation approvals', expect.stringContaining('Asha Rao'), expect.anything());
});

/**
 * An answer with the logs of one site. Each log has id 'one' and the shared login time unless
 * overridden; held() has no logs at all, which means that the log is gone.
 */
const held = (...logs: object[]) => ({ data: [{ siteId: 'north', logs: logs.map((log) => ({ _id: 'one', loginTime, ...log })) }] });
const awaited = held({ regularisationStatus: 'AWAITING_APPROVAL' });
const list = (...ids: string[]) => ({ data: { totalCount: ids.length, logs: { '2027-01-04': ids.map((_id) => ({ _id })) } } });

// Each row gives the action asked for, the decision, the answers that follow the lost one, and the
// expected failure, where undefined means it counts as arrived. For an escalation the log still
// awaits approval, so the list decides: with only 'two' in it, 'one' was handed on.
test.each<[string, ApprovalLogItem['action'], Status, object[], string | undefined]>([
  ['was approved', 'UPDATE', 'APPROVED', [held({})], undefined],
  ['was refused by a colleague', 'UPDATE', 'APPROVED', [held({ regularisationStatus: 'REJECTED' })], alreadyDecided],
  ['was approved by a colleague', 'UPDATE', 'REJECTED', [held({})], alreadyDecided],
  ['still waits', 'UPDATE', 'APPROVED', [awaited, list('one')], 'Down'],
  ['was handed on', 'UPDATE', 'ESCALATED', [awaited, list('two')], undefined],
  ['was a new log and is gone', 'CREATE', 'REJECTED', [held()], undefined],
  ['was a new log and is gone, though approved', 'CREATE', 'APPROVED', [held()], alreadyDecided],
  ['was a deletion and the log is gone', 'DELETE', 'APPROVED', [held()], undefined],
])('a decision without an answer has arrived, or not, when the request %s', async (_, action, regularisationStatus, answers, expected) => {
  // The order matters: the rejection is for the decision itself, and the answers after it are for
  // the requests that find out what became of it.
  send.mockRejectedValueOnce(new Error('Down'));
  answers.forEach((answer) => send.mockResolvedValueOnce(answer));
  const approvePayload = { regularisationType: 'employeeRegularisation' as const, data: { logId: 'one', regularisationStatus, comment: '' } };
  const outcome = await store.dispatch(approveRejectLog({ approvePayload, empId: 'asha', empName: 'asha rao', action, loginTime }));
  expect('error' in outcome ? failureMessage(outcome.error) : undefined).toBe(expected);
});

test('what was decided right before the app was closed is sent at its next start, for whoever has decided', async () => {
  // The user must be set before deciding, since a stored decision is sent again only for the
  // person who made it.
  store.dispatch({ type: 'USER_DATA', key: 'userData', payload: { user: { empId: 'ravi' } as Identity } });
  approve('one');
  approve('two')();
  jest.clearAllTimers(); // the app is closed
  await sendLeftDecisions('meera');
  expect(decisions()).toEqual([]);
  await sendLeftDecisions('ravi');
  await jest.advanceTimersByTimeAsync(0);
  expect([decisions(), await openDecisions.read()]).toEqual([['one'], []]);

  // 'two' still waits in this run, so looking for left decisions must not send it early or twice.
  // It goes out once, when its own 2000 ms are over.
  approve('two');
  await sendLeftDecisions('ravi'); // the window is drawn anew
  expect(decisions()).toEqual(['one']);
  await jest.advanceTimersByTimeAsync(2000);
  expect(decisions()).toEqual(['one', 'two']);
});

const grant = (...rights: string[]) =>
  store.dispatch({
    type: 'USER_DATA',
    key: 'userData',
    payload: { orgId: 'org', permissions: Object.fromEntries(rights.map((right) => [right, { org: true }])) },
  });

// Up to level 1 no right is needed to approve. At level 2 the right decides between approving and
// escalating, and false means neither is possible.
test.each<[OrgAppConfig['regularisation'], string[], string | false]>([
  [undefined, [], 'APPROVED'],
  [{ level: 1 }, [], 'APPROVED'],
  [{ level: 2 }, ['APPROVE-REJECT'], 'APPROVED'],
  [{ level: 2 }, ['ESCALATE-REJECT'], 'ESCALATED'],
  [{ level: 2 }, [], false],
])('with %j and the rights %j approving means %s', (levels, rights, expected) => {
  // Both settings get the same levels, so one row covers the requests of employees and of
  // supervisors, each with its own prefix for the rights.
  store.dispatch({ type: 'ORG_CONFIG_DATA', key: 'orgConfig', payload: { regularisation: levels, empRegularisation: levels } });
  grant(...rights.map((right) => `TEAM_REGULARISATION:${right}`));
  expect(getRegApprovalStatus(store.getState())).toBe(expected);
  grant(...rights.map((right) => `TEAM_SELF_REGULARISATION:${right}`));
  expect(getSelfRegApprovalStatus(store.getState())).toBe(expected);
});
