import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { setBottomTabBarVisible, setHomePageLoader } from '@/services/user';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { addParameter, randomParameter, withoutQuery } from './addresses';
import { patience } from './patience';
import type { HomeWebViewProps } from './types';

/**
 * Loads the home page again when the person comes back from something that it shows, such as their attendance. The mark
 * goes when the load begins, not when it ends: by then the person may have left again.
 */
function useReloadOnReturn(isHome: boolean, reload: () => void) {
  const dispatch = useAppDispatch();
  const isOutdated = useAppSelector(({ user }) => user.isPwaHomeLoading) && isHome;
  const hasJustBegun = useRef(useIsFocused());
  useFocusEffect(
    useCallback(() => {
      const isNew = hasJustBegun.current;
      hasJustBegun.current = false;
      // A reload would lose a link that the page is about to follow: it follows the link first, and loads again the
      // next time.
      if (!isOutdated || (!isNew && store.getState().user.isDeeplinkTriggered)) return;
      if (!isNew) reload();
      dispatch(setHomePageLoader({ isLoading: false }));
    }, [dispatch, isOutdated, reload]),
  );
}

interface Failure {
  address: string;
  isOffline: boolean;
}

/**
 * Loads a page of the firm's web app. Each load has an address of its own, so that its end and its failure can be told
 * from an older one's.
 */
export function usePageLoad({ uri, type, mustFinishModule, onNetworkFailure }: HomeWebViewProps) {
  const dispatch = useAppDispatch();
  const [parameter, onReload] = useReducer(randomParameter, undefined, randomParameter);
  const address = addParameter(uri, parameter);
  useReloadOnReturn(type === 'HOME', onReload);

  // The tabs show on the start page, where each load begins, and wherever the person goes after this page.
  useEffect(() => {
    const showTabs = () => void dispatch(setBottomTabBarVisible(!mustFinishModule));
    showTabs();
    return showTabs;
  }, [dispatch, address, mustFinishModule]);

  const [begun, setBegun] = useState<string>();
  const [ended, setEnded] = useState<string>();
  const [failure, setFailure] = useState<Failure>();
  const [refused, setRefused] = useState<string>();

  const isAwaited = begun !== address;
  useEffect(() => {
    if (!isAwaited || !onNetworkFailure) return undefined;
    const timer = setTimeout(onNetworkFailure, patience);
    return () => clearTimeout(timer);
  }, [address, isAwaited, onNetworkFailure]);

  /** After a failure the tabs have to show, as the person may have no other way on. */
  const noteMissing = () => {
    dispatch(setBottomTabBarVisible(!mustFinishModule));
    onNetworkFailure?.();
  };

  return {
    address,
    onReload,
    isLoading: ended !== address,
    failure: failure?.address === address ? failure : undefined,
    isRefused: refused === address,
    /** Runs when the first part of the page has arrived. */
    noteBegin: () => setBegun(address),
    noteEnd: () => setEnded(address),
    noteFailure({ isOffline }: { isOffline: boolean }) {
      console.warn('WebView error:', isOffline ? 'no network' : 'no page');
      setFailure({ address, isOffline });
      noteMissing();
    },
    /** Runs when the host answers with a failure in place of the page. */
    noteRefusal(url: string) {
      if (withoutQuery(url) !== withoutQuery(address)) return;
      setRefused(address);
      noteMissing();
    },
  };
}
