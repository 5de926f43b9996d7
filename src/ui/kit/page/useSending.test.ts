/*
 * Checks where `useSending` reports a failed outcome. While the app is active it is kept in
 * `failure` and no dialog opens; in the background `failure` stays undefined and the mocked
 * `tellFailure` is called once.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { tellFailure } from '../overlays/tellFailure';
import { useSending } from './useSending';

jest.mock('../overlays/tellFailure', () => ({ tellFailure: jest.fn() }));

test.each([
  ['the page', 'active', 'Down', 0],
  ['a dialog that waits for whoever has put the phone away', 'background', undefined, 1],
] as const)('a failure is told by %s', async (_, state, shown, dialogs) => {
  AppState.currentState = state;
  jest.mocked(tellFailure).mockClear();
  const { result } = renderHook(() => useSending(async () => ({ error: 'Down' })));
  await act(() => result.current.send());
  expect([result.current.failure, jest.mocked(tellFailure).mock.calls.length]).toEqual([shown, dialogs]);
});
