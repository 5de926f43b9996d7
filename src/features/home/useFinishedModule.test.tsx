import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { keyValueStore } from '@/platform/storage';
import { store } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { useFinishedModule } from './useFinishedModule';

jest.mock('@/platform/files', () => ({ files: {} }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const start = (module: string) => renderHook(() => useFinishedModule(module), { wrapper });
const status = () => store.getState().user.userOnboardingStatus.data.status;

test('a module that was finished stays so when nobody answers at the next start, for that person alone', async () => {
  store.dispatch({ type: actionTypes.USER_ONBOARDING_STATUS, payload: { distributionId: 42, status: 'completed' } });
  const first = start('asha 42');
  await waitFor(async () => expect(await keyValueStore.getItem('finished-module')).toBe('asha 42'));
  first.unmount();

  store.dispatch({ type: 'LOGOUT' });
  store.dispatch({ type: actionTypes.USER_ONBOARDING_STATUS_ERROR, payload: { isUnanswered: true } });
  const other = start('imran 42');
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(status()).toBeUndefined();
  other.unmount();

  start('asha 42');
  await waitFor(() => expect(status()).toBe('COMPLETED'));
});
