/*
 * Runs `useRequests` and `useDecision` together, as a screen would, against a list kept in memory.
 * Each test decides through the second hook and then looks at the rows of the first.
 */
import { act, renderHook } from '@testing-library/react-native';
import { alreadyDecided } from '@/services/requests';
import { useDecision } from './useDecision';
import { useRequests, type RequestService } from './useRequests';

interface Leave {
  uuid: string;
  status?: string;
}

const ok = { answer: {}, isOvertaken: false };

/** The service's list, and how it answers to decisions. */
async function open(send: (decide: () => void) => Promise<{ error: unknown } | typeof ok>) {
  let waiting: Leave[] = [{ uuid: 'asha' }, { uuid: 'ravi' }];
  const service: RequestService<Leave, never> = {
    askPage: async () => ({ rows: waiting, sent: waiting }),
    // Builds a new array instead of changing the old one, so rows already handed out stay as they
    // were.
    send: ({ uuid }) => send(() => (waiting = waiting.filter((each) => each.uuid !== uuid))),
    decided: (request, { status }) => ({ ...request, status }),
  };
  const { result } = renderHook(() => {
    const requests = useRequests(service);
    return { rows: requests.list.rows, decision: useDecision(requests) };
  });
  // Lets the first page arrive, which the hook asks for in an effect.
  await act(async () => undefined);
  return result;
}

test('a decided request stays with its decision', async () => {
  const screen = await open(async (decide) => {
    decide();
    return ok;
  });
  await act(() => screen.current.decision.approve(screen.current.rows[0]));
  // The service no longer lists asha, so her row shows that the list was changed in place and not
  // loaded again.
  expect(screen.current.rows).toEqual([{ uuid: 'asha', status: 'APPROVED' }, { uuid: 'ravi' }]);
});

test('after a decision that failed the requests are asked for again, and its comment waits with the reason', async () => {
  const screen = await open(async (decide) => {
    decide(); // as a colleague, while the comment was being typed
    return { error: new Error(alreadyDecided) };
  });
  const [asha] = screen.current.rows;
  act(() => screen.current.decision.askForComment(asha));
  await act(async () => void (await screen.current.decision.reject('Too many are away')));
  // The failure loads the list again, now without asha, while `rejected` still holds her so that
  // the comment can stay open.
  expect([screen.current.rows, screen.current.decision.rejected]).toEqual([[{ uuid: 'ravi' }], asha]);
});
