/*
 * Lays out the dashboard and runs the work that belongs to its being on screen, such as launch
 * times and the notification count. The user record in the store decides between three views:
 * placeholders while no organisation id is known, an error page if loading failed before that, and
 * the tiles otherwise. Pulling down and the error page's retry share one refresh function. A press
 * on a tile is handled in `Tiles`, which reports back here only when the product is switched off.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { onPressHelpBanner } from '@/features/help';
import { crashReports } from '@/platform/crashReports';
import { useToday } from '@/services/dates/useToday';
import { usePush } from '@/services/navigation';
import { setBottomTabBarVisible } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgId, useErrorOf, useIsLoading } from '@/store/selectors';
import { ErrorHandler } from '@/ui/kit/feedback/ErrorHandler';
import { useIsHelpOffered } from '@/ui/kit/header/HelpIcon';
import { NoticeCard } from '@/ui/kit/lists/NoticeCard';
import { PullToRefresh } from '@/ui/kit/lists/PullToRefresh';
import { ErrorModal } from '@/ui/kit/overlays/ErrorModal';
import { colors, font, size } from '@/ui/theme';
import { CaptureBanners } from '../captureBanners/CaptureBanners';
import { useSignInEvent } from '../useSignInEvent';
import { DashboardHeader } from './DashboardHeader';
import { HelpAndSupportBanner } from './HelpAndSupportBanner';
import { noticePeriod } from './noticePeriod';
import { Tiles } from './Tiles';
import { useLaunchTimes } from './useLaunchTimes';
import { useNotificationBadge } from './useNotificationBadge';
import { useRefresh } from './useRefresh';

export const tavrelUnsubscribedMessage =
  'Tavrel product has been deactivated by your organisation. Please reach out to your manager';

/** The app's own home page: what the person may use, and the captures that the phone still holds. */
function Dashboard() {
  const dispatch = useAppDispatch();
  const push = usePush();
  // `||` rather than `??`, so an empty name also falls back to the one in the user record.
  const orgName = useAppSelector(({ user }) => user.orgName || user.userData.orgName);
  useToday(); // counts the notice period's days anew at midnight
  // Its percentage can pass 100: ten days after the notice was given, with a last day five days
  // ago, it is 200. The card below gets at most 100.
  const notice = noticePeriod(useAppSelector(({ user }) => user.epmloyeeData));
  // The organisation's id is the sign that a user record is there.
  const isUserKnown = Boolean(useAppSelector(selectOrgId));
  // Follows the key that `useRefresh` loads under, so the first load shows placeholders and not
  // the pull-down spinner.
  const isRefreshing = useIsLoading('user', 'refresh');
  const isHelpOffered = useIsHelpOffered(useAppSelector(({ user }) => user.loading));
  const [isSwitchedOffShown, setIsSwitchedOffShown] = useState(false);
  const refresh = useRefresh();
  useSignInEvent();
  useLaunchTimes();
  useNotificationBadge();
  // `void` makes the effect return nothing; React would take a returned value for a clean-up
  // function.
  useEffect(() => void dispatch(setBottomTabBarVisible(true)), [dispatch]);

  const failure = useErrorOf('user', 'userData');
  const openHelp = () => {
    onPressHelpBanner();
    push('HelpAndSupportStack', { screen: 'HelpAndSupport' });
  };

  // The error page shows only if there is nothing better: with a known user the tiles stay
  // although a later load failed. During a retry it gives way to the placeholders, as
  // `isRefreshing` is true then.
  return (
    <View style={styles.page}>
      <DashboardHeader isHelpOffered={isHelpOffered} />
      {failure && !isUserKnown && !isRefreshing ? (
        <ErrorHandler error={String(failure)} onRefresh={refresh} />
      ) : (
        <ScrollView refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}>
          <View style={styles.band}>
            <Text style={styles.orgName}>{orgName}</Text>
          </View>
          <View style={styles.content}>
            <Tiles isWaiting={!isUserKnown} onSwitchedOff={() => setIsSwitchedOffShown(true)} />
            {isHelpOffered && <HelpAndSupportBanner handleOnHelpAndSupport={openHelp} />}
            {notice && <NoticeCard {...notice} percentage={Math.min(notice.percentage, 100)} />}
          </View>
        </ScrollView>
      )}
      <CaptureBanners />
      {isSwitchedOffShown && (
        <ErrorModal
          modalErrorMsg={tavrelUnsubscribedMessage}
          btnTitle="OK"
          btnAction={() => setIsSwitchedOffShown(false)}
        />
      )}
    </View>
  );
}

/**
 * Others get the component through this wrapper, which is why `Dashboard` itself isn't exported.
 */
export const HomeDashboard = crashReports.profile('HomeDashboard', Dashboard);

/**
 * The content's negative top margin pulls the tiles up over the band's lower edge. It has to stay
 * smaller than the band's bottom padding, or the tiles would cover the name.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.blueFive },
  band: {
    paddingHorizontal: size[16],
    paddingTop: size[4],
    paddingBottom: size[48],
    borderBottomLeftRadius: size[24],
    borderBottomRightRadius: size[24],
    backgroundColor: colors.primaryBlue,
  },
  // Keeps room for the name, so that the tiles don't move when it arrives.
  orgName: {
    minHeight: size[34],
    color: colors.white,
    ...font.poppinsSemBold,
    fontSize: size[22],
  },
  content: { gap: size[20], marginTop: -size[28], paddingHorizontal: size[16], paddingBottom: size[24] },
});
