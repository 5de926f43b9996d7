import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import type { TagKind } from '../service/tags';
import type { TeamFilterSelection } from '../types';
import { countFilters } from './filterSelection';

export interface FiltersProps {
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
  return (
    <View style={styles.bar}>
      <Text style={[texts.label, styles.total]}>
        {!isFiltered && isHierarchicalViewEnabled && totalEmpCount !== undefined
          ? `${totalEmpCount} ${translate('fendra_app.team_page.my_team_listing.reportees')}`
          : ''}
      </Text>
      <SmallPressable
        accessibilityRole="button"
        accessibilityLabel={translate('fendra_app.team_page.my_team_listing.filter')}
        onPress={() => onFilterOpenCloseSlider(true)}
      >
        <Image source={icons.filterIcon} style={styles.picture} />
      </SmallPressable>
      {(['site', 'role'] as const).map(
        (kind) =>
          teamListFilters[kind].length > 0 && (
            <View key={kind} style={styles.chip}>
              <Text style={styles.chipText}>
                {translate(labels[kind])} ({teamListFilters[kind].length})
              </Text>
              <SmallPressable
                accessibilityRole="button"
                accessibilityLabel={`${translate('fendra_app.team_page.regularisation_approvals.clear_all')}, ${translate(labels[kind])}`}
                onPress={() => onApplyFilter({ ...teamListFilters, [kind]: [] })}
              >
                <Image source={icons.crossWhiteFilled} style={styles.cross} />
              </SmallPressable>
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: size[12],
    minHeight: size[48],
    paddingHorizontal: size[16],
    paddingVertical: size[8],
  },
  total: { flex: 1 },
  picture: { width: size[24], height: size[24] },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    paddingVertical: size[6],
    paddingHorizontal: size[12],
    borderRadius: size[16],
    backgroundColor: colors.navyBlue,
  },
  chipText: { color: colors.white, ...font.interMed, fontSize: size[14] },
  cross: { width: size[16], height: size[16] },
});
