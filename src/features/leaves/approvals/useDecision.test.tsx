/*
 * Plays through a rejection that the server carries out but whose answer never arrives. The list
 * and the decision run in one rendered hook, joined by the refresh, as a failure has to make the
 * list ask again. In the end the request must be gone from the list and from the comment sheet.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { http } from '@/session';
import { store } from '@/store';
import { useDecision } from './useDecision';
import { useRequests } from './useRequests';

jest.mock('@/platform/files', () => ({ files: {} }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it('shows what became of a decision whose answer was lost', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const request = { uuid: 'a', startDate: '2027-01-05', endDate: '2027-01-05' };
  // Plays the server's memory, so that later answers show what the decision did.
  let waiting = [request];
  jest.spyOn(http, 'request').mockImplementation(async ({ url = '' }) => {
    // Requests are told apart by their address: first the count, then the lists, and what remains
    // is the decision.
    if (url.includes('isCount')) return { data: { totalCount: waiting.length } };
    if (!url.includes('approve-reject')) return { data: waiting };
    // Emptied before the error is thrown: the decision counts, and just its answer is lost.
    waiting = [];
    throw new Error('Network Error');
  });
  const { result } = renderHook(
    () => {
      const { list, refresh } = useRequests();
      return { rows: list.rows, decision: useDecision(refresh) };
    },
    { wrapper },
  );
  // Lets the first load finish and be rendered.
  await act(async () => undefined);
  expect(result.current.rows).toEqual([request]);

  // Needs an act of its own: sendRejection reads the rejected request from the last render, and
  // would return at once if that hadn't happened yet.
  act(() => result.current.decision.reject(request));
  await act(async () => void (await result.current.decision.sendRejection('Too many are away', false)));
  // A failed rejection doesn't clear the request itself. It becomes undefined because the list no
  // longer holds it.
  expect([result.current.rows, result.current.decision.rejected]).toEqual([[], undefined]);
});
