/*
 * Starts the loads behind the dashboard and tells how far they are. Sites and roster load together
 * whenever the network or the day changes, while the logs have an effect of their own that also
 * waits for the person's unsent captures. The results go to the store; this hook returns just the
 * flags and the functions to load again.
 */
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { today } from '@/services/dates';
import { getOrgConfig, getUserData } from '@/services/user';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { useRight } from '@/store/selectors';
import { getSiteDetails, getTodayTomorrowLogs } from '../dashboardActions';
import { getRosterData } from '../roster/rosterData';
import { useHasOwnWaiting } from '../shared/useHasOwnWaiting';

const cardKeys = ['shift', 'today', 'refresh', 'rosterShiftAssigned'];

/** Loads today's sites, roster and logs: at the start, with the network, on a new day, and when the person asks. */
export function useLoads() {
  const dispatch = useAppDispatch();
  const { isConnected } = useContext(DeviceContext);
  const mayReadRoster = useRight('ZELVORA_BUSINESS_TAVREL:ROSTER');
  const hasOwnWaiting = useHasOwnWaiting();
  const loading = useAppSelector(({ dashboard }) => dashboard.loading);
  // Covers the first render, when no load has begun and the flags are still unset. Offline it
  // isn't waited for.
  const [hasLoaded, setHasLoaded] = useState(false);
  const day = today();
  const days = { startDate: day, endDate: day };

  const loadSites = (isQuiet = false) => dispatch(getSiteDetails({ ...days, key: 'shift', isQuiet }));
  const loadRoster = (key?: string) => mayReadRoster && void dispatch(getRosterData({ ...days, key, type: 'today' }));

  // An effect event reads the current rights and functions without making them reasons to load
  // again.
  const begin = useEffectEvent(() => {
    if (!isConnected) return;
    loadRoster();
    void loadSites().then(() => setHasLoaded(true));
  });
  useEffect(() => begin(), [isConnected, day]);
  // The service doesn't know of a shift whose capture still waits.
  useEffect(() => {
    if (isConnected && !hasOwnWaiting) void dispatch(getTodayTomorrowLogs());
  }, [dispatch, isConnected, hasOwnWaiting, day]);

  return {
    isConnected,
    isLoadingSites: Boolean(loading.shift || loading.rosterShiftAssigned),
    isLoadingCard: (isConnected && !hasLoaded) || cardKeys.some((key) => loading[key]),
    isRefreshing: isConnected && Boolean(loading.refresh),
    loadSites,
    /** Everything anew. Failures are forgotten, whichever load has left them. */
    reload(key: '' | 'refresh') {
      // Goes first, so that it can't wipe an error left by the loads started below.
      dispatch({ type: actionTypes.CLEAR_DASHBOARD_ERRORS });
      // An empty key becomes undefined here and for the roster, while the logs get it as it is.
      void dispatch(getUserData({ key: key || undefined }));
      void loadSites();
      void dispatch(getTodayTomorrowLogs({ key }));
      dispatch(getOrgConfig());
      loadRoster(key || undefined);
    },
  };
}
