/*
 * Lets the person pick a site, either from the day's list or from the results of a search. The
 * search text in the sheet decides which list is read; listSites then turns its sites and ids into
 * headers, sites and a row for more. The page shows a loader while sites load, a trouble notice
 * when there is nothing reliable to show, and otherwise the rows. Loads, retries and picks all go
 * through the sheet.
 */
import { useCallback, useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, type FlatList } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { font, size } from '@/ui/theme';
import { dashboardStyles } from '../dashboardStyles';
import { TroubleNotice } from '../../shared/TroubleNotice';
import { Search } from '../../siteSearch/Search';
import { useTrouble } from '../useTrouble';
import { ChoiceList } from './ChoiceList';
import { ChoiceRow, GroupBand } from './ChoiceRow';
import { listSites, type SiteRow } from './sheetRows';
import type { SelectionModalProps } from './types';

/**
 * In milliseconds.
 */
const scrollDelay = 300;

/** Scrolls to further sites once they have loaded. */
function useScrollToEnd(rows: readonly SiteRow[]) {
  const list = useRef<FlatList<SiteRow>>(null);
  const isScrollToEnd = useAppSelector(({ dashboard }) => dashboard.isScrollToEnd);
  useEffect(() => {
    // A change in the number of rows starts the wait again. The cleanup drops a pending timer, so
    // no scroll fires after the page is gone.
    if (!isScrollToEnd || !rows.length) return;
    const timer = setTimeout(() => list.current?.scrollToEnd({ animated: true }), scrollDelay);
    return () => clearTimeout(timer);
  }, [isScrollToEnd, rows.length]);
  return list;
}

export function SitePage({ facts, sites, found, isLoadingSites, sheet }: SelectionModalProps) {
  const translate = useTranslate();
  const { siteShift, searchSiteShift, isMoreOtherSite, isSearchMoreOtherSite, error } = useAppSelector(({ dashboard }) => dashboard);
  const { isSelf, currrentLoginTime, choice } = facts;
  const isSiteSearched = sheet.searchedText !== '';
  // These three must come from the same source: listSites keeps just the sites whose ids stand in
  // the given sets, so mixing the two lists would lose rows.
  const [offered, list, hasMore] = isSiteSearched
    ? [found, searchSiteShift, isSearchMoreOtherSite]
    : [sites, siteShift, isMoreOtherSite];
  // With 2 loaded sites in reach, 3 out of reach and showOtherSites false, this gives 4 rows: a
  // header, the 2 sites and the row for others. Once the others are shown and nothing more can be
  // loaded, it gives 7: two headers and 5 sites.
  const rows = listSites({
    sites: offered,
    ids: list.searchSiteIds ?? list.inOutSiteIds,
    showOtherSites: sheet.showOtherSites,
    hasMore,
  });
  // After a failed search the list still holds the last search's sites.
  const isKnown = offered.length > 0 && !error.shift && !(isSiteSearched && error.rosterShiftAssigned);
  const trouble = useTrouble(list, false);
  // A known list hides any trouble. Otherwise the trouble is shown, and an empty list that still
  // has more to load counts as unanswered. With neither, the list's own message for no sites
  // appears.
  const failure = isKnown ? undefined : (trouble ?? (hasMore ? 'noAnswer' : undefined));
  const scrolled = useScrollToEnd(rows);
  // Taken out of the sheet so that the callback below depends on this function and not on the
  // whole sheet object.
  const { pickSite } = sheet;
  // A stable function lets the memoised rows skip rendering. An id that is no longer offered is
  // ignored, and pickSite is told whether the site came from a search.
  const pick = useCallback(
    (id: string) => {
      const site = offered.find(({ siteId }) => siteId === id);
      if (site) pickSite(site, isSiteSearched);
    },
    [offered, pickSite, isSiteSearched],
  );

  // The variants of a row are told apart by the property they carry; what is left after header and
  // more is a site.
  function renderItem({ item }: { item: SiteRow }) {
    if ('header' in item) return <GroupBand title={translate(item.header)} />;
    if ('more' in item)
      return (
        <Pressable accessibilityRole="button" onPress={() => sheet.getOtherSiteData(item.more)} style={styles.more}>
          <Text style={[dashboardStyles.viewAllText, styles.moreText]}>
            {translate(
              item.more === 'others'
                ? 'fendra_app.tavrel_and_shifts.view_other_sites'
                : 'fendra_app.tavrel_and_shifts.view_more',
            )}
          </Text>
        </Pressable>
      );
    const { siteId, siteName } = item.site;
    // The chosen site is compared by id, so it stays marked when it turns up in a search too.
    const isChosen = siteId === choice.site?.siteId;
    return <ChoiceRow id={siteId} label={siteName} isChosen={isChosen} isLocked={isSelf && currrentLoginTime !== ''} onPick={pick} />;
  }

  return (
    <>
      <Search
        isApiSearch
        isSelf={isSelf}
        firstText={sheet.searchedText}
        searchedData={sheet.searchedData}
        onRefreshSitList={sheet.onSiteRefreshClicked}
      />
      {isLoadingSites ? (
        <LoaderCard loaderArray={[1, 2, 3, 4, 5]} />
      ) : failure ? (
        <ScrollView style={styles.notice}>
          <TroubleNotice trouble={failure} onRetry={() => void sheet.retry(failure)} />
        </ScrollView>
      ) : (
        <ChoiceList
          ref={scrolled}
          rows={rows}
          renderItem={renderItem}
          nothing="fendra_app.tavrel_and_shifts.no_site_available"
          reason={isSiteSearched ? undefined : 'fendra_app.tavrel_and_shifts.there_are_no_sites_allocates_to_you'}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1 },
  more: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, paddingHorizontal: size[10] },
  moreText: { ...font.interMed, fontSize: size[14] },
});
