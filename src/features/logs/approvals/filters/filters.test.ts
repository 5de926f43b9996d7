/*
 * Checks the filters from the service's answer to the request that carries the choice. The answer
 * is first turned into groups, the groups are narrowed to what can be shown for a selection, and
 * selections are then changed by ticking and by chips. The small entries at the top are shared by
 * the tests, so the expected results hold the same ids as the inputs.
 */
import type { FilterObject } from '@/store/types';
import { employeeEntry, supervisorEntry } from '../regularisationType';
import { formatFilter } from './formatFilter';
import { groupsToShow, removeEntry, toggle, toPayload } from './selection';

/**
 * South has an undefined count because the counts in the first test name only north; a site
 * without a count is still listed.
 */
const [north, south] = [{ id: 'north', name: 'North Gate', count: 4 }, { id: 'south', name: 'South Depot', count: undefined }];
const [shield, bright] = [{ id: 'shield', name: 'Shield' }, { id: 'bright', name: 'Bright' }];
const east = { id: 'east', name: 'Shield East', vendorName: 'Shield', vendorId: 'shield' };
const care = { id: 'care', name: 'Bright Care', vendorName: 'Bright', vendorId: 'bright' };
const byEmployees = { REQUEST_BY: [employeeEntry] };

test("the service's filters become groups, without the empty ones", () => {
  const groups = formatFilter({
    siteFilters: { north: 'North Gate', south: 'South Depot' },
    roleFilters: {},
    vendorFilters: { shield: 'Shield', bright: 'Bright' },
    subVendorFilters: {
      east: { subVendorName: 'Shield East', vendorName: 'Shield', vendorId: 'shield' },
      care: { subVendorName: 'Bright Care', vendorName: 'Bright', vendorId: 'bright' },
    },
    siteCountResult: { north: 4 },
  });
  expect(groups).toEqual({
    REQUEST_BY: [supervisorEntry, employeeEntry],
    LOCATION: [north, south],
    VENDOR: [shield, bright],
    ALL_SUB_VENDOR: [east, care],
  });
  // With no vendor chosen the sub-vendor group is there but empty, which keeps its tab in the
  // column.
  expect(groupsToShow(groups, byEmployees)).toMatchObject({ VENDOR: [shield, bright], SUB_VENDOR: [] });
  // Shield's id matches the vendorId of east and not that of care, so one of the two is left.
  expect(groupsToShow(groups, { VENDOR: [shield] }).SUB_VENDOR).toEqual([east]);
  // Without any vendors to choose from there is no sub-vendor group either, not even an empty one.
  expect(Object.keys(groupsToShow(formatFilter(), byEmployees))).toEqual(['REQUEST_BY']);

  // A null role has no name and is dropped while guard stays. The null sub-vendor was the sole
  // entry of its group, so the whole group goes.
  const odd = { roleFilters: { role: null, guard: 'Guard' }, subVendorFilters: { gone: null } } as object;
  expect(formatFilter(odd)).toEqual({ ...formatFilter(), FUNCTION_ROLE: [{ id: 'guard', name: 'Guard' }] });
});

// Each row gives a selection, the group and entry that are ticked, and the selection that must
// come out. Unticking the last site removes the LOCATION key itself, and unticking the vendor
// removes two keys, which leaves an empty object.
test.each<[string, FilterObject, Parameters<typeof toggle>[1], typeof north | typeof shield, FilterObject]>([
  ['who asks stays', byEmployees, 'REQUEST_BY', employeeEntry, byEmployees],
  ['who asks changes', byEmployees, 'REQUEST_BY', supervisorEntry, { REQUEST_BY: [supervisorEntry] }],
  ['a second site', { LOCATION: [north] }, 'LOCATION', south, { LOCATION: [north, south] }],
  ['the last site', { ...byEmployees, LOCATION: [north] }, 'LOCATION', north, byEmployees],
  ['another vendor', { VENDOR: [shield], SUB_VENDOR: [east] }, 'VENDOR', bright, { VENDOR: [bright], SUB_VENDOR: [east] }],
  ['no vendor', { VENDOR: [shield], SUB_VENDOR: [east] }, 'VENDOR', shield, {}],
])('ticking: %s', (_, selection, group, entry, expected) => expect(toggle(selection, group, entry)).toEqual(expected));

test('a chip swaps who asks, and takes its own entry away', () => {
  // A site and a role may have the same id.
  const role = { id: 'north', name: 'Guard' };
  const selection = { ...byEmployees, LOCATION: [north, south], FUNCTION_ROLE: [role], VENDOR: [shield], SUB_VENDOR: [east] };
  expect(removeEntry(selection, 'REQUEST_BY', employeeEntry)).toEqual({ ...selection, REQUEST_BY: [supervisorEntry] });
  // Removing the role with the id north must leave the site north alone, as an entry is looked up
  // within its own group.
  expect(removeEntry(selection, 'FUNCTION_ROLE', role).LOCATION).toEqual([north, south]);
  // The keys are compared because toEqual would let a key with an undefined value pass.
  expect(Object.keys(removeEntry(selection, 'VENDOR', shield))).toEqual(['REQUEST_BY', 'LOCATION', 'FUNCTION_ROLE']);
  expect(toPayload(selection)).toEqual({
    locations: ['north', 'south'],
    siteNames: ['North Gate', 'South Depot'],
    functions: ['north'],
    vendor: { orgId: 'shield' },
    subVendor: [{ orgId: 'east' }],
  });
  // Who asks is no part of this payload, so a selection with nothing else gives an empty object.
  expect(toPayload(byEmployees)).toEqual({});
});
