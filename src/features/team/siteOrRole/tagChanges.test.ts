import { aMember, aTag } from '@/store/testing/records';
import type { EmpProfileDetails } from '@/store/types';
import { getEmpFormattedDetails } from '../formatters/employees';
import { assignedTo, isSameAssigned, tagChanges } from './tagChanges';

const tags = (...ids: string[]) => ids.map((uuid) => aTag(uuid));
const [north, guard] = tags('north', 'guard');
const asha = aMember({
  defaultLocation: north,
  defaultRole: guard,
  otherSite: tags('south', 'annexe'),
  otherRole: tags('cleaner'),
});

it.each<[string, 'site' | 'role', EmpProfileDetails, object]>([
  ['a new site', 'site', asha, { defaultLocation: 'office', tags: ['office', 'guard', 'cleaner', 'south'] }],
  ['a new role', 'role', asha, { defaultRole: 'office', tags: ['office', 'north', 'south', 'annexe', 'south'] }],
  [
    'a site of somebody without a role',
    'site',
    { ...asha, defaultRole: {}, otherRole: [] },
    { defaultLocation: 'office', tags: ['office', 'south'] },
  ],
])('%s leaves the other kind as it is', (_, kind, member, changes) => {
  const [office] = tags('office');
  expect(tagChanges(member, kind, { byDefault: office, others: tags('south') })).toEqual(changes);
});

it('keeps the tags that could not be named', () => {
  const record = { uuid: 'asha', defaultLocation: 'north', tags: ['north', 'gone'] };
  const member = getEmpFormattedDetails(record, undefined, { north: { ...north, category: 'geographical' } });
  expect(tagChanges(member, 'role', { byDefault: guard, others: [] }).tags).toEqual(['guard', 'north', 'gone']);
});

it('takes another order for a change', () => {
  const sites = assignedTo(asha, 'site');
  expect(isSameAssigned(sites, { ...sites, others: [...sites.others] })).toBe(true);
  expect(isSameAssigned(sites, { ...sites, others: tags('annexe', 'south') })).toBe(false);
});
