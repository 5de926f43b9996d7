/*
 * Joins the parts of the dashboard into one object for its screen. The running shift feeds
 * useChoice, whose choice feeds marking and the sheet; useLoads supplies the loading functions
 * that the sheet, the refresh and the retry share. What the card needs to know is gathered in
 * facts. The hooks here also clear the last capture, note the login time in the store, prepare the
 * face finder and load the sites again when the app returns with a trouble.
 */
import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { appControl } from '@/platform/app';
import { cameraModule } from '@/platform/camera';
import { warn } from '@/platform/warn';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { useRight } from '@/store/selectors';
import { resetAttendance, setLoginTime } from '../dashboardActions';
import { useIsAutoTimeEnabled } from '../shared/useClock';
import { remedy } from '../shared/troubles';
import { useRunningShift } from '../shared/useRunningShift';
import { useWayCheck } from '../shared/useWayCheck';
import type { CardFacts } from './card/cardRules';
import { useChoice } from './useChoice';
import { useLoads } from './useLoads';
import { useMarking } from './useMarking';
import { useSheet } from './useSheet';
import { useTrouble } from './useTrouble';

/** Clears the last capture once the person is back from its result. */
function useNoCapture() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(resetAttendance());
  }, [dispatch, isFocused]);
}

/** One's own running shift, which the store knows too. */
function useNotedShift() {
  const dispatch = useAppDispatch();
  const running = useRunningShift();
  // An empty string means that no shift runs. As a plain string it keeps the effect from repeating
  // when only the object around it is new.
  const loginTime = running?.loginTime ?? '';
  useEffect(() => void dispatch(setLoginTime({ loginTime })), [dispatch, loginTime]);
  return running;
}

/** Loads the face finder early for somebody who marks others, as there may be no network at the camera. */
function useFaceFinder(isNeeded: boolean) {
  useEffect(() => {
    if (isNeeded) cameraModule.prepareForOthers().catch((error) => warn('Faces cannot be found yet', error));
  }, [isNeeded]);
}

/** All that the dashboard shows, and what its presses do. */
export function useDashboard() {
  const { error, siteShift } = useAppSelector(({ dashboard }) => dashboard);
  const isFaceRegistered = useAppSelector(({ user }) => Boolean(user.userData.faceReg?.faceUrl));
  const isCoolingDown = useAppSelector(({ timer }) => timer.timerCount > 0);
  const mayMarkOneself = useRight('MARK_ATTENDANCE:SELF');
  const mayMarkOthers = useRight('MARK_ATTENDANCE:OTHER');
  const { isSupervisor } = useContext(DeviceContext);
  const [isOfflineModal, setIsOfflineModal] = useState(false);
  const session = useNotedShift();
  // An undefined session keeps the card loading further down, while null is a settled answer that
  // no shift runs. The other hooks don't need that difference.
  const running = session ?? undefined;
  const { choice, validity, isSelf, setPicks, onReached, forgetPicks, ...chosen } = useChoice(running, mayMarkOneself);
  const { loadSites, reload, isConnected, ...loads } = useLoads();
  const isAutoTimeEnabled = useIsAutoTimeEnabled(loads.isLoadingCard);
  /** Sites farther away alone would seem to say that the person is at none. */
  const hasSites = chosen.sites.length > 0 && !siteShift.lacksNearSites;
  const trouble = useTrouble(siteShift, hasSites);
  const { onStartEndShiftPress, isCalculatingLogics } = useMarking({
    choice,
    role: chosen.role,
    isSelf,
    running,
  });
  const { isValidLocation } = validity;
  const { isLoadingSites } = loads;
  // The sheet changes the picks held by useChoice and loads through useLoads, so both must have
  // run before it.
  const sheet = useSheet({ site: choice.site, isValidLocation, isLoadingSites, loadSites, setPicks, onReached });
  useNoCapture();
  useFaceFinder(mayMarkOthers && isConnected);

  function onRefresh(key: '' | 'refresh') {
    // Without a network the picks are kept, because nothing could be loaded in their place.
    if (!isConnected) return setIsOfflineModal(true);
    forgetPicks();
    sheet.forget();
    reload(key);
  }
  // The loads start after the remedy has finished, so they can already profit from it.
  async function retry() {
    await remedy(trouble);
    onRefresh('');
  }
  // The subscription below is made once, so it needs an effect event to see the latest trouble.
  // Being offline is left out because useLoads loads by itself when the network returns.
  const onReturn = useEffectEvent(() => {
    if (trouble && trouble !== 'offline') void loadSites();
  });
  useEffect(() => appControl.onStateChange((state) => state === 'active' && onReturn()), []);
  // useIsFocused must stay first: behind another && operand it would be skipped in some renders,
  // which breaks the order of hooks.
  const isOnCard = useIsFocused() && !sheet.page && !loads.isLoadingCard;
  // Opening a page of the sheet, leaving the screen or reaching the site turns the condition off.
  // The load is quiet.
  useWayCheck(isOnCard && isConnected && !trouble && !isValidLocation, () => loadSites(true));

  // With sites present but a trouble such as 'offline', hasSites is true and isReachKnown is
  // false. The pages test currrentLoginTime against the empty string to see whether one's own
  // shift runs.
  const facts: CardFacts = {
    isSelf,
    choice,
    currrentLoginTime: running?.loginTime ?? '',
    hasSites,
    isReachKnown: hasSites && !trouble,
    isSiteAssigned: siteShift.isSiteAssigned ?? false,
    mayMarkOneself,
    mayMarkOthers,
    isSupervisor,
    isFaceRegistered,
    ...validity,
    isAutoTimeEnabled,
    isCoolingDown,
    isCalculatingLogics,
  };

  // The order matters: isLoadingCard has to follow the spread loads, whose value it replaces with
  // one that also waits for the session. A trouble is held back until the card has loaded.
  return {
    ...chosen,
    ...loads,
    facts,
    sheet,
    isLoadingCard: loads.isLoadingCard || session === undefined,
    trouble: loads.isLoadingCard ? undefined : trouble,
    /** The logs couldn't be loaded: nobody knows which shift runs. */
    isBroken: isConnected && Boolean(error.info || error.today || error.refresh),
    isOfflineModal: isOfflineModal && !isConnected,
    onCloseOfflineModal: () => setIsOfflineModal(false),
    onStartEndShiftPress,
    onRefresh,
    retry,
  };
}
