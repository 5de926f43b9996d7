import { useContext } from 'react';
import { DeviceContext } from '@/session';
import { useAppSelector } from '@/store';
import type { DaySiteList } from '@/store/types';
import { troubleOf, type Trouble } from '../shared/troubles';

/** Why a list of sites couldn't be loaded. An empty list without such a reason means that there are none. */
export function useTrouble({ lacksNearSites }: DaySiteList, hasSites: boolean): Trouble | undefined {
  const { isConnected } = useContext(DeviceContext);
  const error = useAppSelector(({ dashboard }) => dashboard.error);
  if (!isConnected) return hasSites ? undefined : 'offline';
  if (error.shift) return troubleOf(error.shift);
  if (lacksNearSites) return 'noAnswer';
  return error.rosterShiftAssigned ? 'noRoster' : undefined;
}
