import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { crashReports } from '@/platform/crashReports';
import { device } from '@/platform/device';
import { orientation } from '@/platform/orientation';
import { warn } from '@/platform/warn';
import { requestAudioVideo } from '@/services/permissions';
import { setBottomTabBarVisible } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { ErrorHandler } from '@/ui/kit/feedback/ErrorHandler';
import { NoInternetView } from '@/ui/kit/feedback/NoInternetView';
import { HomeWebView } from './HomeWebView';
import { FeedWebViewLoader, HomeWebViewLoader } from './loaders';
import { fetchUserModuleStatus } from './moduleStatus';
import { NoAccess, StatusLoader } from './notices';
import { isCompleted, onboardingAddress } from './onboarding';
import type { HomePWAProps } from './types';

const warnOfOrientation = (error: unknown) => warn('The orientation could not be changed', error);

/** Lets the firm's pages turn with the phone. */
const useFreeOrientation = () =>
  useFocusEffect(
    useCallback(() => {
      orientation.allowAll().catch(warnOfOrientation);
      return () => void orientation.lockPortrait().catch(warnOfOrientation);
    }, []),
  );

/** Shows the firm's web app: the learning module that comes first, a notice of why it can't be opened, or the page. */
function Host({ uri, type = '', isMandateModule = false, ...rest }: HomePWAProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { loading, error, isUnanswered, isServiceDown, data } = useAppSelector(({ user }) => user.userOnboardingStatus);
  const customisation = useAppSelector(({ user }) => user.userData.customisationData?.orgCustomizations);
  const mustFinishModule = isMandateModule && !isCompleted(data.status);
  useFreeOrientation();
  useEffect(() => {
    if (device.isAndroid) void requestAudioVideo();
  }, []);
  useEffect(() => void dispatch(setBottomTabBarVisible(!mustFinishModule)), [dispatch, mustFinishModule]);

  if (loading) return <StatusLoader />;
  if (mustFinishModule && !data.distributionId) {
    if (!error) return <StatusLoader />; // the status is about to be loaded
    if (!isUnanswered) return <NoAccess />;
    const askAgain = () => void dispatch(fetchUserModuleStatus());
    return isServiceDown ? <ErrorHandler onRefresh={askAgain} /> : <NoInternetView showHeader={false} onRetryPress={askAgain} />;
  }
  // Feeds and profile close when they are left, so that no video plays on, and load anew at each opening.
  if (type !== 'HOME' && !isFocused) return type === 'FEED' ? <FeedWebViewLoader /> : <HomeWebViewLoader />;
  const onboarding = type === 'HOME' ? onboardingAddress(data, customisation) : '';
  return <HomeWebView {...rest} uri={onboarding || uri} type={type} mustFinishModule={mustFinishModule} />;
}

export default crashReports.profile('HomePWA', Host);
