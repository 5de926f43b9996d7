import { StyleSheet, View } from 'react-native';
import type { Dayjs } from '@/services/dates';
import { useIsLoading } from '@/store/selectors';
import { colors, size } from '@/ui/theme';
import { dayLabel, statusOfDay, type ShownStatus } from './dayStatus';
import { StatusDay } from './StatusDay';
import { StatusLegend } from './StatusLegend';
import { Weekdays } from './Weekdays';

export interface DayWithStatus {
  /** As `dayLabel` writes it. */
  date: string;
  status?: readonly ShownStatus[];
}

interface StatusGridProps {
  weeks: readonly Dayjs[][];
  days: readonly DayWithStatus[];
}

export function StatusGrid({ weeks, days }: StatusGridProps) {
  const isLoading = useIsLoading('logs', 'logs');
  const isRefreshing = useIsLoading('logs', 'refreshLogs');
  const reported = new Map(isLoading || isRefreshing ? [] : days.map(({ date, status }) => [date, status]));
  return (
    <View style={styles.frame}>
      <Weekdays />
      {weeks.map((week) => (
        <View key={week[0].valueOf()} style={styles.week}>
          {week.map((day) => (
            <View key={day.valueOf()} style={styles.cell}>
              <StatusDay day={day} status={statusOfDay(reported.get(dayLabel(day)))} />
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
