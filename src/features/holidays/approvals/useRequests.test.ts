/*
 * Checks that useRequests loads its list again after a decision that came back with an error, with
 * the service replaced by mocks.
 */
import { act, renderHook } from '@testing-library/react-native';
import { callApproveReject, getOptionalLeavesList } from './service';
import { useRequests } from './useRequests';

// Takes only the page logic from the real feature, without the rest of its index.
jest.mock('@/features/approvals', () => jest.requireActual('@/features/approvals/requestPages'));
jest.mock('./service', () => ({ callApproveReject: jest.fn(), getOptionalLeavesList: jest.fn() }));

const answer = (...uuids: string[]) => {
  const rows = uuids.map((uuid) => ({ uuid }));
  jest.mocked(getOptionalLeavesList).mockResolvedValue({ rows, sent: rows });
};

test('after a decision that failed the requests are asked for again: only its answer may have been lost', async () => {
  answer('asha', 'ravi');
  const { result } = renderHook(useRequests);
  await act(async () => undefined);
  // Set before decide, so that the reload gets the list without "asha".
  answer('ravi');
  jest.mocked(callApproveReject).mockResolvedValue({ error: new Error('Network Error') });
  await act(async () => void (await result.current.decide('asha', 'APPROVED')));
  expect(result.current.list.rows).toEqual([{ uuid: 'ravi' }]);
});
