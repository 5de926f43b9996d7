/*
 * Runs the hook against the real store with a faked HTTP client, and checks when it sends a
 * request and with what. Requests stay open until a test answers them, which lets it act while one
 * is on its way. Timers are faked so that the pause in typing can be stepped through.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { tellChanged } from '@/services/changes';
import { http } from '@/session';
import { store } from '@/store';
import { employeeEntry, supervisorEntry } from '../regularisationType';
import { getLogsApprovals } from '../service';
import { useApprovals } from './useApprovals';

// Plain actions take the place of the picture calls, so the store can dispatch them and no picture
// is loaded.
jest.mock('@/services/pictures', () => ({
  getAllEmpFaceRegFic: () => ({ type: 'none' }),
  removeTeamFaces: () => ({ type: 'none' }),
}));

const send = jest.spyOn(http, 'request');
/**
 * One function for each request sent, in order; calling it answers that request with an empty
 * page.
 */
let answers: (() => Promise<void>)[];
/**
 * Lists each request as search text and type. Without a search the text is empty, so the entry
 * starts with a comma.
 */
const asked = () =>
  send.mock.calls.map(([{ data }]) => {
    const { key, regularisationType } = data as Record<string, string>;
    return [key, regularisationType].join();
  });

const open = async () => {
  const { result } = renderHook(useApprovals, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  return result;
};

beforeEach(async () => {
  jest.useFakeTimers();
  store.dispatch({ type: 'LOGOUT' });
  answers = [];
  // One request is in the store before the hook runs. The mock is then reset, so this first load
  // isn't counted among those asked.
  send.mockReset().mockResolvedValueOnce({ data: { totalCount: 1, logs: { '2027-01-04': [{ _id: 'one' }] } } });
  await store.dispatch(getLogsApprovals());
  send.mockReset().mockImplementation(
    () => new Promise((resolve) => answers.push(() => act(async () => resolve({ data: { totalCount: 0, logs: {} } })))),
  );
});
afterEach(() => jest.useRealTimers());

// The second text comes after 200 ms and starts the wait again, so " as" is never sent. The field
// keeps its spaces, while the request gets the text trimmed.
test('the search goes with whatever is asked, once typing pauses', async () => {
  const list = await open();
  act(() => list.current.onSearch(' as'));
  act(() => void jest.advanceTimersByTime(200));
  act(() => list.current.onSearch(' asha '));
  act(() => void jest.advanceTimersByTime(300));
  act(() => list.current.onApplyFilter({ REQUEST_BY: [supervisorEntry] }));
  expect([list.current.searchText, asked()]).toEqual([' asha ', ['asha,employeeRegularisation', 'asha,supervisorRegularisation']]);

  act(() => list.current.onSearch('ravi'));
  // Applying a filter during the pause sends the new text at once, and the end of the pause must
  // not send it a second time.
  act(() => list.current.onApplyFilter({ REQUEST_BY: [employeeEntry] }));
  act(() => void jest.advanceTimersByTime(300));
  expect(asked().slice(2)).toEqual(['ravi,employeeRegularisation']);
});

test('after a decision the list is loaded again, but not before what is on its way has come', async () => {
  const list = await open();
  act(() => tellChanged('approvals'));
  // The reload runs quietly: the row stays and the list doesn't count as loading.
  expect([asked().length, list.current.list.isLoading, list.current.list.rows.length]).toEqual([1, false, 1]);
  await answers[0]();

  act(() => list.current.onApplyFilter({ REQUEST_BY: [supervisorEntry] }));
  act(() => tellChanged('approvals'));
  // The change came while the filter's request was open, so the reload waits; answering that
  // request brings the third.
  expect(asked()).toHaveLength(2);
  await answers[1]();
  expect(asked()).toEqual([',employeeRegularisation', ',supervisorRegularisation', ',supervisorRegularisation']);
});
