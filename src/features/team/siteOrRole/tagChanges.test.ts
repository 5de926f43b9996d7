/*
 * Checks that a choice of sites or roles is merged into the record as the service holds it by
 * then, not written over it. The member stands for what the page saw, the held record for what the
 * service has now, and the two may differ.
 */
import { aMember, aTag } from '@/store/testing/records';
import { assignedTo, isSameAssigned, tagChanges } from './tagChanges';

const tags = (...ids: string[]) => ids.map((uuid) => aTag(uuid));
const [north, guard] = tags('north', 'guard');
const asha = aMember({
  defaultLocation: north,
  defaultRole: guard,
  otherSite: tags('south', 'annexe'),
  otherRole: tags('cleaner'),
});

/**
 * The member knows nothing of 'unnamed', so it was never unchosen and has to survive a change of
 * either kind.
 */
const record = { defaultLocation: 'north', defaultRole: 'guard', tags: ['north', 'guard', 'cleaner', 'south', 'annexe', 'unnamed'] };

// The order of the tags is checked too. In the first case 'guard' is held as default role and as
// tag, yet comes out once.
it.each<[string, 'site' | 'role', object, object]>([
  ['a new site', 'site', record, { defaultLocation: 'new', tags: ['new', 'guard', 'cleaner', 'unnamed', 'other'] }],
  ['a new role', 'role', record, { defaultRole: 'new', tags: ['new', 'north', 'south', 'annexe', 'unnamed', 'other'] }],
  ['a site of somebody without a role', 'site', { tags: null }, { defaultLocation: 'new', tags: ['new', 'other'] }],
  [
    'a site, while a colleague has given another role,',
    'site',
    { ...record, defaultRole: 'driver', tags: ['driver', 'north', 'south', 'annexe'] },
    { defaultLocation: 'new', tags: ['new', 'driver', 'other'] },
  ],
])('%s leaves every other tag as the service has it', (_, kind, held, changes) => {
  const [byDefault, ...others] = tags('new', 'other');
  expect(tagChanges(asha, kind, { byDefault, others })(held)).toEqual(changes);
});

it('keeps the default site that a colleague has set, and takes no site back that he has taken away, while another is added', () => {
  const { byDefault, others } = assignedTo(asha, 'site');
  // Here 'gate' has replaced 'north' as default and 'annexe' is gone.
  const held = { defaultLocation: 'gate', defaultRole: 'guard', tags: ['gate', 'guard', 'cleaner', 'north', 'south'] };
  expect(tagChanges(asha, 'site', { byDefault, others: [...others, ...tags('new')] })(held)).toEqual({
    defaultLocation: 'gate',
    tags: ['gate', 'guard', 'cleaner', 'north', 'south', 'new'],
  });
});

it('takes another order for a change', () => {
  const sites = assignedTo(asha, 'site');
  // A copied array shows that ids are compared, not references.
  expect(isSameAssigned(sites, { ...sites, others: [...sites.others] })).toBe(true);
  expect(isSameAssigned(sites, { ...sites, others: tags('annexe', 'south') })).toBe(false);
});
