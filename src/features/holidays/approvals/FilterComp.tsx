/*
 * Lets the user edit a copy of the filter in a sheet with three tabs, and passes it on only when
 * it is applied. Choosing a date, ticking a site or role and clearing all replace the working
 * copy; the filter in force stays as it is until then. The dates tab shows a dropdown, while the
 * other two share a searchable list.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { ChoiceField } from '@/ui/kit/fields/ChoiceField';
import { FilterSheet } from '@/ui/kit/filters/FilterSheet';
import { OptionList } from '@/ui/kit/filters/OptionList';
import { FailedPage } from '@/ui/kit/page/Failed';
import { atomicStyles } from '@/ui/theme/atomicStyles';
import { clearAllFilterData, filterRolesSiteText, pick } from './filter';
import type { FilterList, HolidayFilterData, HolidayFilterEntry } from './types';

interface FilterCompProps {
  isOpen: boolean;
  /** What is in force, and what can be chosen. */
  filterData: HolidayFilterData;
  onApplyClick: (filter: HolidayFilterData) => void;
  onCloseClick: () => void;
  /** Loads the lists that are missing. */
  onRetry: () => void;
}

const labels: readonly [FilterList, TranslationKey][] = [
  ['dates', 'fendra_app.team_page.leave_approval.date'],
  ['sites', 'fendra_app.team_page.leave_approval.sites'],
  ['roles', 'fendra_app.team_page.leave_approval.roles'],
];

/**
 * Narrows the requests to a holiday, to sites and to roles. Its owner gives it a new key for each opening, so that it
 * starts with the filter in force.
 */
export function FilterComp({ isOpen, filterData, onApplyClick, onCloseClick, onRetry }: FilterCompProps) {
  const translate = useTranslate();
  // useState reads filterData only on mount, so later changes to it don't arrive here without a
  // new key. Ticking a site and unticking it again gives the same JSON as filterData, and canApply
  // is false once more.
  const [working, setWorking] = useState(filterData);
  const [list, setList] = useState<FilterList>('dates');
  const [isDateListOpen, setIsDateListOpen] = useState(false);
  const [searchText, setSearchText] = useState('');
  // Undefined if the list couldn't be loaded, which shows the retry page. An empty array is truthy
  // and still shows the normal list, without entries.
  const entries = working[list];
  const toggle = (entry: HolidayFilterEntry) => setWorking(pick(working, list, entry));

  return (
    <FilterSheet
      isOpen={isOpen}
      height={0.8}
      heightWithKeyboard={0.5}
      tabs={labels.map(([key, label]) => ({ key, label: translate(label) }))}
      openTab={list}
      onPressTab={(next) => {
        setList(next);
        // Sites and roles share one search text, so a word typed for sites would otherwise filter
        // the roles too.
        setSearchText('');
      }}
      onClear={() => setWorking(clearAllFilterData(working))}
      canApply={JSON.stringify(working) !== JSON.stringify(filterData)}
      onApply={() => onApplyClick(working)}
      onClose={onCloseClick}
    >
      {!entries && <FailedPage error onRetry={onRetry} />}
      {entries && list === 'dates' && (
        <ScrollView>
          <ChoiceField
            label={translate('fendra_app.optional_holiday.optional_holiday')}
            placeholder={translate('fendra_app.optional_holiday.select')}
            choices={entries.map(({ id, name }) => ({ key: String(id), label: name }))}
            chosen={working.selectedDateFilter && String(working.selectedDateFilter.id)}
            valueStyle={atomicStyles.camelCaseText}
            isOpen={isDateListOpen}
            onToggle={() => setIsDateListOpen(!isDateListOpen)}
            onSelect={(key) => {
              // ChoiceField works with string keys while an id may be a number, hence the
              // comparison as strings. The choices come from these same entries, so find succeeds.
              toggle(entries.find(({ id }) => String(id) === key)!);
              setIsDateListOpen(false);
            }}
          />
        </ScrollView>
      )}
      {entries && list !== 'dates' && (
        <OptionList
          placeholder={translate(
            list === 'sites' ? 'fendra_app.team_page.leave_approval.search_site_name' : 'fendra_app.team_page.leave_approval.search_role_name',
          )}
          searchedText={searchText}
          onSearch={setSearchText}
          options={filterRolesSiteText(entries, searchText)}
          idOf={(_, index) => String(index)}
          isTicked={({ isSelected }) => isSelected}
          onPress={toggle}
        />
      )}
    </FilterSheet>
  );
}
