import { shallowEqual } from 'react-redux';
import { useAppSelector, type RootState } from '@/store';
import { hasRight, selectMarksAttendance } from '@/store/selectors';
import { MODULES } from '../modules';

/** The modules about which the person can ask: only those that they can use. */
export const findOfferedModules = (state: RootState) => [
  MODULES.Login,
  MODULES.Profile,
  MODULES.Troubleshoot,
  ...(selectMarksAttendance(state) ? [MODULES.Attendance] : []),
  ...(state.leaves.isLeaveMgmtEnabled && hasRight(state, 'ZELVORA_BUSINESS_TAVREL:LEAVE') ? [MODULES.Leaves] : []),
];

export const useOfferedModules = () => useAppSelector(findOfferedModules, shallowEqual);
