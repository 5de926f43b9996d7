import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { gradient } from '@/ui/kit/gradient';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { colors } from '@/ui/theme';
import { loadsOf, useAnswer } from '../shared/useAnswer';
import { FacesLoader, HomeLoader, TasksLoader } from './HomeLoader';
import { SiteBlock } from './SiteBlock';
import { TaskCards } from './TaskCards';
import { TeamFaces } from './TeamFaces';
import { useHomeLoads } from './useHomeLoads';
import { useTasks } from './useTasks';

/** The supervisor's team: its faces, what waits, and its sites. */
export default function MyTeam() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const firstName = useAppSelector(({ user }) => user.userData.firstName);
  const { team, mayViewTeam, isRefreshing, onRefresh, loadSites } = useHomeLoads();
  const total = useAnswer('totalEmpCount', team);
  const members = useAnswer('employeeList', team);
  const sites = useAnswer('siteList');
  const tasks = useTasks(team);
  if (isRefreshing) {
    return (
      <ScrollView>
        <HomeLoader />
      </ScrollView>
    );
  }
  const faces = loadsOf(members, total);
  const teamFailure = mayViewTeam && (faces.error || faces.refreshError);
  return (
    <Page
      header={
        <TeamHeader
          name={firstName ? `${firstName}'s Team` : translate('fendra_app.team_page.my_team.my_team')}
          headerContainerStyle={styles.header}
        />
      }
    >
      <PageBody isLoading={false} refreshError={teamFailure || tasks.failure} onLoad={onRefresh} onRefresh={onRefresh}>
        <View style={styles.band}>
          {mayViewTeam && faces.isLoading && <FacesLoader />}
          {mayViewTeam && !faces.isLoading && !!total.value && (
            <TeamFaces
              members={members.value ?? []}
              total={total.value}
              onPress={() => navigation.navigate('MyTeamListing', { isFacePending: false, isLevelOne: true })}
            />
          )}
          {tasks.isLoading && <TasksLoader />}
          {!tasks.isLoading && tasks.cards.length > 0 && <TaskCards tasks={tasks.cards} leaveLevel={tasks.leaveLevel} />}
        </View>
        <SiteBlock sites={sites} onLoad={loadSites} />
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.skyBlueFaded },
  band: gradient([colors.skyBlueFaded, colors.white], 'to bottom'),
});
