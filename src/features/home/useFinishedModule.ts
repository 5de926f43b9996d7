import { useEffect } from 'react';
import { isCompleted } from '@/features/webHome';
import { keyValueStore } from '@/platform/storage';
import { setUserModuleStatusComplete } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';

const storeKey = 'finished-module';

const warn = (error: Error) => console.warn('The finished module could not be remembered', error.message);

/**
 * Remembers that the person has finished the module: without a network nobody tells of it, and they could not mark
 * their attendance. `module` names the person too.
 */
export function useFinishedModule(module: string): void {
  const dispatch = useAppDispatch();
  const { data, isUnanswered } = useAppSelector(({ user }) => user.userOnboardingStatus);
  const isFinished = isCompleted(data.status);
  useEffect(() => {
    const recall = async () => {
      if ((await keyValueStore.getItem(storeKey)) === module) dispatch(setUserModuleStatusComplete());
    };
    if (isFinished) keyValueStore.setItem(storeKey, module).catch(warn);
    else if (isUnanswered) recall().catch(warn);
  }, [dispatch, module, isFinished, isUnanswered]);
}
