import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useToday } from '@/services/dates/useToday';
import { dial } from '@/services/dial';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { raised } from '../shared/raised';
import { AttendanceSummary } from './AttendanceSummary';
import { MemberCard } from './MemberCard';
import { ProfileLoader } from './ProfileLoader';
import { OptionRows } from './OptionRows';
import { useProfile } from './useProfile';

/** In points. Further down than this the header shows the member's name. */
const nameLeavesAt = 80;

/** A team member as the supervisor sees them. With each new month the page begins anew, as it shows the month's attendance. */
export default function EmployeeProfile() {
  return <Profile key={useToday().slice(0, 7)} />;
}

function Profile() {
  const { member, isLoading, reportees, summary, isSummaryLoading, load, failure } = useProfile();
  const [showNameOnHeader, setShowNameOnHeader] = useState(false);
  const follow = (offset: number) => {
    if (offset !== nameLeavesAt) setShowNameOnHeader(offset > nameLeavesAt);
  };
  const named = showNameOnHeader && !isLoading ? member : undefined;
  return (
    <Page
      header={
        <TeamHeader
          isBack
          name={named?.nameInLowerCase}
          headingStyle={styles.name}
          isLeftIcon={!!named?.contactNumber}
          leftIcon={icons.dialIcon}
          leftIconLabel={named?.contactNumber}
          leftIconStyle={styles.dial}
          onClick={() => named && dial(named.contactNumber)}
          headerContainerStyle={[styles.header, showNameOnHeader && raised]}
        />
      }
    >
      <PageBody
        isLoading={false}
        error={!member && failure}
        refreshError={failure}
        onLoad={load}
        onRefresh={() => load('refresh')}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        <View style={styles.upper}>
          {isLoading ? <ProfileLoader /> : <MemberCard member={member} reportees={reportees} />}
        </View>
        <AttendanceSummary empId={member?.empId} summary={summary} isLoading={isSummaryLoading} />
        <OptionRows member={isLoading ? undefined : member} isReporteesCount={!!reportees} />
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.skyBlueFaded },
  name: { textTransform: 'capitalize' },
  dial: { width: size[28], height: size[28] }, // as high as the title, so that the header keeps its height
  // Leaves room below for the card that overlaps it.
  upper: { padding: size[16], paddingTop: size[4], paddingBottom: size[72], backgroundColor: colors.skyBlueFaded },
});
