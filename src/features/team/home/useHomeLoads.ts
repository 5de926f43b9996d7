/*
 * Starts the requests behind the team's home and leaves their answers to the store, from where
 * other hooks read them. Rights are read first and decide which requests go out. Coming into view
 * starts sites, leaves and team through separate effects; pulling down starts them again together
 * with the organisation's settings and the approvals. The returned team is the question the team
 * requests were made with, so that readers can look up the matching answers.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { getOptionalLeavesCount, getPendingLeaveCount } from '@/features/leaves';
import { usePendingApprovals } from '@/features/logs';
import { useReloadAfterChange } from '@/services/changes';
import { createEvent } from '@/services/events';
import { getOrgConfig } from '@/services/user';
import { useAppDispatch } from '@/store';
import { useRight } from '@/store/selectors';
import { getEmployeeCount, getEmployeeList, getPendingFaceRegCount } from '../service/members';
import { getSeparationRequestCount } from '../service/separations';
import { constantValues } from '../shared/constantValues';
import { memberQuestion, usePermittedSites } from '../shared/memberQuestion';
import { useFocusLoad } from '../shared/useFocusLoad';
import { useLoadSites } from '../shared/useSitesFirst';

function useHomeRights() {
  const mayViewProfiles = useRight('MY_TEAM_EMPLOYEES_PROFILE:VIEW');
  const mayViewMembers = useRight('MY_TEAM_EMPLOYEES:VIEW');
  // Both rights are read before they're combined. Joined with ||, the second hook would be skipped
  // whenever the first right is there, and the order of hooks would change between renders.
  const decides = [useRight('LEAVE_APPROVAL:L1MOBILE'), useRight('LEAVE_APPROVAL:L2MOBILE')];
  const listsResignations = useRight('EMP_PROFILE:GET_RESIGNATIONS_LIST');
  const actsOnResignations = [
    useRight('EMP_PROFILE:APPROVE_OR_REJECT_REPORTEES_RESIGNATION'),
    useRight('EMP_PROFILE:APPLY_OR_UPDATE_RESIGNATION_FOR_OTHERS'),
    useRight('EMP_PROFILE:APPROVE_OR_REJECT_EVERYONES_RESIGNATION'),
  ];
  return {
    mayViewTeam: mayViewProfiles && mayViewMembers,
    mayDecideLeaves: decides.includes(true),
    maySeeSeparations: listsResignations && actsOnResignations.includes(true),
  };
}

/** Only the first few faces show. */
const pageSize = constantValues.END_LIMIT;

/** Loads the home of the team whenever it comes into view, and all of it anew when it's pulled down. */
export function useHomeLoads() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { mayViewTeam, mayDecideLeaves, maySeeSeparations } = useHomeRights();
  const permittedSites = usePermittedSites();
  // Kept as one object until the sites change, because loadTeam depends on it and would otherwise
  // be a new function at each render.
  const team = useMemo(() => memberQuestion(permittedSites), [permittedSites]);

  const loadApprovals = usePendingApprovals();

  const loadSites = useLoadSites();

  const loadTeam = useCallback(
    async (key?: 'refresh') => {
      const { filterTags } = team;
      // A missing right puts false into the list, which Promise.all takes as already done. Without
      // mayViewTeam, for example, at most the separation count is requested.
      await Promise.all([
        mayViewTeam && dispatch(getEmployeeCount({ ...team, key })),
        mayViewTeam && dispatch(getEmployeeList({ ...team, pageSize, key })),
        mayViewTeam && dispatch(getPendingFaceRegCount({ filterTags })),
        maySeeSeparations && dispatch(getSeparationRequestCount()),
      ]);
    },
    [dispatch, team, mayViewTeam, maySeeSeparations],
  );

  const loadLeaves = useCallback(() => {
    if (!mayDecideLeaves) return;
    void dispatch(getPendingLeaveCount());
    void dispatch(getOptionalLeavesCount());
  }, [dispatch, mayDecideLeaves]);

  // Apart from the effect for the leaves, so that a change in the right to decide loads the leaves
  // without recording the visit a second time.
  useFocusEffect(
    useCallback(() => {
      createEvent('ZV_teams_home');
      loadSites();
    }, [loadSites]),
  );
  useFocusEffect(loadLeaves);
  // A decision can be answered after its page was left.
  useReloadAfterChange('approvals', () => isFocused && loadLeaves());
  // The wrapper passes no key, which makes this a plain load, unlike the 'refresh' in onRefresh.
  useFocusLoad(useCallback(() => void loadTeam(), [loadTeam]));

  const [isRefreshing, setIsRefreshing] = useState(false);
  return {
    team,
    mayViewTeam,
    isRefreshing,
    loadSites,
    /** Doesn't wait for the sites, which load only once the phone's position is found. */
    async onRefresh() {
      setIsRefreshing(true);
      loadSites('refresh');
      loadLeaves();
      // The spinner waits for these three. The leave counts started above aren't awaited and may
      // come in after it has gone.
      await Promise.all([dispatch(getOrgConfig()), loadApprovals(), loadTeam('refresh')]);
      setIsRefreshing(false);
    },
  };
}
