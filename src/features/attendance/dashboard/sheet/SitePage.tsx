import { useCallback, useContext, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View, type FlatList } from 'react-native';
import { useTranslate } from '@/languages';
import { DeviceContext } from '@/session';
import { useAppSelector } from '@/store';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { Empty } from '@/ui/kit/page/Empty';
import { atHand } from '@/ui/kit/page/loads';
import { PagedList } from '@/ui/kit/page/PagedList';
import { icons } from '@/ui/pictures';
import { font, size } from '@/ui/theme';
import { dashboardStyles } from '../../marking/widgets/dashboardStyles';
import { TroubleNotice } from '../../shared/TroubleNotice';
import { troubleOf } from '../../shared/troubles';
import { Search } from '../../siteSearch/Search';
import { ChoiceRow, GroupBand } from './ChoiceRow';
import { listSites, type SiteRow } from './sheetRows';
import type { SelectionModalProps } from './types';

const scrollDelay = 300;

/** Scrolls to the sites that were asked for, once they are there. */
function useScrollToEnd(rows: readonly SiteRow[]) {
  const list = useRef<FlatList<SiteRow>>(null);
  const isScrollToEnd = useAppSelector(({ dashboard }) => dashboard.isScrollToEnd);
  useEffect(() => {
    if (!isScrollToEnd || !rows.length) return;
    const timer = setTimeout(() => list.current?.scrollToEnd({ animated: true }), scrollDelay);
    return () => clearTimeout(timer);
  }, [isScrollToEnd, rows.length]);
  return list;
}

export function SitePage({ facts, sites, found, isLoadingSites, trouble, sheet }: SelectionModalProps) {
  const translate = useTranslate();
  const { isConnected } = useContext(DeviceContext);
  const { siteShift, searchSiteShift, isMoreOtherSite, isSearchMoreOtherSite, error } = useAppSelector(({ dashboard }) => dashboard);
  const { isSelf, currrentLoginTime, choice } = facts;
  const isSiteSearched = sheet.searchedText !== '';
  const offered = isSiteSearched ? found : sites;
  const rows = listSites({
    sites: offered,
    ids: isSiteSearched ? searchSiteShift.searchSiteIds : siteShift.inOutSiteIds,
    showOtherSites: sheet.showOtherSites,
    hasMore: isSiteSearched ? isSearchMoreOtherSite : isMoreOtherSite,
  });
  const listTrouble = sites.length || isSiteSearched ? undefined : trouble;
  const failure = error.shift ? (isConnected ? troubleOf(error.shift) : 'offline') : listTrouble;
  const list = useScrollToEnd(rows);
  const { pickSite } = sheet;
  const pick = useCallback(
    (id: string) => {
      const site = offered.find(({ siteId }) => siteId === id);
      if (site) pickSite(site, isSiteSearched);
    },
    [offered, pickSite, isSiteSearched],
  );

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
        <View style={styles.list}>
          <TroubleNotice trouble={failure} />
        </View>
      ) : (
        <PagedList
          {...atHand}
          ref={list}
          initialNumToRender={7}
          role="radiogroup"
          rows={rows}
          idOf={({ id }) => id}
          renderItem={renderItem}
          empty={
            <Empty
              picture={icons.noDataFound}
              text={[
                translate('fendra_app.tavrel_and_shifts.no_site_available'),
                ...(isSiteSearched ? [] : [translate('fendra_app.tavrel_and_shifts.there_are_no_sites_allocates_to_you')]),
              ].join('\n')}
            />
          }
          style={styles.list}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  more: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: size[44], paddingHorizontal: size[10] },
  moreText: { ...font.interMed, fontSize: size[14] },
});
