/*
 * Shows the number of waiting corrections on a card that opens `RegularisationApprovals`. The
 * count, the loading state and the failures come from the store, and `PageBody` is given what it
 * needs for a placeholder, an error, an empty page or the card. Loading can fail in two places,
 * the approvals and the organisation's configuration, and both count as a failure of this page.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { getOrgConfig } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { CountBadge } from '@/ui/kit/feedback/CountBadge';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { Empty } from '@/ui/kit/page/Empty';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { usePendingApprovals } from './usePendingApprovals';

/** Tells a supervisor how many corrections of logs wait, and leads to them. */
export default function Team() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const load = usePendingApprovals();
  // Needed for trying again after the configuration failed: then only the configuration is
  // requested, and `load` is called in the other cases.
  const dispatch = useAppDispatch();
  // Runs each time the page gains focus, not just when it mounts. Without `useCallback` the effect
  // would be a new function on each render and would record the event again.
  useFocusEffect(useCallback(() => createEvent('ZV_tavrel_teams_tab_open'), []));
  // `undefined` means that no count is known, which differs from 0. After a failed reload, a known
  // 0 still gives the empty page and a known 3 the card, while `undefined` gives the error.
  const count = useAppSelector(({ logs }) => logs.logsApprovals.totalCount);
  const failure = useErrorOf('logs', 'approvalLogs');
  // The configuration says which requests to count.
  const configFailure = useErrorOf('user', 'orgConfig');
  // `useIsLoading` is called within the JSX, so an early return above it would change the order of
  // hooks between renders.
  return (
    <Page title={translate('fendra_app.team_page.team.manage_team')} hideBackArrow>
      <PageBody
        isLoading={useIsLoading('logs', 'approvalLogs')}
        // Shows a failure only while no count is known.
        error={count === undefined && (failure || !!configFailure)}
        onLoad={() => void (configFailure ? dispatch(getOrgConfig()) : load())}
        placeholder={<Loader />}
        isEmpty={!count}
        empty={<Empty picture={icons.thumbsUp} text={translate('fendra_app.team_page.team.no_action_needed')} />}
        contentStyle={styles.content}
      >
        <Text accessibilityRole="header" style={texts.heading}>
          {translate('fendra_app.team_page.team.pending_for_approval')}
        </Text>
        <PressableRow
          onPress={() => {
            createEvent('ZV_tavrel_teams_tab_regularisation_approval');
            navigation.navigate('RegularisationApprovals');
          }}
          style={styles.card}
        >
          <Image source={icons.clockGreen} style={styles.picture} />
          <View style={styles.texts}>
            <View style={styles.title}>
              <Text style={[texts.label, styles.name]}>{translate('fendra_app.team_page.team.regularisation_approval')}</Text>
              <CountBadge count={count} style={styles.badge} />
            </View>
            <Text style={texts.small}>{translate('fendra_app.team_page.team.approve_attendance_changes')}</Text>
          </View>
          <Image source={icons.rightArrow} style={styles.picture} />
        </PressableRow>
      </PageBody>
    </Page>
  );
}

/**
 * Uses the same `content` style as the loaded page, so the bar and the block have the padding and
 * gap of the heading and the card they stand for.
 */
const Loader = () => (
  <View style={styles.content}>
    <ShimmerLoader loaderStyle={styles.bar} />
    <ShimmerLoader loaderStyle={styles.block} />
  </View>
);

/**
 * `flex: 1` gives the texts the room between the two pictures, and `flexShrink` lets a long name
 * wrap instead of pushing the badge out. The `texts` in here is separate from the imported
 * `texts`.
 */
const styles = StyleSheet.create({
  content: { gap: size[12], padding: size[16] },
  card: {
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.greenTen,
  },
  picture: { width: size[24], height: size[24] },
  texts: { flex: 1, gap: size[4] },
  title: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  name: { flexShrink: 1 },
  badge: { backgroundColor: colors.bloodRed },
  bar: { width: '50%', height: size[20] },
  block: { height: size[72], borderRadius: size[12] },
});
