/*
 * Sets up the home tab and picks the one face it shows. The hooks gather facts about the person,
 * the connection and the web page, chooseFace turns them into a name, and faces turns the name
 * into an element. A network failure in the web page comes back through notePageFailure and takes
 * part in the next choice. The set-up hooks run whichever face is shown.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { HomePWA, HomeWebViewLoader } from '@/features/webHome';
import { config } from '@/platform/config';
import { setStatusBarColor } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectMarksAttendance, selectMayUseWebHome, selectOrgId, useIsLoading } from '@/store/selectors';
import { STATUS_BAR_COLORS } from '@/ui/theme';
import { CaptureBanners } from './captureBanners/CaptureBanners';
import { useStoredCaptures } from './captureBanners/useStoredCaptures';
import { chooseFace, type Face } from './chooseFace';
import { HomeDashboard } from './dashboard/HomeDashboard';
import { LanguageChanged } from './language/LanguageChanged';
import { LanguagePick } from './language/LanguagePick';
import { useLanguageChoice } from './language/useLanguageChoice';
import { NoInternetComp } from './NoInternetComp';
import { useIsOffline } from './useIsOffline';
import { useOnboarding } from './useOnboarding';
import { useSignInEvent } from './useSignInEvent';
import { usePageFailure } from './usePageFailure';
import { useUserSetUp } from './useUserSetUp';

/**
 * Every face is called with these, but the web page alone uses them.
 */
interface WebFaceProps {
  isMandateModule: boolean;
  onNetworkFailure: () => void;
}

/**
 * Holds functions, so the element of the chosen face is the only one created. The Record type
 * demands an entry for each Face.
 */
const faces: Record<Face, (props: WebFaceProps) => ReactElement> = {
  languagePick: () => <LanguagePick />,
  loading: () => <HomeWebViewLoader />,
  noInternet: () => <NoInternetComp canGoBack={false} />,
  webApp: (props) => <HomePWA {...props} uri={config.HOMEPAGE_PWA_ENDPOINT} type="HOME" foot={<CaptureBanners />} />,
  dashboard: () => <HomeDashboard />,
};

/** The first screen of a signed-in person. It sets the app up for them and chooses what the tab shows. */
export default function Home() {
  const dispatch = useAppDispatch();
  const isOffline = useIsOffline();
  const marksAttendance = useAppSelector(selectMarksAttendance);
  const mayUseWebHome = useAppSelector(selectMayUseWebHome);
  // An organisation id in the store is the sign that the user's data is there.
  const isUserKnown = Boolean(useAppSelector(selectOrgId));
  const isUserLoading = useIsLoading('user', 'userData');
  const mustChooseLanguage = useLanguageChoice();
  const { isMandateModule, mustFinishModule } = useOnboarding(isOffline);
  const [hasPageFailed, notePageFailure] = usePageFailure(isOffline);
  useUserSetUp();
  useSignInEvent();
  useStoredCaptures();

  // Runs at each focus, and again if mayUseWebHome changes while the screen is in focus. Without
  // useCallback each render would pass a new function and set the colour again.
  useFocusEffect(
    useCallback(() => {
      const color = mayUseWebHome ? STATUS_BAR_COLORS.GRADIENT_PINK : STATUS_BAR_COLORS.PRIMARY;
      dispatch(setStatusBarColor({ color }));
    }, [dispatch, mayUseWebHome]),
  );

  // Loading counts as waiting while the user is still unknown; a later reload of known data
  // doesn't bring the loading face back.
  const face = chooseFace({
    mustChooseLanguage,
    isWaiting: isUserLoading && !isUserKnown,
    mustFinishModule,
    isOffline,
    hasPageFailed,
    marksAttendance,
    mayUseWebHome,
  });
  return (
    <View style={styles.page}>
      {faces[face]({ isMandateModule, onNetworkFailure: notePageFailure })}
      <LanguageChanged isHeldBack={mustChooseLanguage} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
