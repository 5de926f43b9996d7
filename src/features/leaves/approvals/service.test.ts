/*
 * Holds back the answer to a refresh until a decision has gone through, then lets the outdated
 * answer in. The store must end up with no waiting request and with the refresh no longer marked
 * as running.
 */
import { http } from '@/session';
import { store } from '@/store';
import { noFilter, toQuery } from './filter';
import { approveRejectLeave, getPendingLeave } from './service';

jest.mock('@/platform/files', () => ({ files: {} }));

const send = jest.spyOn(http, 'request');
const request = { uuid: 'a', startDate: '2027-01-05', endDate: '2027-01-05' };

it('a refresh that was on its way doesn’t show a decided request as waiting', async () => {
  const query = toQuery('PENDING', noFilter);
  send.mockResolvedValueOnce({ data: [request] });
  await store.dispatch(getPendingLeave({ query }));

  // Gets its real body when the promise below is made; calling it then releases the old list,
  // which still holds the request.
  let answerRefresh = () => undefined as void;
  send.mockReturnValueOnce(new Promise((resolve) => (answerRefresh = () => resolve({ data: [request] }))));
  const refresh = store.dispatch(getPendingLeave({ query, key: 'refresh' }));
  // Answers are used up in the order of the calls: first the one to the decision, then an empty
  // list.
  send.mockResolvedValueOnce({ data: {} }).mockResolvedValueOnce({ data: [] });
  await store.dispatch(
    approveRejectLeave({ employeeName: '', leaveAppliedIds: ['a'], leaveDate: '', reason: '', status: 'APPROVED' }),
  );
  answerRefresh();
  await refresh;
  // Lets promise callbacks that are still queued run before the store is read.
  await new Promise(setImmediate);
  expect(store.getState().leaves).toMatchObject({ pendingLeaveApprovalList: [], loading: { refresh: false } });
});
