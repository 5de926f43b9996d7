/*
 * Lets the user tick sites and roles on two tabs of a sheet, working on a draft of the selection
 * in force. Ticks change only the draft, and applying hands it to the caller and closes the sheet.
 * The options and their search come from `useTagOptions`, which serves whichever tab is open.
 */
import { useState } from 'react';
import { useTranslate, type TranslationKey } from '@/languages';
import { FilterSheet } from '@/ui/kit/filters/FilterSheet';
import { SearchedOptions } from '@/ui/kit/filters/SearchedOptions';
import type { PermittedTags, TagKind } from '../service/tags';
import type { TeamFilterSelection } from '../types';
import { countFilters, isChosen, isSameSelection, noFilters, toggle } from './filterSelection';
import { useTagOptions } from './useTagOptions';

interface TeamFiltersProps {
  openFilterSlider: boolean;
  onCloseFilterSlider: (isOpen: false) => void;
  onApplyFilter: (selection: TeamFilterSelection) => void;
  /** What is in force. */
  currentFilter: TeamFilterSelection;
  /** The sites and roles to choose from. */
  permitted: PermittedTags;
}

const kinds: Record<TagKind, Record<'label' | 'search' | 'hint', TranslationKey>> = {
  site: {
    label: 'fendra_app.team_page.my_team_listing.sites',
    search: 'fendra_app.team_page.my_team_listing.search_site_name',
    hint: 'fendra_app.team_page.my_team_listing.since_site',
  },
  role: {
    label: 'fendra_app.team_page.my_team_listing.roles',
    search: 'fendra_app.team_page.edit_site_or_role.search_roles_name',
    hint: 'fendra_app.team_page.my_team_listing.since_role',
  },
};

/** Chooses the sites and roles by which a list of members is narrowed. */
export function TeamFilters(props: TeamFiltersProps) {
  const { openFilterSlider: isOpen, onCloseFilterSlider, onApplyFilter, currentFilter, permitted } = props;
  const translate = useTranslate();
  // The initial value counts only for the first render; later openings copy `currentFilter` again
  // below.
  const [selection, setSelection] = useState(currentFilter);
  const [kind, setKind] = useState<TagKind>('site');
  const found = useTagOptions({ isOpen, kind, ticked: selection[kind], permitted });

  const [wasOpen, setWasOpen] = useState(isOpen);
  // Setting state while rendering, instead of in an effect, keeps an old draft from being painted
  // first. `wasOpen` has to be updated along with it, or the condition would hold forever and the
  // render would loop.
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) {
      setSelection(currentFilter);
      setKind('site');
    }
  }

  const openTab = (next: TagKind) => {
    // Pressing the tab that is already open must not wipe its search.
    if (next === kind) return;
    // Both tabs share one search, so a site name typed before would otherwise be looked for among
    // the roles.
    found.onSearch('');
    setKind(next);
  };
  const close = () => onCloseFilterSlider(false);
  const apply = () => {
    onApplyFilter(selection);
    close();
  };
  // Clearing empties only the draft, so it still has to be applied. Ticking a site and unticking
  // it again leaves the draft equal to the filter in force, and `canApply` false.
  return (
    <FilterSheet
      isOpen={isOpen}
      height={0.7}
      heightWithKeyboard={0.52}
      tabs={(['site', 'role'] as const).map((key) => ({ key, label: translate(kinds[key].label) }))}
      openTab={kind}
      onPressTab={openTab}
      onClear={countFilters(selection) > 0 ? () => setSelection(noFilters) : undefined}
      canApply={!isSameSelection(selection, currentFilter)}
      onApply={apply}
      onClose={close}
    >
      <SearchedOptions
        found={found}
        words={kinds[kind]}
        loaderType="CHECKBOX"
        isTicked={(tag) => isChosen(selection, tag)}
        onPress={(tag) => setSelection(toggle(selection, tag))}
      />
    </FilterSheet>
  );
}
