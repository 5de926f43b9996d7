import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { RequestStatus } from '@/features/approvals';
import { useTranslate, type TranslationKey } from '@/languages';
import type { LeaveFilterOption } from '@/store/types';
import { FilterSheet } from '@/ui/kit/filters/FilterSheet';
import { OptionList } from '@/ui/kit/filters/OptionList';
import { FailedPage } from '@/ui/kit/page/Failed';
import { DateRange } from './DateRange';
import { canApply, checkIsFilterEmpty, isTicked, noFilter, pickDay, toggle, type ActiveDate } from './filter';
import type { LeaveFilterSelection } from './types';
import { useFilterOptions } from './useFilterOptions';

interface LeaveFilterProps {
  isOpen: boolean;
  /** What is in force. */
  current: LeaveFilterSelection;
  /** Of the requests on show. */
  status: RequestStatus;
  onApply: (selection: LeaveFilterSelection) => void;
  onClose: () => void;
}

type FilterTab = 'date' | LeaveFilterOption['type'];

const labels: readonly [FilterTab, TranslationKey][] = [
  ['date', 'fendra_app.team_page.leave_approval.date'],
  ['site', 'fendra_app.team_page.leave_approval.sites'],
  ['role', 'fendra_app.team_page.leave_approval.roles'],
];

const words: Record<LeaveFilterOption['type'], Record<'search' | 'hint', TranslationKey>> = {
  site: {
    search: 'fendra_app.team_page.leave_approval.search_site_name',
    hint: 'fendra_app.team_page.leave_approval.more_than_twenty_site_names',
  },
  role: {
    search: 'fendra_app.team_page.leave_approval.search_role_name',
    hint: 'fendra_app.team_page.leave_approval.more_than_twenty_role_names',
  },
};

/** Narrows the requests to a range of dates, to sites and to roles. */
export function LeaveFilter({ isOpen, current, status, onApply, onClose }: LeaveFilterProps) {
  const translate = useTranslate();
  const [selection, setSelection] = useState(current);
  const [tab, setTab] = useState<FilterTab>('date');
  const [active, setActive] = useState<ActiveDate>('FROM');
  const type = tab === 'date' ? 'site' : tab;
  const found = useFilterOptions({ isOpen, status, type, ticked: selection[type] });

  const openTab = (next: FilterTab) => {
    found.onSearch('');
    setTab(next);
    setActive('FROM');
  };
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) {
      setSelection(current);
      setTab('date');
      setActive('FROM');
    }
  }

  return (
    <FilterSheet
      isOpen={isOpen}
      height={tab === 'date' ? 0.9 : 0.7}
      heightWithKeyboard={tab === 'date' ? 0.9 : 0.52}
      tabs={labels.map(([key, label]) => ({ key, label: translate(label) }))}
      openTab={tab}
      onPressTab={openTab}
      onClear={
        checkIsFilterEmpty(selection)
          ? undefined
          : () => {
              setSelection(noFilter);
              setActive('FROM');
            }
      }
      canApply={canApply(selection, current)}
      onApply={() => onApply(selection)}
      onClose={onClose}
    >
      {tab === 'date' && (
        <ScrollView>
          <DateRange
            {...selection}
            active={active}
            onActivate={setActive}
            onPick={(day) => {
              const [picked, next] = pickDay(selection, active, day);
              setSelection(picked);
              setActive(next);
            }}
          />
        </ScrollView>
      )}
      {tab !== 'date' && found.failure && <FailedPage error={found.failure} onRetry={found.onRetry} />}
      {tab !== 'date' && !found.failure && (
        <OptionList
          placeholder={translate(words[tab].search)}
          searchedText={found.text}
          onSearch={found.onSearch}
          isLoading={found.isLoading}
          note={found.needsSearch ? translate(words[tab].hint) : undefined}
          options={found.options}
          idOf={({ uuid }, index) => uuid || String(index)}
          isTicked={(option) => isTicked(selection, option)}
          onPress={(option) => setSelection(toggle(selection, option))}
        />
      )}
    </FilterSheet>
  );
}
