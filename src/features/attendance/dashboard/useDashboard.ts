import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { appControl } from '@/platform/app';
import { keyValueStore } from '@/platform/storage';
import { today } from '@/services/dates';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgConfig, useRight } from '@/store/selectors';
import { dayReportsOf, sitesOfDay } from '@/store/types';
import { resetAttendance } from '../dashboardActions';
import { useEachMinute, useIsAutoTimeEnabled } from '../shared/useClock';
import { remedy, troubleOf, type Trouble } from '../shared/troubles';
import type { CardFacts } from './card/cardRules';
import { getCurrentShiftAndSite, getSelectedRole, rolesOf, validateLocationAndTime, type Picks } from './choice/choice';
import { readSites } from './choice/sites';
import { useLoads } from './useLoads';
import { useMarking } from './useMarking';
import { useRunningShift } from './useRunningShift';
import { useSheet } from './useSheet';

/** Today's overtime, at whatever site. */
const useOvertime = () =>
  useAppSelector(({ roster }) =>
    roster.rosterData.today
      ?.flatMap(({ rosterData = [] }) => rosterData)
      .filter(({ assignDate, overTime }) => assignDate === today() && overTime)
      .at(-1),
  )?.overTime;

/** What keeps the sites from being known; an empty list alone means that there are none. */
function useTrouble(isConnected: boolean, hasSites: boolean): Trouble | undefined {
  const { error, siteShift } = useAppSelector(({ dashboard }) => dashboard);
  if (!isConnected) return hasSites ? undefined : 'offline';
  if (error.shift) return troubleOf(error.shift);
  if (siteShift.lacksNearSites) return 'noAnswer';
  return error.rosterShiftAssigned ? 'noRoster' : undefined;
}

/** The state of the dashboard: what was picked, what is worked out of it, and what presses do. */
export function useDashboard() {
  const dispatch = useAppDispatch();
  const { siteShift, searchSiteShift, reports, logs, error } = useAppSelector(({ dashboard }) => dashboard);
  const { isRoleUpdateEnabled = false } = useAppSelector(selectOrgConfig);
  const isFaceRegistered = useAppSelector(({ user }) => Boolean(user.userData.faceReg?.faceUrl));
  const isCoolingDown = useAppSelector(({ timer }) => timer.timerCount > 0);
  const mayMarkOneself = useRight('MARK_ATTENDANCE:SELF');
  const mayMarkOthers = useRight('MARK_ATTENDANCE:OTHER');
  const [isSelf, setIsSelf] = useState(mayMarkOneself);
  const [picks, setPicks] = useState<Picks>({});
  const [reachedSiteId, setReachedSiteId] = useState<string>();
  const [isOfflineModal, setIsOfflineModal] = useState(false);
  const session = useRunningShift();
  const loads = useLoads();
  const isAutoTimeEnabled = useIsAutoTimeEnabled(loads.isLoadingCard);
  const overtime = useOvertime();
  useEachMinute();

  const day = today();
  const held = useMemo(() => readSites(siteShift, reports, day), [siteShift, reports, day]);
  const found = useMemo(() => readSites(searchSiteShift, reports, day), [searchSiteShift, reports, day]);
  const sites = sitesOfDay(siteShift, day) ? held : [];
  const running = session ?? undefined;
  const choice = getCurrentShiftAndSite({ sites, held, picks, isSelf, running });
  const role = getSelectedRole(choice, picks, logs, isSelf ? running : undefined);
  const validity = validateLocationAndTime(choice, { isSelf, overtime, reachedSiteId });
  const trouble = useTrouble(loads.isConnected, sites.length > 0);

  const loadSites = () => loads.loadSites().then(() => setReachedSiteId(undefined));
  const marking = useMarking({ choice, roleSiteMapId: role?._id ?? '', isSelf, isRunning: Boolean(running) });
  const sheet = useSheet({
    site: choice.site,
    isValidLocation: validity.isValidLocation,
    isLoadingSites: loads.isLoadingSites,
    loadSites,
    setPicks,
    onReached: setReachedSiteId,
  });

  function changeMode(isForOneself: boolean, { site } = choice) {
    if (isForOneself !== isSelf) setPicks((picked) => ({ site, role: picked.role, takesFirstShift: true }));
    setIsSelf(isForOneself);
  }
  useEffect(() => void keyValueStore.setItem('mode', String(isSelf)).catch(console.warn), [isSelf]);

  // Every return from another screen begins with oneself, and with no capture on show.
  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (wasFocused !== isFocused) {
    setWasFocused(isFocused);
    if (isFocused) changeMode(mayMarkOneself);
  }
  useEffect(() => {
    if (isFocused) dispatch(resetAttendance());
  }, [dispatch, isFocused]);

  function onRefresh(key: '' | 'refresh') {
    if (!loads.isConnected) return setIsOfflineModal(true);
    changeMode(mayMarkOneself);
    setPicks({});
    setReachedSiteId(undefined);
    sheet.forget();
    loads.reload(key);
  }
  async function retry() {
    await remedy(trouble);
    onRefresh('');
  }
  const onReturn = useEffectEvent(() => {
    if (trouble && trouble !== 'offline') void loadSites();
  });
  useEffect(() => appControl.onStateChange((state) => state === 'active' && onReturn()), []);

  const facts: CardFacts = {
    isSelf,
    choice,
    currrentLoginTime: running?.loginTime ?? '',
    hasSites: sites.length > 0,
    isSiteAssigned: siteShift.isSiteAssigned ?? false,
    mayMarkOneself,
    mayMarkOthers,
    isFaceRegistered,
    ...validity,
    isAutoTimeEnabled,
    isCoolingDown,
    isCalculatingLogics: marking.isCalculatingLogics,
  };

  return {
    facts,
    role,
    roles: isRoleUpdateEnabled ? rolesOf(choice.site) : [],
    isRoleUpdateEnabled,
    isWeeklyOff:
      choice.site?.enforceRoster === false &&
      dayReportsOf(reports.find(({ siteId }) => siteId === choice.site?.siteId)).some(
        ({ date, status }) => date === day && status === 'WEEKLY_OFF',
      ),
    sites,
    found,
    sheet,
    trouble: loads.isLoadingCard ? undefined : trouble,
    /** The logs couldn't be loaded: nobody knows which shift runs. */
    isBroken: loads.isConnected && Boolean(error.info || error.today || error.refresh),
    isLoadingCard: loads.isLoadingCard || session === undefined,
    isLoadingSites: loads.isLoadingSites,
    isRefreshing: loads.isRefreshing,
    isOfflineModal: isOfflineModal && !loads.isConnected,
    onCloseOfflineModal: () => setIsOfflineModal(false),
    onStartEndShiftPress: marking.onStartEndShiftPress,
    onModeChange: changeMode,
    onRefresh,
    retry,
  };
}
