import { useAppSelector } from '@/store';
import { useLoads } from '@/ui/kit/page/useLoads';
import type { Loads } from '@/ui/kit/page/loads';
import { keyFor } from './service/keyFor';
import type { LeaveQuota } from './types';

/** An employee's balances. What is held shows while it's asked for again, and stays when that fails. */
export function useQuota(empId: string): { quota?: LeaveQuota; loads: Loads } {
  const quota: LeaveQuota | undefined = useAppSelector(({ leaves }) => leaves.leaveData[empId]);
  const { isLoading, error } = useLoads('leaves', { first: keyFor('leaves', empId) });
  return { quota, loads: quota ? { isLoading: false, refreshError: error } : { isLoading, error } };
}
