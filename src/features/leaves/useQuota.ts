import { useAppSelector } from '@/store';
import type { LeaveQuota } from '@/store/types';
import { useLoads } from '@/ui/kit/page/useLoads';
import type { Loads } from '@/ui/kit/page/loads';
import { keyFor } from './service/keyFor';

/** An employee's balances. What is held shows while it's asked for again, and stays when that fails. */
export function useQuota(empId: string): { quota?: LeaveQuota; loads: Loads } {
  const quota = useAppSelector(({ leaves }) => leaves.leaveData[empId]);
  const { isLoading, error } = useLoads('leaves', { first: keyFor('leaves', empId) });
  return { quota, loads: quota ? { isLoading: false, refreshError: error } : { isLoading, error } };
}
