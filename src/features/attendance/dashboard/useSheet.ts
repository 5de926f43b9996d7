/*
 * Keeps the state of the selection sheet: the page on show, the text searched for, and whether the
 * chosen site came from that search. The picks themselves belong to the owner and change through
 * `setPicks`, while page numbers and the search's sites come from the store. Continuing closes the
 * sheet or, when the phone is out of reach, turns to the "away" page, where `usePlaceCheck` looks
 * at the position again. Requests made through `askSites` follow `searchedText`, so the order of
 * clearing and loading matters.
 */
import { useCallback, useState } from 'react';
import { analytics } from '@/platform/analytics';
import { today } from '@/services/dates';
import { createEvent, returnAttributes } from '@/services/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { SiteRole } from '@/store/types';
import { getSiteDetails } from '../dashboardActions';
import { openMap } from '../shared/openMap';
import { remedy, type Trouble } from '../shared/troubles';
import type { SearchResult } from '../siteSearch/Search';
import type { Picks } from './choice/choice';
import type { DashboardSite } from './choice/sites';
import type { MoreSites } from './sheet/sheetRows';
import { usePlaceCheck } from './usePlaceCheck';

/** "away": the chosen site is out of reach. */
export type SheetPage = 'site' | 'shift' | 'role' | 'away';

interface SheetOwner {
  site?: DashboardSite;
  isValidLocation: boolean;
  isLoadingSites: boolean;
  loadSites(): unknown;
  setPicks(change: (picks: Picks) => Picks): void;
  /** The phone was found at the site after all. */
  onReached(siteId: string): void;
}

/** What the selection sheet shows, and what its presses do. */
export function useSheet({ site, isValidLocation, isLoadingSites, loadSites, setPicks, onReached }: SheetOwner) {
  const dispatch = useAppDispatch();
  const { outSitePageNumber, searchPageNumber, searchSiteShift } = useAppSelector(({ dashboard }) => dashboard);
  const [page, setPage] = useState<SheetPage>();
  const [searchedText, setSearchedText] = useState('');
  /** The chosen site came from the search, which then stays for the next opening. */
  const [isFoundSite, setIsFoundSite] = useState(false);
  const [showOtherSites, setShowOtherSites] = useState(false);
  /** Changes whenever the search box is to be emptied. */
  const [onSiteRefreshClicked, setOnSiteRefreshClicked] = useState(false);
  // Derived from both, so it ends by itself once the location is valid, even while `page` still
  // says "away".
  const isAway = page === 'away' && !isValidLocation;
  const { refreshLocation, ...placeCheck } = usePlaceCheck({ site, isAway, onReached });

  /** Of the search while there is one. */
  function askSites(page?: { isLoadMore: true; pageNumber: number }) {
    // Read once for both ends of the span, so they can't fall on different days around midnight.
    const day = today();
    void dispatch(getSiteDetails({ key: 'shift', startDate: day, endDate: day, searchSiteName: searchedText, ...page }));
  }
  const scrollToEnd = (payload: boolean) => dispatch({ type: actionTypes.SCROLL_TO_END, payload });

  function close() {
    setPage(undefined);
    if (!isFoundSite) setSearchedText('');
  }

  const pickSite = useCallback(
    (picked: DashboardSite, isFound: boolean) => {
      // The shift key is left out on purpose: it was picked for the former site. The role is
      // carried over.
      setPicks(({ role }) => ({ site: picked, role }));
      setIsFoundSite(isFound);
    },
    [setPicks],
  );
  // Stores the site on show together with the shift, so the key can't end up beside another site.
  const pickShift = useCallback((shiftKey: string) => setPicks((picks) => ({ ...picks, site, shiftKey })), [setPicks, site]);

  return {
    page,
    searchedText,
    showOtherSites,
    onSiteRefreshClicked,
    ...placeCheck,
    pickSite,
    pickShift,

    open(next: SheetPage) {
      if (next === 'site') createEvent('ZV_tavrel_Userselectssite');
      if (!searchSiteShift.data) setSearchedText(''); // loading the list has deleted the search's sites
      setPage(next);
    },

    onCloseBottomSlider() {
      // A running place check or load keeps the sheet open; the scroll request is withdrawn either
      // way.
      if (!placeCheck.isRefreshingLocation && !isLoadingSites) close();
      scrollToEnd(false);
    },

    onContinue() {
      createEvent('ZV_tavrel_Userselectsshift');
      if (page === 'site' && !isValidLocation) return setPage('away');
      close();
      scrollToEnd(false);
    },

    onRoleSelect(role: SiteRole) {
      setPicks((picks) => ({ ...picks, role }));
      analytics.recordEvent('ZV_tavrel_Userselects_role', { ...returnAttributes(), roleSelected: role.roleName });
    },

    /** Of the search among the sites. */
    searchedData({ text = '' }: SearchResult) {
      setSearchedText(text);
      // With a new text the chosen site no longer counts as found, so closing empties the box
      // unless a result is picked.
      setIsFoundSite(false);
      createEvent('ZV_tavrel_Searchsite');
    },

    getOtherSiteData(more: MoreSites) {
      if (more === 'others') {
        scrollToEnd(true);
        return setShowOtherSites(true);
      }
      scrollToEnd(false);
      // The list and the search count their pages apart. With the list at page 1 and no text, this
      // asks for page 2; with a text, the search's own count goes up by one.
      askSites({ isLoadMore: true, pageNumber: (searchedText ? searchPageNumber : outSitePageNumber) + 1 });
    },

    async retry(trouble: Trouble) {
      // Awaited first, so that the new request doesn't run into the same trouble.
      await remedy(trouble);
      askSites();
    },

    onSiteOrLocationRefresh() {
      if (page === 'away') return void refreshLocation();
      loadSites();
      setSearchedText('');
      setIsFoundSite(false);
      setOnSiteRefreshClicked((isFlipped) => !isFlipped);
    },

    openGoogleMaps: () => openMap(site?.address),

    /** The lists are made anew: what was shown of them goes. */
    forget() {
      setShowOtherSites(false);
      setSearchedText('');
      setIsFoundSite(false);
    },
  };
}
