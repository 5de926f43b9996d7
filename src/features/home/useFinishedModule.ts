import { useEffect } from 'react';
import { isCompleted } from '@/features/webHome';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { store, useAppDispatch, useAppSelector, type RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';

const storeKey = 'finished-module';

const selectIsFinished = ({ user }: RootState) => isCompleted(user.userOnboardingStatus.data.status);

/** The service has told how far the person is, or that there is no such module for them. */
const selectIsAnswered = ({ user: { userOnboardingStatus } }: RootState) =>
  Boolean(userOnboardingStatus.data.distributionId) || (userOnboardingStatus.error && !userOnboardingStatus.isUnanswered);

/**
 * Remembers on the phone that the person has finished the module. At the next start they can then mark their attendance
 * before the service answers, or without an answer. Does nothing while the organisation's settings can't be read.
 */
export function useFinishedModule(empId?: string, moduleId?: string | number): void {
  const dispatch = useAppDispatch();
  const isFinished = useAppSelector(selectIsFinished);
  const isAnswered = useAppSelector(selectIsAnswered);
  useEffect(() => {
    if (!empId || !moduleId) return;
    const module = `${empId} ${moduleId}`;
    const recall = async () => {
      if ((await keyValueStore.getItem(storeKey)) !== module || selectIsAnswered(store.getState())) return;
      dispatch({ type: actionTypes.USER_ONBOARDING_STATUS, payload: { moduleId, status: 'COMPLETED' } });
    };
    const follow = () => {
      if (isFinished) return keyValueStore.setItem(storeKey, module);
      return isAnswered ? keyValueStore.removeItem(storeKey) : recall();
    };
    follow().catch((error) => warn('The finished module could not be remembered', error));
  }, [dispatch, empId, moduleId, isFinished, isAnswered]);
}
