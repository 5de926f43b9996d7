/*
 * Shows the supervisor's sites page by page, with a slider for searching them. The list and the
 * search read separate answers from the store, though getSiteList serves both: with a text for a
 * search, with a page number for a further page. The first load and a refresh go through loadSites
 * instead.
 */
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { TeamSite } from '@/store/types';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { icons } from '@/ui/pictures';
import { getSiteList, resetSiteSearch } from '../service/sites';
import { ListCommon } from '../shared/ListCommon';
import { SearchSlider } from '../shared/SearchSlider';
import { Separator } from '../shared/Separator';
import { loadsOf, useAnswer } from '../shared/useAnswer';
import { useSearch } from '../shared/useSearch';
import { useSitesFirst } from '../shared/useSitesFirst';

/**
 * Serves the list and the search results alike, and stays the same function from one render to the
 * next.
 */
const idOf = ({ siteId }: TeamSite) => siteId;
const loader = <LoaderCard loaderType="SITE" loaderArray={Array.from({ length: 9 })} containerStyle={{ padding: 16 }} />;

/** All sites of the supervisor, the nearest first. */
export default function SiteListing() {
  // Two more hooks, for the loading state and the error of further pages, are called inside the
  // JSX below, so no early return may come before it.
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { loadSites } = useSitesFirst();
  const sites = useAnswer('siteList');
  // While the total is unknown, the title goes without a number.
  const total = useAnswer('totalSiteCount').value;
  // The next page asked for is this one plus 1, so page 2 when the store has no number yet.
  const lastPage = useAppSelector(({ team }) => team.siteListPageNumber ?? 1);
  // This flag isn't enough alone: with a total of 25, more is offered at 20 rows but not at 25. An
  // unknown total counts as infinite, which leaves the decision to the flag.
  const isMoreSites = useAppSelector(({ team }) => team.isMoreSites);
  const rows: TeamSite[] = sites.value ?? [];

  const search = useSearch({
    search: (searchedText) => void dispatch(getSiteList({ searchedText })),
    reset: () => dispatch(resetSiteSearch()),
  });
  // Passed to the slider only while there is a searched text; without one the slider gets
  // undefined.
  const found = useAnswer('searchedSiteList', { searchedText: search.searchedText });
  const openSearch = () => {
    createEvent('ZV_teams_search_site');
    search.open();
  };
  return (
    <Page
      header={
        <TeamHeader
          isBack
          name={
            total === undefined
              ? translate('fendra_app.team_page.my_team.sites')
              : translate('fendra_app.team_page.site_shift_listing.all_number_sites', { value: total })
          }
          isLeftIcon
          leftIcon={icons.searchIcon}
          leftIconLabel={translate('fendra_app.team_page.my_team_listing.search_site_name')}
          onClick={openSearch}
        />
      }
    >
      <PagedList
        {...loadsOf(sites)}
        rows={rows}
        idOf={idOf}
        renderItem={({ item }) => <ListCommon cardData={item} showLowerText />}
        ItemSeparatorComponent={Separator}
        placeholder={loader}
        onLoad={loadSites}
        onRefresh={() => loadSites('refresh')}
        hasMore={isMoreSites && (total ?? Infinity) > rows.length}
        isLoadingMore={useIsLoading('team', 'loadMoreSite')}
        moreError={useErrorOf('team', 'loadMoreSite')}
        onMore={() => void dispatch(getSiteList({ key: 'loadMoreSite', pageNumber: lastPage + 1, isLoadMore: true }))}
      />
      <SearchSlider
        {...search.slider}
        isSiteSearch
        results={search.searchedText ? found : undefined}
        idOf={idOf}
        renderRow={(site) => <ListCommon cardData={site} showLowerText onClose={search.slider.onClose} />}
        // The cross cancels a running search, and leaves the results of the last one.
        onResetSearch={() => found.isLoading && search.clear()}
      />
    </Page>
  );
}
