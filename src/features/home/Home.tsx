import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { crashReports } from '@/platform/crashReports';
import { setStatusBarColor } from '@/services/user';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectMarksAttendance, selectMayUseWebHome, selectOrgId, useIsLoading } from '@/store/selectors';
import { STATUS_BAR_COLORS } from '@/ui/theme';
import { useStoredCaptures } from './captureBanners/useStoredCaptures';
import { chooseFace, type Face } from './chooseFace';
import { HomeDashboard } from './dashboard/HomeDashboard';
import { HomeWebViewLoader } from './HomeWebViewLoader';
import { LanguageChanged } from './language/LanguageChanged';
import { LanguagePick } from './language/LanguagePick';
import { useLanguageChoice } from './language/useLanguageChoice';
import { NoInternetComp } from './NoInternetComp';
import { useOnboarding } from './useOnboarding';
import { useSignInEvent } from './useSignInEvent';
import { useUserSetUp } from './useUserSetUp';

const faces: Record<Face, ComponentType> = {
  languagePick: LanguagePick,
  loading: HomeWebViewLoader,
  noInternet: () => <NoInternetComp canGoBack={false} />,
  webApp: HomeDashboard, // until the home web app is built
  dashboard: HomeDashboard,
};

/** The first screen of a signed-in person. It sets the app up for them and chooses what the tab shows. */
function Home() {
  const dispatch = useAppDispatch();
  const isOffline = !useContext(DeviceContext).isConnected;
  const marksAttendance = useAppSelector(selectMarksAttendance);
  const mayUseWebHome = useAppSelector(selectMayUseWebHome);
  const isUserKnown = Boolean(useAppSelector(selectOrgId));
  const isUserLoading = useIsLoading('user', 'userData');
  const mustChooseLanguage = useLanguageChoice();
  const mustFinishModule = useOnboarding(mayUseWebHome);
  useUserSetUp();
  useSignInEvent();
  useStoredCaptures(isOffline);

  useFocusEffect(
    useCallback(() => {
      const color = mayUseWebHome ? STATUS_BAR_COLORS.GRADIENT_PINK : STATUS_BAR_COLORS.PRIMARY;
      dispatch(setStatusBarColor({ color }));
    }, [dispatch, mayUseWebHome]),
  );

  const CurrentFace =
    faces[
      chooseFace({
        mustChooseLanguage,
        isWaiting: isUserLoading && !isUserKnown,
        mustFinishModule,
        isOffline,
        marksAttendance,
        mayUseWebHome,
      })
    ];
  return (
    <View style={styles.page}>
      <CurrentFace />
      <LanguageChanged isHeldBack={mustChooseLanguage} />
    </View>
  );
}

export default crashReports.profile('Home', Home);

const styles = StyleSheet.create({ page: { flex: 1 } });
