/*
 * Shows the kit's filter pieces: a sheet with tabs and a list to tick, a searched list in each of
 * its states, and removable chips. The sheet and the chips keep working state, so ticking,
 * searching, clearing and removing can be tried. The searched list has none: its states are
 * partial objects laid over one complete base, and InEachState passes the picked one to draw.
 */
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { networkError } from '@/ui/kit/feedback/explainFailure';
import { FilterChips } from '@/ui/kit/filters/FilterChips';
import { FilterSheet } from '@/ui/kit/filters/FilterSheet';
import { OptionList } from '@/ui/kit/filters/OptionList';
import { SearchedOptions } from '@/ui/kit/filters/SearchedOptions';
import { InEachState } from '../InEachState';
import { Opener } from '../Opener';
import { Sample } from '../Sample';

const sites = ['Head office', 'North gate', 'Warehouse 7'].map((name) => ({ uuid: name, name }));
const tabs = [{ key: 'SITE', label: 'Sites' }, { key: 'ROLE', label: 'Roles' }];

const nothing = () => {};

/**
 * Holds the open tab, the search text and the ticked names. Clear and apply both depend on ticked:
 * with nothing ticked, onClear is undefined and canApply is false. The tab changes only which one
 * is marked open, as the same site list is passed under both. Applying just closes the sheet.
 */
function SheetSample({ isOpen, close }: { isOpen: boolean; close: () => void }) {
  const [tab, setTab] = useState('SITE');
  const [text, setText] = useState('');
  // Ticks are kept by name, apart from the filtered options, so a site hidden by the search stays
  // ticked. Typing "GATE" leaves only "North gate", since both sides are lowercased, and an empty
  // search matches all three sites.
  const [ticked, setTicked] = useState<string[]>([]);
  return (
    <FilterSheet
      isOpen={isOpen}
      height={0.7}
      heightWithKeyboard={0.52}
      tabs={tabs}
      openTab={tab}
      onPressTab={setTab}
      onClear={ticked.length > 0 ? () => setTicked([]) : undefined}
      canApply={ticked.length > 0}
      onApply={close}
      onClose={close}
    >
      <OptionList
        placeholder="Search site name"
        searchedText={text}
        onSearch={setText}
        options={sites.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()))}
        idOf={({ name }) => name}
        isTicked={({ name }) => ticked.includes(name)}
        onPress={({ name }) => setTicked(ticked.includes(name) ? ticked.filter((one) => one !== name) : [...ticked, name])}
      />
    </FilterSheet>
  );
}

/**
 * The complete base: three sites, no search, no failure. Each state below names only what differs
 * from it.
 */
const found = { text: '', onSearch: nothing, isLoading: false, failure: false, onRetry: nothing, needsSearch: false, options: sites };
/**
 * The merge is shallow and the state wins. An empty object therefore shows the base itself, and
 * "Searching" still carries the three sites in options while isLoading is true.
 */
const searches: Record<string, Partial<ComponentProps<typeof SearchedOptions>['found']>> = {
  'Few options': {},
  'Too many to list': { needsSearch: true, options: [] },
  Searching: { text: 'gate', isLoading: true },
  'Nothing found': { text: 'harbour', options: [] },
  Failed: { failure: networkError },
};

/**
 * Removing a chip filters it out by key, so the keys must be unique. Once both are removed,
 * FilterChips gets an empty list.
 */
function ChipsSample() {
  const [chips, setChips] = useState([{ key: 'site', label: 'Head office and 2 more' }, { key: 'role', label: 'Guard' }]);
  return <FilterChips chips={chips} onRemove={(part) => setChips(chips.filter(({ key }) => key !== part))} onOpenFilter={nothing} />;
}

export const Filters = () => (
  <>
    <Opener name="FilterSheet with an OptionList" draw={(isOpen, close) => <SheetSample isOpen={isOpen} close={close} />} />
    <InEachState
      name="SearchedOptions"
      states={searches}
      draw={(search) => (
        <View style={{ height: 420 }}>
          <SearchedOptions
            found={{ ...found, ...search }}
            words={{
              search: 'fendra_app.team_page.my_team_listing.search_site_name',
              hint: 'fendra_app.team_page.my_team_listing.since_site',
            }}
            loaderType="CHECKBOX"
            isTicked={({ name }) => name === 'North gate'}
            onPress={nothing}
          />
        </View>
      )}
    />
    <Sample name="FilterChips">
      <ChipsSample />
    </Sample>
  </>
);
