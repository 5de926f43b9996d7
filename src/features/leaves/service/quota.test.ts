/*
 * Runs the leave thunks against the real store, with `http.request` replaced by a spy, and reads
 * the outcome from the `leaves` slice. Queued answers are used up in the order in which requests
 * are sent, so the order of the dispatches is part of each test. The store and the spy are shared,
 * which is why both are reset before each test.
 */
import { http } from '@/session';
import { holdAnswer } from '@/session/testing/holdAnswer';
import { store } from '@/store';
import { getLeaveMgmtConfig, getLeaveQuota, getOptionalLeavesCount, getPendingLeaveCount } from '..';

const send = jest.spyOn(http, 'request');
const leaves = () => store.getState().leaves;

beforeEach(() => {
  store.dispatch({ type: 'LOGOUT' });
  send.mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
});

const quota = (leaveName: string) => ({ leaves: [{ uuid: leaveName, leaveName }], compOff: {} });

it('keeps each employee’s balances apart, whichever answer comes last', async () => {
  // The held answer goes to the first request, so the member's request is sent first and finishes
  // last.
  const answerForMember = holdAnswer(quota('casual leaves'));
  send.mockResolvedValueOnce({ data: quota('annual leaves') });
  const ofMember = store.dispatch(getLeaveQuota({ empId: 'emp/1' }));
  await store.dispatch(getLeaveQuota());
  expect(leaves().loading).toEqual({ leaves: false, 'leaves emp/1': true });
  answerForMember();
  await ofMember;

  const names = Object.entries(leaves().leaveData).map(([empId, held]) => [empId, held?.leaves[0].leaveName, held?.compOff]);
  // `readQuota` turns a `compOff` without keys into `undefined`, so the `{}` of both answers is
  // gone here.
  expect(names).toEqual([['', 'annual leaves', undefined], ['emp/1', 'casual leaves', undefined]]);
  expect(send.mock.calls.map(([{ url }]) => url?.split('/emp/')[1])).toEqual(['leave-quota?empId=emp%2F1', 'leave-quota']);
});

it('knows that leaves are managed until the service says otherwise', async () => {
  // The flag is checked only after both answers, so the second must leave the value of the first.
  for (const data of [{ isLeaveMgmtEnabled: true }, '']) {
    send.mockResolvedValueOnce({ data });
    await store.dispatch(getLeaveMgmtConfig({ orgId: 'org' }));
  }
  expect(leaves().isLeaveMgmtEnabled).toBe(true);
});

it('counts what waits, and keeps a count that could not be renewed', async () => {
  send.mockResolvedValueOnce({ data: { totalCount: 4 } }).mockResolvedValueOnce({ data: { totalCount: 2 } });
  // Applies once the two queued answers are used up: the third and fourth calls fail, and 4 and 2
  // must remain.
  send.mockRejectedValue(new Error('Network Error'));
  for (const count of [getPendingLeaveCount, getOptionalLeavesCount, getPendingLeaveCount, getOptionalLeavesCount])
    await store.dispatch(count());
  expect(leaves()).toMatchObject({
    totalPendingLeaveCount: 4,
    totalPendingHolidayCount: 2,
    error: { pendingLeaveApprovalCount: 'Network Error' },
  });
});
