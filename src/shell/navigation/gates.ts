/*
 * Decides which tabs are open to the person. A tab without a gate is open, as the missing entry
 * gives undefined and `??` turns that into true; a gate's own false stays false.
 */
import type { RootState } from '@/store';
import { hasRight, selectIsAttendanceOff, selectMayUseWebHome } from '@/store/selectors';
import type { tabs } from './tabs';

type TabName = (typeof tabs)[number]['name'];

const teamRights = [
  'MY_TEAM_EMPLOYEES:VIEW',
  'TEAM_REGULARISATION:ESCALATE-REJECT',
  'TEAM_REGULARISATION:APPROVE-REJECT',
  'TEAM_SELF_REGULARISATION:APPROVE-REJECT',
  'TEAM_SELF_REGULARISATION:ESCALATE-REJECT',
];

/** Tabs that not everybody has. */
const gates: Partial<Record<TabName, (state: RootState) => boolean>> = {
  Feeds: selectMayUseWebHome,
  // Any one of the team rights is enough, but none helps while attendance is off.
  MyTeam: (state) => !selectIsAttendanceOff(state) && teamRights.some((right) => hasRight(state, right)),
};

export const isTabOpen = (state: RootState, tab: TabName) => gates[tab]?.(state) ?? true;
