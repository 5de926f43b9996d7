/*
 * Holds a draft of the leave filter in a sheet with tabs for dates, sites and roles. The pure
 * functions in `filter` work out each new draft, and `useFilterOptions` finds the sites or roles
 * to tick. The parent's filter changes only through `onApply`; closing the sheet leaves it alone.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { RequestStatus } from '@/features/approvals';
import { useTranslate, type TranslationKey } from '@/languages';
import type { LeaveFilterOption } from '@/store/types';
import { FilterSheet } from '@/ui/kit/filters/FilterSheet';
import { SearchedOptions } from '@/ui/kit/filters/SearchedOptions';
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
  /**
   * Gets the whole draft, not just what has changed.
   */
  onApply: (selection: LeaveFilterSelection) => void;
  onClose: () => void;
}

type FilterTab = 'date' | LeaveFilterOption['type'];

const labels: readonly [FilterTab, TranslationKey][] = [
  ['date', 'fendra_app.team_page.leave_approval.date'],
  ['site', 'fendra_app.team_page.leave_approval.sites'],
  ['role', 'fendra_app.team_page.leave_approval.roles'],
];

/**
 * The date tab has no entry, as it shows a calendar and no search.
 */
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

/** What the sheet holds until it's applied. */
interface Choice {
  /**
   * Replaced as a whole at each change, never altered in place, since it may be the very object
   * that is in force.
   */
  selection: LeaveFilterSelection;
  tab: FilterTab;
  active: ActiveDate;
}

const startWith = (selection: LeaveFilterSelection): Choice => ({ selection, tab: 'date', active: 'FROM' });

/** Narrows the requests to a range of dates, to sites and to roles. */
export function LeaveFilter({ isOpen, current, status, onApply, onClose }: LeaveFilterProps) {
  const translate = useTranslate();
  const [choice, setChoice] = useState(() => startWith(current));
  const { selection, tab, active } = choice;
  // Builds on the choice of this drawing, so two calls in one handler would lose the first one's
  // changes. Put everything that changes together into a single call.
  const change = (changes: Partial<Choice>) => setChoice({ ...choice, ...changes });
  // Hooks must run at each drawing, so the date tab needs a kind as well; it takes the sites.
  const type = tab === 'date' ? 'site' : tab;
  const found = useFilterOptions({ isOpen, status, type, ticked: selection[type] });

  const [wasOpen, setWasOpen] = useState(isOpen);
  // Each opening starts afresh from the filter in force, which throws away a draft that was closed
  // without applying. Setting state while drawing makes React draw again at once, before the old
  // draft is seen.
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) setChoice(startWith(current));
  }

  return (
    <FilterSheet
      isOpen={isOpen}
      height={tab === 'date' ? 0.9 : 0.7}
      heightWithKeyboard={tab === 'date' ? 0.9 : 0.52}
      tabs={labels.map(([key, label]) => ({ key, label: translate(label) }))}
      openTab={tab}
      onPressTab={(next) => {
        // The text was typed for the tab being left and must not narrow the next one's options.
        found.onSearch('');
        change({ tab: next, active: 'FROM' });
      }}
      onClear={checkIsFilterEmpty(selection) ? undefined : () => change({ selection: noFilter, active: 'FROM' })}
      canApply={canApply(selection, current)}
      onApply={() => onApply(selection)}
      onClose={onClose}
    >
      {tab === 'date' ? (
        <ScrollView>
          <DateRange
            {...selection}
            active={active}
            onActivate={(field) => change({ active: field })}
            onPick={(day) => {
              // With no end set, tapping the 5th as 'FROM' sets the start and moves on to 'TO'.
              // Tapping the 3rd then changes nothing, as the range would end before it begins.
              const [picked, next] = pickDay(selection, active, day);
              change({ selection: picked, active: next });
            }}
          />
        </ScrollView>
      ) : (
        <SearchedOptions
          found={found}
          words={words[tab]}
          isTicked={(option) => isTicked(selection, option)}
          onPress={(option) => change({ selection: toggle(selection, option) })}
        />
      )}
    </FilterSheet>
  );
}
