import { useContext, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { crashReports } from '@/platform/crashReports';
import { toDay, type Dayjs } from '@/services/dates';
import { DeviceContext } from '@/session';
import { useAppDispatch } from '@/store';
import { Button } from '@/ui/kit/buttons/Button';
import { Calendar } from '@/ui/kit/calendar/Calendar';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { getEmpLogs, setLogsState } from '../service';
import { Cross } from '../Cross';
import { monthOf, weekOf } from '../tab/periods';

interface DateSelectionProps {
  /** The week on show. */
  startDate: Dayjs;
  endDate: Dayjs;
  /** Chooses a week; a month otherwise. */
  isEnableSelect: boolean;
  onClose: () => void;
  empId?: string;
}

function Picker({ startDate, endDate, isEnableSelect, onClose, empId = '' }: DateSelectionProps) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { isConnected } = useContext(DeviceContext);
  const [week, setWeek] = useState({ startDate, endDate });
  const [shown, setShown] = useState({ month: startDate.month() + 1, year: startDate.year() });

  function onContinue() {
    const type = isEnableSelect ? 'week' : 'month';
    const period = isEnableSelect ? { ...week, ...shown } : monthOf(shown.month, shown.year);
    if (isConnected) {
      const days = { startDate: toDay(period.startDate), endDate: toDay(period.endDate) };
      void dispatch(getEmpLogs({ ...days, type, empId }));
    }
    dispatch(setLogsState({ ...period, weekStartDate: period.startDate, weekEndDate: period.endDate, type }));
    onClose();
  }

  return (
    <View style={styles.page}>
      <View style={styles.titleRow}>
        <Text accessibilityRole="header" style={texts.title}>
          {translate('fendra_app.leaves.applyforleave.calendar_view')}
        </Text>
        <Cross onPress={onClose} />
      </View>
      <View style={styles.calendar}>
        <Calendar
          isEnableSelect={isEnableSelect}
          disableFutureWeek={isEnableSelect}
          selectedDateRange={isEnableSelect ? [week.startDate, week.endDate] : ['', '']}
          onSelect={({ date }) => {
            const { month, year, ...chosen } = weekOf(date);
            setWeek(chosen);
            setShown({ month, year });
          }}
          onChangeMonthYear={(month, year) => setShown({ month, year })}
        />
      </View>
      <View style={styles.bar}>
        <Button title={translate('fendra_app.tavrel_and_shifts.continue')} onPress={onContinue} />
      </View>
    </View>
  );
}

/** Chooses the week or month whose logs show. */
export const DateSelection = crashReports.profile('DateSelection', Picker);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: size[56],
    paddingHorizontal: size[16],
  },
  calendar: { flex: 1, paddingTop: size[8] },
  bar: { padding: size[16], borderTopWidth: 1, borderTopColor: colors.borderColor },
});
