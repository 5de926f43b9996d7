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
 * The fields that change in a record when its sites or roles are chosen anew. Only what was changed in the choice is: the
 * rest stays as the service has it by then, as a colleague may have changed it while this choice was made.
 */
export const tagChanges =
  (member: EmpProfileDetails, kind: TagKind, chosen: Assigned) =>
  (record: ReceivedRecord): ReceivedRecord => {
    const seen = assignedTo(member, kind);
    const [own, other] = kind === 'site' ? (['defaultLocation', 'defaultRole'] as const) : (['defaultRole', 'defaultLocation'] as const);
    const held = [record[other], ...listIn(record.tags as string[])] as string[];
    const [seenIds, chosenIds] = [allIds(seen), allIds(chosen)];
    const isSameDefault = chosen.byDefault?.uuid === seen.byDefault?.uuid;
    const byDefault = (isSameDefault && record[own]) || chosen.byDefault?.uuid;
    const isUnchosen = (id: string) => seenIds.includes(id) && !chosenIds.includes(id);
    const isGoneSince = (id: string) => seenIds.includes(id) && !held.includes(id);
    const others = idsOf(chosen.others).filter((id) => !isGoneSince(id));
    const kept = held.filter((id) => id && !others.includes(id) && !isUnchosen(id));
    return { [own]: byDefault, tags: [...new Set([byDefault, ...kept, ...others])] };
  };
