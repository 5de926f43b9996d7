import type { ApprovalFilterData, ApprovalFilterType, FilterEntry, SubVendor } from '@/store/types';
import { employeeEntry, supervisorEntry } from '../regularisationType';

/** "ALL_SUB_VENDOR" is narrowed to the chosen vendor's before it shows. */
export type FilterGroups = Partial<Record<ApprovalFilterType | 'ALL_SUB_VENDOR', FilterEntry[]>>;

const groupOf: Partial<Record<keyof ApprovalFilterData, keyof FilterGroups>> = {
  roleFilters: 'FUNCTION_ROLE',
  siteFilters: 'LOCATION',
  vendorFilters: 'VENDOR',
  subVendorFilters: 'ALL_SUB_VENDOR',
};

type NameOrSubVendor = string | SubVendor | null;

const toEntry = (id: string, value: NameOrSubVendor): Partial<FilterEntry> =>
  typeof value === 'string'
    ? { id, name: value }
    : { id, name: value?.subVendorName, vendorName: value?.vendorName, vendorId: value?.vendorId };

/** The groups of a filter in the service's order, with who asks as the first. Empty ones and odd entries are left out. */
export function formatFilter(filters: ApprovalFilterData = {}): FilterGroups {
  const groups: FilterGroups = { REQUEST_BY: [supervisorEntry, employeeEntry] };
  for (const [field, values] of Object.entries(filters) as [keyof ApprovalFilterData, Record<string, NameOrSubVendor> | null][]) {
    const group = groupOf[field];
    const entries = Object.entries(values ?? {})
      .map(([id, value]) => ({
        ...toEntry(id, value),
        ...(group === 'LOCATION' && { count: filters.siteCountResult?.[id] }),
      }))
      .filter((entry): entry is FilterEntry => typeof entry.name === 'string');
    if (group && entries.length > 0) groups[group] = entries;
  }
  return groups;
}
