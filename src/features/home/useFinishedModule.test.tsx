/*
 * Runs useFinishedModule against the app's store to check when a finished module is remembered,
 * recalled and forgotten. The helpers dispatch the actions for a user record and for the service's
 * answers, and remembered reads what is stored on the phone. Unmounting, logging out and starting
 * again plays a new start of the app.
 */
import { act, configure, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { keyValueStore } from '@/platform/storage';
import { store } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { useFinishedModule } from './useFinishedModule';

jest.mock('@/platform/files', () => ({ files: {} }));
configure({ asyncUtilTimeout: 60_000 });

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * The module id is read inside the render callback without a subscription, so a test that changes
 * the record calls rerender for the hook to see it.
 */
const start = (empId: string) =>
  renderHook(() => useFinishedModule(empId, store.getState().user.userData.customisationData?.orgCustomizations?.moduleId), { wrapper });
const readRecord = (customisationData: object) => store.dispatch({ type: actionTypes.USER_DATA, payload: { customisationData } });
const withModule = (moduleId: number) => ({ orgCustomizations: { isMandateModule: true, moduleId } });
/**
 * The distributionId counts as an answer from the service. A recalled status has none and is
 * written 'COMPLETED' in capitals, so the spelling shows where a status came from.
 */
const answer = (moduleId: number, known = 'completed') =>
  store.dispatch({ type: actionTypes.USER_ONBOARDING_STATUS, payload: { moduleId, distributionId: 7, status: known } });
const ask = () => store.dispatch({ type: actionTypes.USER_ONBOARDING_STATUS_LOAD });
/**
 * With isUnanswered true no answer came and the memory stays. False means the service did answer,
 * with an error, which clears it.
 */
const fail = (isUnanswered: boolean) => store.dispatch({ type: actionTypes.USER_ONBOARDING_STATUS_ERROR, payload: { isUnanswered } });
const status = () => store.getState().user.userOnboardingStatus.data.status;
const remembered = () => keyValueStore.getItem('finished-module');
/**
 * Gives the hook time to act where nothing should happen, since waitFor would accept the unchanged
 * state at once.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

beforeEach(() => {
  store.dispatch({ type: 'LOGOUT' });
  readRecord(withModule(42));
});

test('at the next start a finished module stays so until the service answers, for that person alone', async () => {
  answer(42);
  const first = start('asha');
  await waitFor(async () => expect(await remembered()).toBe('asha 42'));
  first.unmount();

  store.dispatch({ type: 'LOGOUT' });
  readRecord(withModule(42));
  ask();
  const other = start('imran');
  await settle();
  expect(status()).toBeUndefined();
  other.unmount();

  start('asha');
  await waitFor(() => expect(status()).toBe('COMPLETED'));
  act(() => void fail(true));
  expect(status()).toBe('COMPLETED');
});

test.each([
  ['unfinished after all', () => answer(42, 'started'), 'started'],
  ['not there for the person', () => fail(false), undefined],
])('a module that is %s is forgotten', async (_, tell, known) => {
  await keyValueStore.setItem('finished-module', 'asha 42');
  start('asha');
  await waitFor(() => expect(status()).toBe('COMPLETED'));
  act(() => void tell());
  await waitFor(async () => expect([status(), await remembered()]).toEqual([known, null]));
});

test('another module that takes its place is not finished with it, but settings that can not be read change nothing', async () => {
  answer(42);
  const { rerender } = start('asha');
  // This record has no module id, so the hook returns early and touches neither the status nor the
  // storage.
  act(() => void readRecord({ error: true }));
  rerender({});
  await settle();
  expect([status(), await remembered()]).toEqual(['completed', 'asha 42']);

  // The stored 'asha 42' doesn't match 'asha 43', so it isn't recalled, and with no answer yet for
  // module 43 it isn't removed either.
  act(() => void readRecord(withModule(43)));
  rerender({});
  await waitFor(async () => expect([status(), await remembered()]).toEqual([undefined, 'asha 42']));
});
