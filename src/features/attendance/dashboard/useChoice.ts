/*
 * Works out which site, shift and role the next marking is for. Sites from the store are read for
 * today, then joined with the person's picks, the mode and the running shift into one choice, from
 * which role and validity follow. Picks and mode are state here; the rest is derived on each
 * render. New sites in reach, a switch of mode and a return to the screen each adjust the picks.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { today } from '@/services/dates';
import { useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import { dayReportsOf, sitesOfDay } from '@/store/types';
import type { OpenShift } from '../marking/types';
import { useEachMinute } from '../shared/useClock';
import { forgetReach, getCurrentShiftAndSite, getSelectedRole, rolesOf, validateLocationAndTime, type Picks } from './choice/choice';
import { readSites } from './choice/sites';

/** Today's, at whatever site. */
const useOvertime = () =>
  useAppSelector(({ roster }) =>
    roster.rosterData.today
      ?.flatMap(({ rosterData = [] }) => rosterData)
      .filter(({ assignDate, overTime }) => assignDate === today() && overTime)
      .at(-1),
  )?.overTime;

/** The site at which the phone was found, until the sites are loaded again. */
function useReachedSite(sitesInReach: readonly string[] | undefined) {
  // Compared by reference: a newly loaded array ends the reached state even if it holds the same
  // ids, so no effect is needed to clear it.
  const [reached, setReached] = useState<{ siteId: string; since: typeof sitesInReach }>();
  return {
    reachedSiteId: reached && reached.since === sitesInReach ? reached.siteId : undefined,
    onReached: (siteId: string) => setReached({ siteId, since: sitesInReach }),
  };
}

/** What is to be marked: what the person has picked, and what is worked out of it now. */
export function useChoice(running: OpenShift | undefined, mayMarkOneself: boolean) {
  const { siteShift, searchSiteShift, reports, logs } = useAppSelector(({ dashboard }) => dashboard);
  const { isRoleUpdateEnabled = false } = useAppSelector(selectOrgConfig);
  /** Until the person switches, the rights decide between oneself and others, also when they load late. */
  const [pickedMode, setPickedMode] = useState<boolean>();
  // An explicit false must survive, hence ?? and not ||. With pickedMode false and mayMarkOneself
  // true, the mode stays on others.
  const isSelf = pickedMode ?? mayMarkOneself;
  const [picks, setPicks] = useState<Picks>({});
  const sitesInReach = siteShift.inOutSiteIds?.inRadius;
  const { reachedSiteId, onReached } = useReachedSite(sitesInReach);
  const [lastInReach, setLastInReach] = useState(sitesInReach);
  // State is set while rendering, so React renders again before showing picks that belong to the
  // old reach. Storing the new array first is what ends the repetition.
  if (lastInReach !== sitesInReach) {
    setLastInReach(sitesInReach);
    setPicks(forgetReach);
  }
  const overtime = useOvertime();
  useEachMinute();

  // Read on each render, so the memos below are worked out again when the date changes.
  const day = today();
  const held = useMemo(() => readSites(siteShift, reports, day), [siteShift, reports, day]);
  const found = useMemo(() => readSites(searchSiteShift, reports, day), [searchSiteShift, reports, day]);
  // Without sites for today nothing is offered, yet the held ones still go into the choice below.
  const sites = sitesOfDay(siteShift, day) ? held : [];
  const choice = getCurrentShiftAndSite({ sites, held, picks, isSelf, running });
  const { site } = choice;
  const ownReports = dayReportsOf(reports.find(({ siteId }) => siteId === site?.siteId));

  function onModeChange(isForOneself: boolean) {
    // The site in view is kept, even if it was worked out and not picked, and so is the role. The
    // picked shift is dropped, since the modes offer different shifts.
    if (isForOneself !== isSelf) setPicks(({ role }) => ({ site, role, takesFirstShift: true }));
    setPickedMode(isForOneself);
  }
  useEffect(() => void keyValueStore.setItem('mode', String(isSelf)).catch((error) => warn('The choice could not be stored', error)), [isSelf]);

  // Each return from another screen switches back to oneself.
  const isFocused = useIsFocused();
  // Starts with the current focus, so the first render doesn't count as a return. Somebody who may
  // not mark oneself comes back to marking others.
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (wasFocused !== isFocused) {
    setWasFocused(isFocused);
    if (isFocused) onModeChange(mayMarkOneself);
  }

  return {
    isSelf,
    choice,
    sites,
    found,
    role: isRoleUpdateEnabled ? getSelectedRole(choice, picks, logs, isSelf ? running : undefined) : undefined,
    isRoleUpdateEnabled,
    roles: isRoleUpdateEnabled ? rolesOf(site) : [],
    validity: validateLocationAndTime(choice, { isSelf, overtime, reachedSiteId }),
    /** At a site that doesn't keep to the roster. */
    isWeeklyOff: site?.enforceRoster === false && ownReports.some(({ date, status }) => date === day && status === 'WEEKLY_OFF'),
    setPicks,
    onReached,
    onModeChange,
    // An undefined mode lets the rights decide again.
    forgetPicks() {
      setPicks({});
      setPickedMode(undefined);
    },
  };
}
