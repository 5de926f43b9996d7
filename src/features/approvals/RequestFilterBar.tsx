import { useTranslate } from '@/languages';
import { FilterChips } from '@/ui/kit/filters/FilterChips';

type Part = 'dates' | 'sites' | 'roles';

interface RequestFilterBarProps {
  /** As its chip shows it; "" for none. */
  dates: string;
  /** How many are chosen. */
  sites: number;
  roles: number;
  onRemove: (part: Part) => void;
  onOpen: () => void;
}

/** The parts of the filter in force, each with a cross. Stands in place of the tabs. */
export function RequestFilterBar({ dates, sites, roles, onRemove, onOpen }: RequestFilterBarProps) {
  const translate = useTranslate();
  const counted = (label: string, count: number) => (count > 0 ? `${label} (${count})` : '');
  const labels: [Part, string][] = [
    ['dates', dates],
    ['sites', counted(translate('fendra_app.login_status.site'), sites)],
    ['roles', counted(translate('fendra_app.team_page.regularisation_approvals.role'), roles)],
  ];
  const chips = labels.filter(([, label]) => label).map(([key, label]) => ({ key, label }));
  return <FilterChips chips={chips} onRemove={onRemove} onOpenFilter={onOpen} />;
}
