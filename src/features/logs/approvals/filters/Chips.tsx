/*
 * Shows the filters in force as a row of chips that scrolls sideways. The filter object is
 * flattened into one list of entries, and pressing a chip hands a changed copy of the choice to
 * the caller, who owns it. The row returns to its start when the set of chips changes.
 */
import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import type { ApprovalFilterType, FilterEntry, FilterObject } from '@/store/types';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { selectHasEmployeePermission, selectHasSupervisorPermission } from '../regularisationType';
import { entryName } from './labels';
import { removeEntry } from './selection';

interface ChipsProps {
  filterObj: FilterObject;
  onChange: (filterObj: FilterObject) => void;
}

/** The filters in force. The chip of who asks swaps employees and supervisors; the others can be removed. */
export function Chips({ filterObj, onChange }: ChipsProps) {
  const row = useRef<ScrollView>(null);
  // The key holds the group as well as the id, since entries of two groups could have the same id.
  const chips = (Object.entries(filterObj) as [ApprovalFilterType, FilterEntry[]][]).flatMap(([group, entries]) =>
    entries.map((entry) => ({ group, entry, key: `${group} ${entry.id}` })),
  );
  // The effect below depends on this string and not on filterObj, so a new object with the same
  // entries doesn't move the row while someone is scrolling it.
  const shown = chips.map(({ key }) => key).join();
  useEffect(() => row.current?.scrollTo({ x: 0, animated: false }), [shown]);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {chips.map(({ group, entry, key }) => (
        <Chip key={key} group={group} entry={entry} onPress={() => onChange(removeEntry(filterObj, group, entry))} />
      ))}
    </ScrollView>
  );
}

interface ChipProps {
  group: ApprovalFilterType;
  entry: FilterEntry;
  onPress: () => void;
}

function Chip({ group, entry, onPress }: ChipProps) {
  const translate = useTranslate();
  // Swapping makes sense only for someone who may decide for both employees and supervisors.
  // Others see who asks as a plain label.
  const decidesBoth = useAppSelector((state) => selectHasEmployeePermission(state) && selectHasSupervisorPermission(state));
  const name = entryName(entry, translate);
  const isWhoAsks = group === 'REQUEST_BY';
  // The picture alone says nothing to a screen reader, so the label joins the action and the
  // chip's name.
  const verb = translate(isWhoAsks ? 'fendra_app.team_page.regularisation_approvals.change' : 'fendra_app.helpAndSupport.close');
  const canChange = !isWhoAsks || decidesBoth;
  const text = (
    <Text numberOfLines={1} style={[texts.label, styles.name]}>
      {name}
    </Text>
  );
  // A plain View, so that it isn't announced as a button and takes no presses.
  if (!canChange) return <View style={styles.chip}>{text}</View>;
  return (
    <SmallPressable accessibilityRole="button" accessibilityLabel={`${verb} ${name}`} onPress={onPress} style={styles.chip}>
      {text}
      <Image source={isWhoAsks ? icons.swapBlueRound : icons.closeRoundBlue} style={styles.picture} />
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  content: { alignItems: 'center', gap: size[8], paddingHorizontal: size[16], paddingVertical: size[8] },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    maxWidth: size[240],
    height: size[32],
    paddingHorizontal: size[12],
    borderRadius: size[16],
    backgroundColor: colors.blueTen,
  },
  name: { flexShrink: 1 },
  picture: { width: size[20], height: size[20] },
});
