import { useEffect } from 'react';
import { inTime } from '@/platform/inTime';
import { setBottomTabBarVisible } from '@/services/user';
import { useAppDispatch } from '@/store';
import { later } from '@/ui/kit/page/later';
import { ScreenFailed } from '@/ui/kit/page/ScreenStates';
import { HomeWebViewLoader } from './loaders';
import { patience } from './patience';
import type { HomePWAProps } from './types';

const load = () => inTime(import('./WebAppHost'), patience);

/** A page whose code can't be loaded counts as failed. */
function Failed({ isMandateModule, onNetworkFailure, onRetry }: HomePWAProps & { onRetry(): void }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isMandateModule) dispatch(setBottomTabBarVisible(true));
    onNetworkFailure?.();
  }, [dispatch, isMandateModule, onNetworkFailure]);
  return <ScreenFailed onRetry={onRetry} />;
}

/** The firm's web app inside a screen of ours: as home page, feeds or profile. */
export const HomePWA = later<HomePWAProps>(load, HomeWebViewLoader, Failed);
