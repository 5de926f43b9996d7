/*
 * Lets the person pick a shift of the chosen site, for oneself or for others. The search narrows
 * the offered shifts to a set of ids, getShiftArray turns site, mode and set into rows, and a
 * press goes to the sheet's pickShift. The search result is the only state held here; the mode and
 * the pick live with the parent.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { useTranslate } from '@/languages';
import { getSelectedShiftVal } from '@/services/shiftTimes';
import { shiftIdOf, type Shift } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { TabRow, type Tab } from '@/ui/kit/tabs/TabRow';
import { icons } from '@/ui/pictures';
import { Search, type SearchResult } from '../../siteSearch/Search';
import { shiftsOf } from '../choice/sites';
import { ChoiceList } from './ChoiceList';
import { ChoiceRow, GroupBand } from './ChoiceRow';
import { getShiftArray, type ShiftRow } from './sheetRows';
import type { SelectionModalProps } from './types';

export function ShiftPage({ facts, sheet, onModeChange }: SelectionModalProps) {
  const translate = useTranslate();
  const { isSelf, choice, currrentLoginTime, isSupervisor } = facts;
  const { site, shiftKey } = choice;
  // Undefined means that no search narrows the list, whereas an empty set means that a search
  // found nothing.
  const [found, setFound] = useState<ReadonlySet<string | undefined>>();

  const offered = site ? shiftsOf(site, isSelf) : [];

  function changeMode(isForOneself: boolean) {
    // Shifts are offered by mode, so ids found in one mode must not filter the list of the other.
    // Pressing the tab that is already open keeps the result.
    if (isForOneself !== isSelf) setFound(undefined); // the search box is emptied too
    onModeChange(isForOneself);
  }
  function takeFound({ filteredData = [] }: SearchResult) {
    // A result as long as the list counts as no search. With 5 shifts offered, 5 returned give
    // undefined, so the row for a day off can still appear; 2 returned give a set of 2 ids, and
    // getShiftArray leaves that row out.
    const isCutShort = filteredData.length < offered.length;
    setFound(isCutShort ? new Set((filteredData as Shift[]).map(shiftIdOf)) : undefined);
  }

  function renderItem({ item }: { item: ShiftRow }) {
    if ('header' in item) return <GroupBand title={translate(item.header)} />;
    // A row without a header or a shift is a day off. Its id is the status itself, and it is
    // compared with shiftKey just like a shift's id.
    const label = 'shift' in item ? getSelectedShiftVal(item.shift) : translate(item.status);
    const isLocked = isSelf && currrentLoginTime !== '';
    return <ChoiceRow id={item.id} label={label} isChosen={item.id === shiftKey} isLocked={isLocked} onPick={sheet.pickShift} />;
  }

  return (
    <>
      {isSupervisor && <ModeTabs facts={facts} onModeChange={changeMode} />}
      <Search isSelectSite={false} isSelf={isSelf} list={offered} searchedData={takeFound} />
      {site && (
        <Text numberOfLines={2} style={texts.heading}>
          {site.siteName}
        </Text>
      )}
      <ChoiceList
        rows={getShiftArray(site, isSelf, found)}
        renderItem={renderItem}
        nothing="fendra_app.tavrel_and_shifts.no_shift_available"
        reason={found ? undefined : 'fendra_app.tavrel_and_shifts.there_are_no_shifts_allocates_to_you'}
      />
    </>
  );
}

/**
 * Somebody who may not mark oneself gets the tab for others alone. The tab keys are turned into
 * the boolean that the mode is kept as.
 */
function ModeTabs({ facts, onModeChange }: Pick<SelectionModalProps, 'facts' | 'onModeChange'>) {
  const translate = useTranslate();
  const forYourself: Tab<'self' | 'others'> = {
    key: 'self',
    label: translate('fendra_app.select_shift.for_yourself'),
    picture: icons.singleProfileInactive,
    openPicture: icons.singleProfileActive,
  };
  const forOthers: Tab<'self' | 'others'> = {
    key: 'others',
    label: translate('fendra_app.select_shift.for_others'),
    picture: icons.groupProfileInactive,
    openPicture: icons.groupProfileActive,
  };
  return (
    <TabRow
      look="orange"
      tabs={facts.mayMarkOneself ? [forYourself, forOthers] : [forOthers]}
      open={facts.isSelf ? 'self' : 'others'}
      onPress={(key) => onModeChange(key === 'self')}
    />
  );
}
