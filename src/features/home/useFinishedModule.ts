import { useEffect } from 'react';
import { isCompleted } from '@/features/webHome';
import { keyValueStore } from '@/platform/storage';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';

const storeKey = 'finished-module';

const warn = (error: Error) => console.warn('The finished module could not be remembered', error.message);

/**
 * Remembers that the person has finished the module: without a network nobody tells of it, and they could not mark
 * their attendance. While the organisation's settings can't be read there is no module to remember.
 */
export function useFinishedModule(empId?: string, moduleId?: string | number): void {
  const dispatch = useAppDispatch();
  const { data, isUnanswered } = useAppSelector(({ user }) => user.userOnboardingStatus);
  const isFinished = isCompleted(data.status);
  useEffect(() => {
    if (!empId || !moduleId) return;
    const module = `${empId} ${moduleId}`;
    const recall = async () => {
      if ((await keyValueStore.getItem(storeKey)) !== module) return;
      dispatch({ type: actionTypes.USER_ONBOARDING_STATUS, payload: { moduleId, status: 'COMPLETED' } });
    };
    if (isFinished) keyValueStore.setItem(storeKey, module).catch(warn);
    else if (isUnanswered) recall().catch(warn);
  }, [dispatch, empId, moduleId, isFinished, isUnanswered]);
}
