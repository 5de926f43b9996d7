import type { EmployeeRecord, EmpProfileDetails, TagRecord } from '@/store/types';
import type { TagKind } from '../service/tags';

/** An employee's sites or roles. */
export interface Assigned {
  byDefault?: TagRecord;
  others: readonly TagRecord[];
}

const known = (tag: Partial<TagRecord>) => (tag.uuid ? (tag as TagRecord) : undefined);

export const assignedTo = (member: EmpProfileDetails, kind: TagKind): Assigned =>
  kind === 'site'
    ? { byDefault: known(member.defaultLocation), others: member.otherSite }
    : { byDefault: known(member.defaultRole), others: member.otherRole };

export const idsOf = (tags: readonly TagRecord[]) => tags.map(({ uuid }) => uuid);

/** Another order counts as a change. */
export const isSameAssigned = (one: Assigned, other: Assigned) =>
  one.byDefault?.uuid === other.byDefault?.uuid && idsOf(one.others).join() === idsOf(other.others).join();

/**
 * The fields that change in a record when its sites or roles are chosen anew. Tags of the other kind stay as they are.
 */
export function tagChanges(member: EmpProfileDetails, kind: TagKind, chosen: Assigned): Partial<EmployeeRecord> {
  const newDefault = chosen.byDefault?.uuid;
  const kept = assignedTo(member, kind === 'site' ? 'role' : 'site');
  const tags = [newDefault, kept.byDefault?.uuid, ...idsOf(kept.others), ...idsOf(chosen.others), ...member.unnamedTags];
  return {
    [kind === 'site' ? 'defaultLocation' : 'defaultRole']: newDefault,
    tags: tags.filter((id) => id !== undefined),
  };
}
