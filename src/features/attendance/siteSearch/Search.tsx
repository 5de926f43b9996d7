import { useEffect, useState } from 'react';
import { useTranslate } from '@/languages';
import { today } from '@/services/dates';
import { getSelectedShiftVal } from '@/services/shiftTimes';
import { useAppDispatch } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { Shift, Site } from '@/store/types';
import { Search as SearchField } from '@/ui/kit/fields/Search';
import { usePause } from '@/ui/kit/fields/usePause';
import { getSiteDetails } from '../dashboardActions';

type Entry = Partial<Site> | Partial<Shift>;
/** The day-status groups of a shift list are lists themselves. */
type Group = readonly unknown[];

export interface SearchResult {
  isSelectSite: boolean;
  /** Of a search on the server, whose sites come through the store. */
  text?: string;
  /** Of a search in the list. */
  filteredData?: Entry[];
}

interface SearchProps {
  list?: readonly (Entry | Group)[];
  /** Searches sites; shifts otherwise. */
  isSelectSite?: boolean;
  searchedData?: (result: SearchResult) => void;
  isSelf?: boolean;
  /** Asks the server for sites, and leaves the list alone. */
  isApiSearch?: boolean;
  /** What was searched when the box is shown again. */
  firstText?: string;
  /** The field is emptied whenever this or `isSelf` changes. */
  onRefreshSitList?: boolean;
}

const isEntry = (entry: Entry | Group): entry is Entry => !Array.isArray(entry);

function searchList(list: readonly (Entry | Group)[], text: string, isSelectSite: boolean): Entry[] {
  const labelOf = (entry: Entry) =>
    isSelectSite ? ((entry as Partial<Site>).siteName ?? '') : getSelectedShiftVal(entry as Partial<Shift>);
  return list.filter(isEntry).filter((entry) => labelOf(entry).toLowerCase().includes(text.toLowerCase()));
}

/** Searches sites or shifts once typing pauses. */
export function Search({
  list = [],
  isSelectSite = true,
  searchedData,
  isSelf = true,
  isApiSearch = false,
  firstText = '',
  onRefreshSitList = false,
}: SearchProps) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState(firstText);
  const { runSoon, drop } = usePause(search);

  const occasion = `${isSelf} ${onRefreshSitList}`;
  const [lastOccasion, setLastOccasion] = useState(occasion);
  if (lastOccasion !== occasion) {
    setLastOccasion(occasion);
    setTyped('');
  }
  useEffect(drop, [occasion, drop]);

  function search(text: string) {
    if (!isApiSearch) {
      searchedData?.({ filteredData: searchList(list, text, isSelectSite), isSelectSite });
      return;
    }
    const day = today();
    void dispatch(getSiteDetails({ key: 'shift', startDate: day, endDate: day, searchSiteName: text, pageNumber: 1 }));
    dispatch({ type: actionTypes.SEARCH_SITE_SELECTED, payload: false });
    searchedData?.({ isSelectSite, text });
  }

  function handleOnSearch(text: string) {
    setTyped(text);
    runSoon(text.trim());
  }

  return (
    <SearchField
      placeholder={translate(
        isSelectSite ? 'fendra_app.attendance_logs.search_site' : 'fendra_app.attendance_logs.search_shift',
      )}
      searchedText={typed}
      handleOnSearch={handleOnSearch}
    />
  );
}
