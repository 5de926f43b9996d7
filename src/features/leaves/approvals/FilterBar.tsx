/*
 * Turns the filter in force into chips, one for each part that is set. Removing a chip sends the
 * parent a whole new filter with that part emptied; nothing is kept here.
 */
import { useTranslate } from '@/languages';
import { FilterChips } from '@/ui/kit/filters/FilterChips';
import { getDateRange } from './requestTexts';
import type { LeaveFilterSelection } from './types';

interface FilterBarProps {
  filter: LeaveFilterSelection;
  onChange: (filter: LeaveFilterSelection) => void;
  onOpen: () => void;
}

type Part = 'date' | 'site' | 'role';

/**
 * Spread over the filter, so the parts that an entry doesn't name stay as they are. The dates go
 * together, which never leaves half a range.
 */
const withoutPart: Record<Part, Partial<LeaveFilterSelection>> = {
  date: { startDate: '', endDate: '' },
  site: { site: [] },
  role: { role: [] },
};

/** The parts of the filter in force, each with a cross. */
export function FilterBar({ filter, onChange, onOpen }: FilterBarProps) {
  const translate = useTranslate();
  const { startDate, endDate, site, role } = filter;
  // The start alone decides on the date chip, as `canApply` asks for both ends or neither.
  const parts: [Part, boolean, string][] = [
    ['date', !!startDate, getDateRange(startDate, endDate)],
    ['site', site.length > 0, `${translate('fendra_app.login_status.site')} (${site.length})`],
    ['role', role.length > 0, `${translate('fendra_app.team_page.regularisation_approvals.role')} (${role.length})`],
  ];
  const chips = parts.filter(([, isSet]) => isSet).map(([key, , label]) => ({ key, label }));
  return <FilterChips chips={chips} onRemove={(part) => onChange({ ...filter, ...withoutPart[part] })} onOpenFilter={onOpen} />;
}
