import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';
import { useReloadAfterChange } from '@/services/changes';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectClientId, selectOrgConfig, selectOrgId, selectPermissions } from '@/store/selectors';
import { countPendingApprovals } from './service';

/**
 * Loads the requests that wait for the person whenever the screen comes into view, and after a decision. Nothing is
 * asked before the organisation's configuration tells which kinds there are.
 */
export function usePendingApprovals() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const orgConfig = useAppSelector(selectOrgConfig);
  const permissions = useAppSelector(selectPermissions);
  const place = `${useAppSelector(selectOrgId)} ${useAppSelector(selectClientId)}`;
  const load = useCallback(
    async (key?: 'logsAfterApproveReject') => {
      if (Object.keys(orgConfig).length > 0) await dispatch(countPendingApprovals(key));
    },
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the count follows these rights and their place
    [dispatch, orgConfig, permissions, place],
  );
  useFocusEffect(useCallback(() => void load(), [load]));
  useReloadAfterChange('approvals', () => isFocused && load('logsAfterApproveReject'));
  return load;
}
