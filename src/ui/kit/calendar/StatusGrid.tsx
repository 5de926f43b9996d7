/*
 * Lays out weeks of status cards between the weekday names and a legend. The reports go into a map
 * by day, and each card looks up its own with the key that toDay makes from its date, so the order
 * of `days` doesn't matter and a day without an entry shows as NO_LOGS.
 */
import { StyleSheet, View } from 'react-native';
import { toDay, type Dayjs } from '@/services/dates';
import { useIsLoading } from '@/store/selectors';
import type { Day } from '@/store/types';
import { colors, size } from '@/ui/theme';
import { statusOfDay, type ShownStatus } from './dayStatus';
import { StatusDay } from './StatusDay';
import { StatusLegend } from './StatusLegend';
import { Weekdays } from './Weekdays';

export interface DayWithStatus {
  day: Day;
  /**
   * The order counts unless PRESENT is among them: ABSENT, PRESENT shows PRESENT, but ABSENT,
   * HOLIDAY shows ABSENT.
   */
  status?: readonly ShownStatus[];
}

interface StatusGridProps {
  weeks: readonly Dayjs[][];
  days: readonly DayWithStatus[];
}

export function StatusGrid({ weeks, days }: StatusGridProps) {
  const isLoading = useIsLoading('logs', 'logs');
  const isRefreshing = useIsLoading('logs', 'refreshLogs');
  // Stays empty while either request runs, so the cards turn neutral and don't show statuses that
  // may be outdated. If a day is listed twice, the later entry replaces the earlier.
  const reported = new Map(isLoading || isRefreshing ? [] : days.map(({ day, status }) => [day, status]));
  return (
    <View style={styles.frame}>
      <Weekdays />
      {weeks.map((week) => (
        <View key={week[0].valueOf()} style={styles.week}>
          {week.map((day) => (
            <View key={day.valueOf()} style={styles.cell}>
              <StatusDay day={day} status={statusOfDay(reported.get(toDay(day)))} />
            </View>
          ))}
        </View>
      ))}
      <StatusLegend />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', paddingHorizontal: size[8], backgroundColor: colors.white },
  week: { flexDirection: 'row', marginBottom: size[6] },
  cell: { flex: 1 },
});
