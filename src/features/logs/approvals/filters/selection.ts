import type { ApprovalFilterType, FilterEntry, FilterObject, SentFilters } from '@/store/types';
import { employeeEntry, supervisorEntry } from '../regularisationType';
import type { FilterGroups } from './formatFilter';

const idsOf = (entries: readonly FilterEntry[]) => entries.map(({ id }) => id);

export const isChosen = (selection: FilterObject, group: ApprovalFilterType, { id }: FilterEntry) =>
  idsOf(selection[group] ?? []).includes(id);

/** A group without entries goes, and a vendor takes its sub-vendors along. */
function withEntries(selection: FilterObject, group: ApprovalFilterType, entries: FilterEntry[]): FilterObject {
  const next = { ...selection, [group]: entries };
  if (entries.length > 0) return next;
  delete next[group];
  if (group === 'VENDOR') delete next.SUB_VENDOR;
  return next;
}

const without = (selection: FilterObject, group: ApprovalFilterType, { id }: FilterEntry) =>
  withEntries(selection, group, (selection[group] ?? []).filter((entry) => entry.id !== id));

/** Ticks an entry, or takes its tick away. Only one can be ticked of who asks, and of the vendors. */
export function toggle(selection: FilterObject, group: ApprovalFilterType, entry: FilterEntry): FilterObject {
  if (group === 'REQUEST_BY') return withEntries(selection, group, [entry]);
  if (isChosen(selection, group, entry)) return without(selection, group, entry);
  return withEntries(selection, group, group === 'VENDOR' ? [entry] : [...(selection[group] ?? []), entry]);
}

/** Runs for the icon of a chip: swaps who asks, and removes any other entry. */
export function removeEntry(selection: FilterObject, group: ApprovalFilterType, entry: FilterEntry): FilterObject {
  if (group !== 'REQUEST_BY') return without(selection, group, entry);
  return { ...selection, REQUEST_BY: [entry.id === employeeEntry.id ? supervisorEntry : employeeEntry] };
}

/** The groups to choose from. The sub-vendors are those of the chosen vendor; without one their group is empty. */
export function groupsToShow({ ALL_SUB_VENDOR: subVendors, ...groups }: FilterGroups, { VENDOR: chosen }: FilterObject) {
  const shown: FilterObject = { ...groups };
  if (chosen && subVendors) shown.SUB_VENDOR = subVendors.filter(({ vendorId }) => vendorId === chosen[0].id);
  if (!chosen && groups.VENDOR) shown.SUB_VENDOR = [];
  return shown;
}

/** The same choice as the requests send it. */
export function toPayload({ LOCATION, FUNCTION_ROLE, VENDOR, SUB_VENDOR }: FilterObject): SentFilters {
  return {
    ...(LOCATION && { locations: idsOf(LOCATION), siteNames: LOCATION.map(({ name }) => name) }),
    ...(FUNCTION_ROLE && { functions: idsOf(FUNCTION_ROLE) }),
    ...(VENDOR && { vendor: { orgId: VENDOR[0].id } }),
    ...(SUB_VENDOR && { subVendor: SUB_VENDOR.map(({ id }) => ({ orgId: id })) }),
  };
}
