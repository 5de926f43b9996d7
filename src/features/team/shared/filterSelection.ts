/*
 * Works out changes and comparisons of a filter selection, which keeps sites and roles in separate
 * lists. The functions are pure: they leave the selection they get untouched, so it can live in
 * React state.
 */
import type { TagRecord } from '@/store/types';
import type { TagKind } from '../service/tags';
import type { TeamFilterSelection } from '../types';
import { idsOf } from './idsOf';

export const noFilters: TeamFilterSelection = { site: [], role: [] };

export const countFilters = ({ site, role }: TeamFilterSelection) => site.length + role.length;

/**
 * Whatever isn't typed 'site' counts as a role.
 */
const kindOf = ({ type }: TagRecord): TagKind => (type === 'site' ? 'site' : 'role');

export const isChosen = (selection: TeamFilterSelection, tag: TagRecord) =>
  selection[kindOf(tag)].some(({ uuid }) => uuid === tag.uuid);

/** Ticks a tag, or takes its tick away. */
export function toggle(selection: TeamFilterSelection, tag: TagRecord): TeamFilterSelection {
  const kind = kindOf(tag);
  // Compared by uuid, not by object, so a freshly loaded copy of a ticked tag is recognised too.
  const others = selection[kind].filter(({ uuid }) => uuid !== tag.uuid);
  return { ...selection, [kind]: isChosen(selection, tag) ? others : [...others, tag] };
}

/** Whether both hold the same tags, in whatever order. */
export const isSameSelection = (one: TeamFilterSelection, other: TeamFilterSelection) =>
  (['site', 'role'] as const).every((kind) => idsOf(one[kind]).sort().join() === idsOf(other[kind]).sort().join());

