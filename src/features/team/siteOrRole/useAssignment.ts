/*
 * Keeps the choice as a draft beside the current assignment, with the open box and the text typed
 * in each. Both boxes share one search, so opening the others clears it, as does going from them
 * to the default.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { TagRecord } from '@/store/types';
import type { TagKind } from '../service/tags';
import { idsOf } from '../shared/idsOf';
import { isSameAssigned, type Assigned } from './tagChanges';
import { useTagSearch, type Box } from './useTagSearch';

/** The choice of a member's default and other sites, or roles. One of the two boxes is open at a time. */
export function useAssignment(kind: TagKind, current: Assigned) {
  // Only the first value of current starts the draft; canSave compares with the latest.
  const [chosen, setChosen] = useState(current);
  const [open, setOpen] = useState<Box>();
  const [defaultText, setDefaultText] = useState(current.byDefault?.name ?? '');
  const [otherText, setOtherText] = useState('');
  const search = useTagSearch(kind, open ?? 'default');
  const { byDefault, others } = chosen;

  const close = () => {
    setOpen(undefined);
    // The text last searched for stays, so the default box can show its results again.
    search.drop();
  };
  return {
    chosen,
    open,
    close,
    search,
    canSave: byDefault !== undefined && !isSameAssigned(chosen, current),
    default: {
      text: defaultText,
      rows: search.found ?? (byDefault ? [byDefault] : []),
      toggle() {
        if (open === 'default') return close();
        if (open) search.clear();
        if (!byDefault) search.onType(defaultText); // something was typed, but no entry was chosen
        setOpen('default');
      },
      onType(text: string) {
        setDefaultText(text);
        // Typing unsets the default, which blocks saving until an entry is chosen.
        setChosen({ ...chosen, byDefault: undefined });
        search.onType(text);
      },
      choose(tag: TagRecord) {
        setDefaultText(tag.name);
        setChosen({ ...chosen, byDefault: tag });
        setOpen(undefined);
      },
    },
    others: {
      text: otherText,
      rows: otherText.trim() ? (search.found ?? []) : others,
      toggle() {
        Keyboard.dismiss();
        if (open === 'others') return close();
        // Without a text, the rows are the others already chosen.
        setOtherText('');
        search.clear();
        setOpen('others');
      },
      onType(text: string) {
        setOtherText(text);
        search.onType(text);
      },
      choose(tag: TagRecord) {
        const rest = others.filter(({ uuid }) => uuid !== tag.uuid);
        // A tag added again goes last: taking 'south' from south, annexe and putting it back gives
        // annexe, south, which counts as a change.
        setChosen({ ...chosen, others: idsOf(others).includes(tag.uuid) ? rest : [...others, tag] });
      },
    },
  };
}
