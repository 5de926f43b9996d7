/*
 * Turns the filter into labelled chips and hands a changed copy to its owner when one is removed;
 * it keeps no state itself.
 */
import { useTranslate } from '@/languages';
import { FilterChips } from '@/ui/kit/filters/FilterChips';
import { getDateTextFilter, removeFilterFromListing, selectedIds } from './filter';
import type { FilterList, HolidayFilterData } from './types';

interface FilterBarProps {
  filter: HolidayFilterData;
  onChange: (filter: HolidayFilterData) => void;
  onOpen: () => void;
}

/** The parts of the filter in force, each with a cross. */
export function FilterBar({ filter, onChange, onOpen }: FilterBarProps) {
  const translate = useTranslate();
  // Two ticked sites give the translated label with "(2)" behind it, none gives an empty string.
  const counted = (label: string, count: number) => (count > 0 ? `${label} (${count})` : '');
  const labels: [FilterList, string][] = [
    ['dates', getDateTextFilter(filter.selectedDateFilter)],
    ['sites', counted(translate('fendra_app.login_status.site'), selectedIds(filter.sites).length)],
    ['roles', counted(translate('fendra_app.team_page.regularisation_approvals.role'), selectedIds(filter.roles).length)],
  ];
  // An empty label means that this part isn't in force, so it gets no chip.
  const chips = labels.filter(([, label]) => label).map(([key, label]) => ({ key, label }));
  return <FilterChips chips={chips} onRemove={(list) => onChange(removeFilterFromListing(filter, list))} onOpenFilter={onOpen} />;
}
