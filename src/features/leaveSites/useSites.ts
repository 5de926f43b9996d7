import { useAppDispatch, useAppSelector } from '@/store';
import type { Site } from '@/store/types';
import { useLoads } from '@/ui/kit/page/useLoads';
import { getEmpSiteList, siteListKey } from './service';

const none: Site[] = [];

/** The sites at which an employee can take leave, and the chosen one. A single site is chosen without asking. */
export function useSites(empId: string, chosenId?: string) {
  const dispatch = useAppDispatch();
  const sites = useAppSelector(({ leaves }) => leaves.empSiteArray[empId]) ?? none;
  const { isLoading, error } = useLoads('leaves', { first: siteListKey(empId) });
  return {
    sites,
    siteId: sites.length === 1 ? sites[0].siteId : sites.find(({ siteId }) => siteId === chosenId)?.siteId,
    isLoading,
    error,
    reload: () => void dispatch(getEmpSiteList({ empId })),
  };
}
