import { useAppSelector } from '@/store';

/** Whether the service hasn't decided on a marking for oneself yet. */
export const useHasOwnWaiting = (): boolean =>
  useAppSelector(({ tavrelrvReducer }) => Boolean(tavrelrvReducer.offlineDataArr?.some(({ meaning }) => meaning !== 'others')));
