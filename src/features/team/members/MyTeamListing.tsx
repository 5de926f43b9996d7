import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Empty } from '@/ui/kit/page/Empty';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { icons } from '@/ui/pictures';
import { colors } from '@/ui/theme';
import { CallList } from '../shared/CallList';
import { Filters } from '../shared/Filters';
import { countFilters, noFilters } from '../shared/filterSelection';
import { memberId, MemberLoader } from '../shared/memberRows';
import { SearchSlider } from '../shared/SearchSlider';
import { Separator } from '../shared/Separator';
import { TeamFilters } from '../shared/TeamFilters';
import { useMembers } from './useMembers';
import { useMemberSearch } from './useMemberSearch';

/** Further down than this the header stands out, and the filter bar makes room. */
const scrolledFrom = 60;

/** The members of a team; only those without a face; or one manager's people. */
export default function MyTeamListing() {
  const translate = useTranslate();
  const { isFacePending = false, reportingManagerData: manager, isLevelOne = false } = useParams<'MyTeamListing'>();
  useEffect(() => createEvent(isFacePending ? 'ZV_teams_my_team_pending_face' : 'ZV_teams_my_team'), [isFacePending]);

  const [filters, setFilters] = useState(noFilters);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const [hasScrolled, setHasScrolled] = useState(false);
  const members = useMembers({ isFacePending, filters, managerId: manager?.empId });
  const search = useMemberSearch({ isFacePending, question: members.question });

  const isFiltered = countFilters(filters) > 0;
  const filterBar = { teamListFilters: filters, onApplyFilter: setFilters, onFilterOpenCloseSlider: setIsFilterOpen };
  const title = isFacePending ? 'face_registration' : 'my_team';
  return (
    <Page
      header={
        <View style={hasScrolled && styles.raised}>
          <TeamHeader
            isBack
            name={manager?.nameInLowerCase ?? translate(`fendra_app.team_page.my_team_listing.${title}`)}
            headingStyle={manager && styles.name}
            isLeftIcon
            leftIcon={icons.searchIcon}
            leftIconLabel={translate('fendra_app.team_page.my_team_listing.search_employee_name')}
            onClick={search.open}
          />
          {(!hasScrolled || isFiltered) && <Filters {...filterBar} totalEmpCount={members.total} />}
        </View>
      }
    >
      <PagedList
        {...members.list}
        idOf={memberId}
        renderItem={({ item }) => <CallList item={item} showReportee={isLevelOne} loadingKey="reporteeCountList" />}
        ItemSeparatorComponent={Separator}
        onRefresh={() => {
          setFilters(noFilters);
          if (!isFiltered) members.refresh();
        }}
        onScroll={({ nativeEvent }) => setHasScrolled(nativeEvent.contentOffset.y > scrolledFrom)}
        placeholder={<MemberLoader rows={8} />}
        empty={
          <Empty picture={icons.emptyReportees} text={translate('fendra_app.team_page.my_team_listing.no_data_found')} />
        }
      />
      <SearchSlider
        {...search.slider}
        idOf={memberId}
        renderRow={(member) => <CallList item={member} isSearchComponent onClose={search.slider.onClose} />}
        reportingManagerName={manager?.nameInLowerCase}
        filters={<Filters {...filterBar} showOnlyWhenFiltersApplied />}
        hasFilters={isFiltered}
      />
      <TeamFilters
        openFilterSlider={isFilterOpen}
        onCloseFilterSlider={setIsFilterOpen}
        onApplyFilter={setFilters}
        currentFilter={filters}
        permitted={members.permitted}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  raised: { backgroundColor: colors.white, elevation: 15, boxShadow: '0 2px 8px rgba(5, 15, 36, 0.15)', zIndex: 1 },
  name: { textTransform: 'capitalize' },
});
