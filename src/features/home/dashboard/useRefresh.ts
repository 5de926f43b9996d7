import { useCallback, useEffect } from 'react';
import { getLeaveMgmtConfig } from '@/features/leaves';
import { getOrgConfig, getUserData } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectClientId, selectOrgId, useRight } from '@/store/selectors';

/** Loads what the tiles depend on, and gives what loads it afresh. */
export function useRefresh() {
  const dispatch = useAppDispatch();
  const orgId = useAppSelector(selectOrgId);
  const clientId = useAppSelector(selectClientId);
  const mayTakeLeave = useRight('ZELVORA_BUSINESS_TAVREL:LEAVE');

  const loadLeaveManagement = useCallback(() => {
    if (orgId && mayTakeLeave) void dispatch(getLeaveMgmtConfig({ orgId }));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the request names the client
  }, [dispatch, orgId, clientId, mayTakeLeave]);
  useEffect(loadLeaveManagement, [loadLeaveManagement]);

  return () => {
    void dispatch(getUserData({ key: 'refresh' }));
    loadLeaveManagement();
    if (orgId) dispatch(getOrgConfig());
  };
}
