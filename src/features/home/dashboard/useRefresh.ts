import { getOrgConfig, getUserData } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgId } from '@/store/selectors';
import { loadLeaveManagement } from '../useUserSetUp';

/** Gives a function that loads everything anew that the tiles depend on. */
export function useRefresh() {
  const dispatch = useAppDispatch();
  const orgId = useAppSelector(selectOrgId);
  return () => {
    void dispatch(getUserData({ key: 'refresh' }));
    dispatch(loadLeaveManagement());
    if (orgId) dispatch(getOrgConfig());
  };
}
