import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { setBottomTabBarVisible, setHomePageLoader } from '@/services/user';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { addParameter, randomParameter, withoutQuery } from './addresses';
import { patience } from './patience';
import type { HomeWebViewProps } from './types';

/**
 * The home page was left for something that it tells of: it loads again when the person is back. That is settled as
 * the load begins: one that ends while the person is away again doesn't know what they do there.
 */
function useReloadOnReturn(isHome: boolean, reload: () => void) {
  const dispatch = useAppDispatch();
  const isOutdated = useAppSelector(({ user }) => user.isPwaHomeLoading) && isHome;
  const hasJustBegun = useRef(useIsFocused());
  useFocusEffect(
    useCallback(() => {
      const isNew = hasJustBegun.current;
      hasJustBegun.current = false;
      // A page that is on its way out would take a link along: it follows the link first, and loads again next time.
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

/** Each load has an address of its own, by which its end and its failure are known. */
export function usePageLoad({ uri, type, mustFinishModule, onNetworkFailure }: HomeWebViewProps) {
  const dispatch = useAppDispatch();
  const [parameter, onReload] = useReducer(randomParameter, undefined, randomParameter);
  const address = addParameter(uri, parameter);
  useReloadOnReturn(type === 'HOME', onReload);

  // A load begins at the start, whatever page the last one had led to; and what comes after the page needs the tabs.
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

  /** Whoever has no other home page still needs the way to the tabs. */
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
    /** Something of the page is there. */
    noteBegin: () => setBegun(address),
    noteEnd: () => setEnded(address),
    noteFailure({ isOffline }: { isOffline: boolean }) {
      console.warn('WebView error:', isOffline ? 'no network' : 'no page');
      setFailure({ address, isOffline });
      noteMissing();
    },
    /** The host answers, but not with the page. */
    noteRefusal(url: string) {
      if (withoutQuery(url) !== withoutQuery(address)) return;
      setRefused(address);
      noteMissing();
    },
  };
}
