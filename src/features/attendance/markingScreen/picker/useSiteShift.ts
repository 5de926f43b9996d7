/*
 * Keeps the choice, the search and the progress of confirming for one of three kinds of rows.
 * Sites are searched on the server through useSiteSearch, while roles are filtered here from the
 * given data. The rows are built anew on each render and ticked by the chosen id, the only thing
 * stored of the choice. A site or shift is confirmed through a promise that may fail, a role at
 * once.
 */
import { useState } from 'react';
import { LocationError, type LocationFailure } from '@/platform/location';
import { shiftIdOf, type Site, type SiteRole } from '@/store/types';
import type { OfferedShift, OfferedSite, PickerKind } from '../../marking/types';
import { findRoles, idOf, shiftRow, siteRow, tick } from './pickerItems';
import { useSiteSearch } from './useSiteSearch';

export interface PickerProps {
  type?: PickerKind;
  siteData?: OfferedSite[];
  shiftData?: OfferedShift[];
  roleData?: SiteRole[];
  /** Takes the choice over and closes the sheet. Fails when a site can't be checked for lack of a position. */
  onConfirmPress(kind: 'SITE' | 'SHIFT', id: string, foundSite?: Site): Promise<void>;
  /**
   * Gets undefined when no role is ticked, as a role may be left out.
   */
  updateRoleArray(roleId?: string): void;
}

const isChosen = ({ isSelected }: { isSelected?: boolean }) => isSelected;

/** State of one opening of the picker. */
export function useSiteShift({
  type = 'SITE',
  siteData = [],
  shiftData = [],
  roleData = [],
  onConfirmPress,
  updateRoleArray,
}: PickerProps) {
  const [displayState, setDisplayState] = useState<'DEFAULT' | 'SEARCH'>('DEFAULT');
  const [roleText, setRoleText] = useState('');
  const [isConfirming, setIsConfirming] = useState(false);
  const [failure, setFailure] = useState<LocationFailure>();
  // The function runs on the first render only, so data that comes later doesn't move the tick.
  const [chosenId, setChosenId] = useState(
    () =>
      ({
        SITE: siteData.find(isChosen)?.siteId,
        SHIFT: shiftIdOf(shiftData.find(isChosen)),
        ROLE: roleData.find(isChosen)?.roleId,
      })[type],
  );
  const { found, forget, searchNow, searchSoon, searchLoading } = useSiteSearch();

  // A new page of the screen's own list takes the place of what was found.
  const [knownSites, setKnownSites] = useState(siteData);
  // Compares references, not contents. Setting state during render makes React render again at
  // once, before the old rows are shown.
  if (knownSites !== siteData) {
    setKnownSites(siteData);
    // During a search the found sites stay, so a page that arrives meanwhile doesn't wipe them.
    if (displayState === 'DEFAULT') forget();
  }

  // Functions, so that only the rows of the wanted kind are built.
  const rows = {
    SITE: () => (found ?? siteData).map(siteRow),
    SHIFT: () => shiftData.map(shiftRow),
    ROLE: () => findRoles(roleData, roleText),
  };
  const modalArr = tick(rows[type](), chosenId);

  function searchRoles(text: string) {
    setRoleText(text);
    setChosenId(undefined);
  }

  async function confirm(kind: 'SITE' | 'SHIFT', id: string) {
    setIsConfirming(true);
    setFailure(undefined);
    try {
      // Hands over the found site as well, since the owner's list may not hold it. It is undefined
      // for a site that no search returned.
      await onConfirmPress(kind, id, kind === 'SITE' ? found?.find(({ siteId }) => siteId === id) : undefined);
    } catch (error) {
      // Any other error is shown as 'unavailable', so a failure never passes silently.
      setFailure(error instanceof LocationError ? error.reason : 'unavailable');
    }
    // Reached after a failure too, as the catch doesn't throw again; the button can then be used
    // once more.
    setIsConfirming(false);
  }

  return {
    displayState,
    modalArr,
    searchLoading,
    isConfirming,
    /** Why the phone's position, against which a site is checked, is missing. */
    failure,
    updateModalArr: setChosenId,
    onSearchClick: () => setDisplayState('SEARCH'),
    onSiteTextChange: type === 'SITE' ? searchSoon : searchRoles,

    onBackIconPress() {
      setDisplayState('DEFAULT');
      // Asks without the typing pause and takes a new turn, so a search still waiting or
      // unanswered can't bring its sites afterwards.
      if (type === 'SITE') searchNow('');
      else searchRoles('');
    },

    onConfirmButtonPress() {
      // Looks among the rows on show, so a chosen id that they don't hold is not confirmed.
      const chosen = modalArr.find(isChosen);
      const id = chosen && idOf(chosen);
      if (type === 'ROLE') updateRoleArray(id);
      else if (id && !isConfirming) void confirm(type, id);
    },
  };
}
