/*
 * Joins a calendar with the paged list of shifts for the picked period. `useRoster` supplies the
 * range, the sections and the loading state, and `rowsOf` flattens the sections into rows. Picking
 * a date unfolds the calendar and starts the list afresh, while scrolling folds the calendar after
 * a short pause.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { Dayjs } from '@/services/dates';
import type { Day, Tenure } from '@/store/types';
import { Calendar } from '@/ui/kit/calendar/Calendar';
import { usePause } from '@/ui/kit/fields/usePause';
import { Empty } from '@/ui/kit/page/Empty';
import { PagedList } from '@/ui/kit/page/PagedList';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { RosterLog } from './RosterLog';
import { rowsOf, type RosterRow } from './rosterRows';
import { useRoster } from './useRoster';

const idOf = ({ id }: RosterRow) => id;

/** A calendar to pick a week or a day on, and the shifts of those days. Scrolling them folds the calendar up. */
export function RosterView({ type }: { type: Tenure }) {
  const translate = useTranslate();
  const { range, pick, sections, shiftList, load } = useRoster(type);
  // The empty string matches no date, so all days start cut short. One value means that expanding
  // a day shortens the one expanded before.
  const [expandSection, setExpandSection] = useState<Day | ''>('');
  const [collapse, setCollapse] = useState(false);
  const [picks, setPicks] = useState(0);
  const { runSoon: updateScroll, drop: dropScroll } = usePause(() => setCollapse(true), 100);

  const onSelect = ({ date }: { date: Dayjs }) => {
    // A fold still waiting from the last scroll is dropped first; otherwise it would close the
    // calendar just after the pick opened it.
    dropScroll();
    setCollapse(false);
    // Changes the list's key even when the same date is picked again, so the list is mounted anew
    // each time.
    setPicks(picks + 1);
    pick(date);
  };
  return (
    <View style={styles.view}>
      <Calendar selectedDateRange={[range.startDate, range.endDate]} onSelect={onSelect} collapse={collapse} />
      <PagedList
        key={picks} // starts at its top: a list that jumps back there would fold the calendar up
        {...load}
        rows={rowsOf(sections, expandSection)}
        idOf={idOf}
        renderItem={({ item }) => <RosterLog row={item} shiftList={shiftList} onCollapseClick={setExpandSection} />}
        empty={<Empty text={translate('fendra_app.tavrel_and_shifts.not_assigned.no_shifts_assigned')} picture={icons.noDataFound} />}
        onScroll={() => !collapse && updateScroll('')}
        scrollEventThrottle={16}
        style={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: colors.white },
  list: { flex: 1, marginTop: size[8] },
});
