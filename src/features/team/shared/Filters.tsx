import { StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import { FilterChips } from '@/ui/kit/filters/FilterChips';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import type { TagKind } from '../service/tags';
import type { TeamFilterSelection } from '../types';
import { countFilters } from './filterSelection';

interface FiltersProps {
  teamListFilters: TeamFilterSelection;
  onApplyFilter: (filters: TeamFilterSelection) => void;
  /** Opens the filter sheet. */
  onFilterOpenCloseSlider: (isOpen: boolean) => void;
  showOnlyWhenFiltersApplied?: boolean;
  /** How many people the list has; missing while that isn't known. */
  totalEmpCount?: number;
}

const labels: Record<TagKind, TranslationKey> = {
  site: 'fendra_app.team_page.my_team_listing.sites',
  role: 'fendra_app.team_page.my_team_listing.roles',
};

/** How many people a list has, and what it's narrowed by. */
export function Filters(props: FiltersProps) {
  const { teamListFilters, onApplyFilter, onFilterOpenCloseSlider, showOnlyWhenFiltersApplied, totalEmpCount } = props;
  const translate = useTranslate();
  const { isHierarchicalViewEnabled = false } = useAppSelector(selectOrgConfig);
  const isFiltered = countFilters(teamListFilters) > 0;
  if (showOnlyWhenFiltersApplied && !isFiltered) return null;
  const chips = (['site', 'role'] as const)
    .filter((kind) => teamListFilters[kind].length > 0)
    .map((key) => ({ key, label: `${translate(labels[key])} (${teamListFilters[key].length})` }));
  return (
    <View style={styles.bar}>
      {!isFiltered && isHierarchicalViewEnabled && totalEmpCount !== undefined && (
        <Text style={texts.label}>
          {totalEmpCount} {translate('fendra_app.team_page.my_team_listing.reportees')}
        </Text>
      )}
      <View style={styles.chips}>
        <FilterChips
          chips={chips}
          onRemove={(kind) => onApplyFilter({ ...teamListFilters, [kind]: [] })}
          onOpenFilter={() => onFilterOpenCloseSlider(true)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: size[16] },
  chips: { marginLeft: 'auto' },
});
