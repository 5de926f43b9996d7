/*
 * Puts the dashboard together from the state that useDashboard returns: trouble notice, marking
 * card, countdown, pending logs and links, or one failure page in their place. Most parts get
 * their data as props from that single hook, so the card, the sheet and the retry buttons act on
 * the same choice. The selection sheet and the boxes sit beside the scrolling content, so they can
 * also appear over the failure page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { appControl } from '@/platform/app';
import { useAppSelector } from '@/store';
import { RetryText } from '@/ui/kit/feedback/RetryText';
import { PullToRefresh } from '@/ui/kit/lists/PullToRefresh';
import { ErrorModal } from '@/ui/kit/overlays/ErrorModal';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { dashboardStyles } from './dashboardStyles';
import { TroubleNotice } from '../shared/TroubleNotice';
import { MarkAttendance } from './card/MarkAttendance';
import { MarkingPart } from './card/MarkingPart';
import { ManageAttendance } from './ManageAttendance';
import { PendingLogs } from './PendingLogs';
import { RenderTimer } from './RenderTimer';
import { SelectionModal } from './sheet/SelectionModal';
import { useDashboard } from './useDashboard';

/** Starts and ends one's own shift or marks others, and leads to logs and upcoming shifts. */
export function Dashboard() {
  const dashboard = useDashboard();
  const { facts, trouble, sheet } = dashboard;
  // Either right is enough for the card; with neither, the page keeps just the pending logs and
  // the links.
  const mayMark = facts.mayMarkOneself || facts.mayMarkOthers;
  // Trouble hides the card only when there is nothing to show in it. With trouble, no sites and an
  // empty login time it goes; with a login time it stays, so a running shift remains visible.
  const hasCard = mayMark && (!trouble || facts.hasSites || facts.currrentLoginTime !== '');
  // Trouble wins over the general failure: it is told in a notice within the page, which keeps the
  // pending logs and links in reach.
  const isBroken = dashboard.isBroken && !trouble;
  return (
    <View style={styles.frame}>
      {isBroken ? (
        <Broken onRetry={dashboard.retry} />
      ) : (
        <ScrollView
          refreshControl={<PullToRefresh refreshing={dashboard.isRefreshing} onRefresh={() => dashboard.onRefresh('refresh')} />}
          contentContainerStyle={styles.content}
        >
          {mayMark && trouble && <TroubleNotice trouble={trouble} onRetry={dashboard.retry} />}
          {hasCard && (
            <MarkAttendance facts={facts} isLoading={dashboard.isLoadingCard} onSelect={sheet.open}>
              <MarkingPart {...dashboard} hasRoles={dashboard.roles.length > 0} roleSelection={() => sheet.open('role')} />
            </MarkAttendance>
          )}
          {hasCard && facts.isSelf && <RenderTimer currrentLoginTime={facts.currrentLoginTime} />}
          <PendingLogs isSelf={facts.isSelf} registrationDone={facts.isFaceRegistered} sites={dashboard.sites} />
          <ManageAttendance mayMark={mayMark} />
        </ScrollView>
      )}
      <SelectionModal {...dashboard} />
      <Boxes {...dashboard} />
    </View>
  );
}

/**
 * Takes the place of the whole scrolling content, including pull to refresh, so its retry text is
 * the way to load again from here.
 */
function Broken({ onRetry }: { onRetry(): void }) {
  const translate = useTranslate();
  return (
    <View style={[dashboardStyles.errorContainer, styles.broken]}>
      <Notice isFailure picture={icons.errorIcon} title="500" text={translate('fendra_app.dashboard.oops_page_not_found')}>
        <RetryText text={translate('fendra_app.login_status.try_again')} onPress={onRetry} />
      </Notice>
    </View>
  );
}

/**
 * Boxes over everything else: for a wrong clock, with which nothing can be marked, and for a refresh without a network.
 */
function Boxes({ isOfflineModal, onCloseOfflineModal }: Pick<ReturnType<typeof useDashboard>, 'isOfflineModal' | 'onCloseOfflineModal'>) {
  const translate = useTranslate();
  const { isValid, message } = useAppSelector(({ user }) => user.validTimeData);
  // Compared with false on purpose, so a clock that hasn't been checked yet doesn't count as
  // wrong. This box comes first and hides the offline one, as its only button quits the app.
  if (isValid === false)
    return (
      <ErrorModal
        modalErrorMsg={message || translate('fendra_app.dashboard.your_device_time_is_not_proper')}
        btnTitle={translate('fendra_app.splash.quit_app')}
        btnAction={appControl.exit}
      />
    );
  if (!isOfflineModal) return null;
  return (
    <ErrorModal
      modalErrorMsg={translate('fendra_app.select_shift.you_are_not_connected_to_internet')}
      btnTitle="ok"
      btnAction={onCloseOfflineModal}
    />
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1, gap: size[16], padding: size[16] },
  broken: { flexGrow: 1 },
});
