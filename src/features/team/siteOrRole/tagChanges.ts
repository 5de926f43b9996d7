import type { ReceivedRecord } from '@/services/employees';
import { listIn } from '@/services/requests';
import type { EmpProfileDetails, TagRecord } from '@/store/types';
import type { TagKind } from '../service/tags';
import { idsOf } from '../shared/idsOf';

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

/** Another order counts as a change. */
export const isSameAssigned = (one: Assigned, other: Assigned) =>
  one.byDefault?.uuid === other.byDefault?.uuid && idsOf(one.others).join() === idsOf(other.others).join();

const allIds = ({ byDefault, others }: Assigned) => idsOf(byDefault ? [byDefault, ...others] : others);

/**
 * The fields that change in a record when its sites or roles are chosen anew. Its other tags stay as the service has
 * them by then: somebody else may have changed them while this choice was made.
 */
export const tagChanges =
  (member: EmpProfileDetails, kind: TagKind, chosen: Assigned) =>
  (record: ReceivedRecord): ReceivedRecord => {
    const isSite = kind === 'site';
    const replaced = [...allIds(assignedTo(member, kind)), ...allIds(chosen)];
    const held = [isSite ? record.defaultRole : record.defaultLocation, ...listIn(record.tags as string[])] as string[];
    const tags = [chosen.byDefault?.uuid, ...held.filter((id) => id && !replaced.includes(id)), ...idsOf(chosen.others)];
    return { [isSite ? 'defaultLocation' : 'defaultRole']: chosen.byDefault?.uuid, tags: [...new Set(tags)] };
  };
