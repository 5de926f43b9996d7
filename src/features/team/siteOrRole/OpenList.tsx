/*
 * Draws the dropdown under the open box and hands taps and typing back to the assignment, which
 * holds all the state. Each list gets the ids of the other one as disabled tags, to keep a tag
 * from being both default and other. It expects a box to be open, since any value of open but
 * 'default' draws the list of others.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { size } from '@/ui/theme';
import type { TagKind } from '../service/tags';
import { CommonDropDown } from '../shared/CommonDropDown';
import { idsOf } from '../shared/idsOf';
import { boxTexts } from './boxTexts';
import type { useAssignment } from './useAssignment';

interface OpenListProps {
  assignment: ReturnType<typeof useAssignment>;
  kind: TagKind;
  /** The lower edge of the open box. */
  top: number;
}

/** The list of the open box. It lies over what follows, as high as the page leaves it room. */
export function OpenList({ assignment, kind, top }: OpenListProps) {
  const translate = useTranslate();
  const { chosen, open, search, default: byDefault, others } = assignment;
  const defaultIds = chosen.byDefault ? [chosen.byDefault.uuid] : [];
  const otherIds = idsOf(chosen.others);
  // A retry repeats the text last searched for, without the typing pause.
  const state = { isLoading: search.isLoading, failure: search.failure, onRetry: () => search.search(search.searchedText) };
  // The others list carries its own search box, so it's shown even when empty. A default search
  // without a match gives no rows, and nothing is drawn.
  const isShown = open === 'others' || byDefault.rows.length > 0 || search.isLoading || !!search.failure;
  if (!isShown) return null;
  return (
    <View style={[styles.place, { top: top + size[4] }]}>
      {open === 'default' ? (
        <CommonDropDown
          {...state}
          list={byDefault.rows}
          chosenIds={defaultIds}
          disabledTags={otherIds}
          clickValue={(tag) => !defaultIds.includes(tag.uuid) && byDefault.choose(tag)}
          style={styles.list}
        />
      ) : (
        <CommonDropDown
          {...state}
          isRightCheckBox
          list={others.rows}
          chosenIds={otherIds}
          disabledTags={defaultIds}
          clickValue={others.choose}
          searchBox={{
            placeholder: translate(boxTexts[kind].search),
            value: others.text,
            onChangeText: others.onType,
            noResultMessage: translate(boxTexts[kind].noResult),
          }}
          style={styles.list}
        />
      )}
    </View>
  );
}

/**
 * With box-none, touches beside the list reach what lies beneath.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: size[16], right: size[16], pointerEvents: 'box-none' },
  list: { flexShrink: 1 },
});
