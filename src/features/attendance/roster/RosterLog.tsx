/*
 * Draws a single row of the roster list, choosing the look by the row's `kind`. Assignments get a
 * card with a coloured band from `bandOf` above the site's name, and a shortened day ends in a row
 * that reports its date through `onCollapseClick`. Rows are compared by content, so a new answer
 * with the same data doesn't draw them again.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { readDate } from '@/services/dates';
import type { Day, RosterSite } from '@/store/types';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { bandOf, getRandomColor } from './bandOf';
import type { RosterRow } from './rosterRows';

interface RosterLogProps {
  row: RosterRow;
  shiftList: NonNullable<RosterSite['shiftData']>;
  /**
   * Left out of the memo comparison below: a row keeps the callback of its last drawing. It must
   * therefore be stable, as the state setter passed by `RosterView` is.
   */
  onCollapseClick: (date: Day) => void;
}

/** One row of the upcoming shifts: a date, an assignment of that day, or the way to the rest of them. */
export const RosterLog = memo(
  function RosterLog({ row, shiftList, onCollapseClick }: RosterLogProps) {
    useTranslate(); // names the day again in another language
    if (row.kind === 'assignment') return <Assignment assignment={row.assignment} shiftList={shiftList} />;
    if (row.kind === 'day')
      return (
        <Text accessibilityRole="header" style={[texts.label, styles.date]}>
          {readDate(row.date)?.format('DD MMMM YYYY')}
        </Text>
      );
    // Both other kinds have returned, so `row` is narrowed to `more` here, with its `count`. For a
    // day of 5 assignments with 3 shown this reads "+2 more".
    return (
      <Tappable onPress={() => onCollapseClick(row.date)} style={styles.more}>
        <Text style={texts.label}>{`+${row.count} more`}</Text>
      </Tappable>
    );
  },
  // An answer brings all rows anew.
  (before, next) => before.shiftList === next.shiftList && JSON.stringify(before.row) === JSON.stringify(next.row),
);

/**
 * Takes the assignment's type from the row union, so it follows any change of that row kind.
 */
type AssignmentProps = Pick<Extract<RosterRow, { kind: 'assignment' }>, 'assignment'> & Pick<RosterLogProps, 'shiftList'>;

function Assignment({ assignment, shiftList }: AssignmentProps) {
  const translate = useTranslate();
  // The function itself is passed, not its result, so React draws a colour once when the card
  // mounts. Calling it while rendering would change the colour at each new drawing.
  const [backgroundColor] = useState(getRandomColor);
  const band = bandOf(assignment, shiftList, translate);
  // With neither a band nor a site the card would be empty. This stands after the hooks, which
  // must run in the same order at each render.
  if (!band && !assignment.siteId) return null;
  // The overtime style comes after the random colour and so overrides it with orange.
  return (
    <View style={styles.card}>
      {band && (
        <Text style={[texts.label, styles.band, { backgroundColor }, band.isOvertime && styles.overtime]}>{band.text}</Text>
      )}
      <Text style={[texts.detail, styles.site]}>{assignment.siteName}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  date: { marginBottom: size[12], paddingHorizontal: size[16], paddingVertical: size[8], backgroundColor: colors.lightBlue },
  card: {
    marginHorizontal: size[16],
    marginBottom: size[12],
    borderWidth: 1,
    borderRadius: size[8],
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  band: { paddingHorizontal: size[12], paddingVertical: size[8] },
  overtime: { color: colors.white, backgroundColor: colors.orange },
  site: { paddingHorizontal: size[12], paddingVertical: size[10] },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: size[44],
    marginHorizontal: size[16],
    marginBottom: size[12],
    borderWidth: 1,
    borderRadius: size[8],
    borderColor: colors.lightBlueHundred,
  },
});
