/*
 * Holds the filters for a list of members and turns them, with the sites and an optional manager,
 * into one question that the list and the search share. EmpListing loads the pages and the count
 * for that question; this page reads the same count for its filter bar. Applying a filter in the
 * bar, the search or the filter slider sets the same state, which yields a new question and so a
 * new load. Scrolling reports back only whether the header should be raised.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Page } from '@/ui/kit/page/Page';
import { icons } from '@/ui/pictures';
import { CallList } from '../shared/CallList';
import { Filters } from '../shared/Filters';
import { countFilters, noFilters } from '../shared/filterSelection';
import { usePermittedSites } from '../shared/memberQuestion';
import { memberId } from '../shared/memberRows';
import { raised } from '../shared/raised';
import { SearchSlider } from '../shared/SearchSlider';
import { TeamFilters } from '../shared/TeamFilters';
import { useAnswer } from '../shared/useAnswer';
import { useSitesFirst } from '../shared/useSitesFirst';
import { EmpListing } from './EmpListing';
import { modeOf, useMemberQuestion } from './modes';
import { useMemberSearch } from './useMemberSearch';

/** The members of a team; only those without a face; or one manager's people. */
export default function MyTeamListing() {
  const translate = useTranslate();
  // Without a manager isLevelOne becomes true, with one false, unless the caller passes it. It
  // ends up as showReportee on the rows.
  const { isFacePending = false, reportingManagerData: manager, isLevelOne = !manager } = useParams<'MyTeamListing'>();
  useEffect(() => createEvent(isFacePending ? 'ZV_teams_my_team_pending_face' : 'ZV_teams_my_team'), [isFacePending]);

  const [filters, setFilters] = useState(noFilters);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  // EmpListing reports this at each scroll event, but it changes only when the list passes its 60
  // points, so the page isn't drawn again in between.
  const [hasScrolled, setHasScrolled] = useState(false);
  const { isWaiting } = useSitesFirst();
  // Stays the same object until the list has to begin anew. EmpListing is memoised on it and the
  // search asks again when it changes, so an object built at each render would defeat both.
  const question = useMemberQuestion({ isFacePending, filters, managerId: manager?.empId, isWaiting });
  // Only reads the count; EmpListing sends the request for it.
  const total = useAnswer(modeOf(isFacePending).count, question);
  const search = useMemberSearch({ isFacePending, question });
  const permitted = usePermittedTags();

  // While a filter is set, the filter bar stays in the header even after scrolling, and pulling
  // the list down clears the filters instead of just reloading.
  const isFiltered = countFilters(filters) > 0;
  // Stable, as a new function would make the memoised list draw again at each render of the page.
  const resetFilters = useCallback(() => setFilters(noFilters), []);
  // Shared by the bar in the header and the one in the search, so both show and change the same
  // filters.
  const filterBar = { teamListFilters: filters, onApplyFilter: setFilters, onFilterOpenCloseSlider: setIsFilterOpen };
  const title = isFacePending ? 'face_registration' : 'my_team';
  return (
    <Page
      header={
        <View style={hasScrolled && raised}>
          <TeamHeader
            isBack
            name={manager?.nameInLowerCase ?? translate(`fendra_app.team_page.my_team_listing.${title}`)}
            headingStyle={manager && styles.name}
            isLeftIcon
            leftIcon={icons.searchIcon}
            leftIconLabel={translate('fendra_app.team_page.my_team_listing.search_employee_name')}
            onClick={search.open}
          />
          {(!hasScrolled || isFiltered) && (
            <Filters {...filterBar} totalEmpCount={total.isLoading ? undefined : total.value} />
          )}
        </View>
      }
    >
      <EmpListing
        isFacePending={isFacePending}
        question={question}
        isWaiting={isWaiting}
        showReportee={isLevelOne}
        onResetFilters={isFiltered ? resetFilters : undefined}
        onScrolled={setHasScrolled}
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
        permitted={permitted}
      />
    </Page>
  );
}

/** What the filter offers: the sites and roles whose people the supervisor may see. */
function usePermittedTags() {
  const location = usePermittedSites();
  // Compared entry by entry, so that a new object with the same roles causes no new render and
  // leaves the memoised result below as it is.
  const roleFunction = useAppSelector(({ team }) => team.permittedFunctions, shallowEqual);
  return useMemo(() => ({ location, roleFunction }), [location, roleFunction]);
}

const styles = StyleSheet.create({
  name: { textTransform: 'capitalize' },
});
