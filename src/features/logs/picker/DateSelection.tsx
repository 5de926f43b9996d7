/*
 * Lets the user choose a week or a month on a calendar. The choice stays in local state until the
 * user continues; then its logs are asked for, the period goes to the store and the page closes.
 * The chosen week and the month on show are kept apart, because turning the calendar's page
 * changes only the latter.
 */
import { useContext, useState } from 'react';
import { crashReports } from '@/platform/crashReports';
import { toDay, type Dayjs } from '@/services/dates';
import { DeviceContext } from '@/session';
import { useAppDispatch } from '@/store';
import { Calendar } from '@/ui/kit/calendar/Calendar';
import { CalendarPage } from '@/ui/kit/calendar/CalendarPage';
import { getEmpLogs, setLogsState } from '../service';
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
  const dispatch = useAppDispatch();
  const { isConnected } = useContext(DeviceContext);
  const [week, setWeek] = useState({ startDate, endDate });
  // Months count from 1 here, while Day.js counts them from 0: January is kept as 1.
  const [shown, setShown] = useState({ month: startDate.month() + 1, year: startDate.year() });

  function onContinue() {
    const type = isEnableSelect ? 'week' : 'month';
    const period = isEnableSelect ? { ...week, ...shown } : monthOf(shown.month, shown.year);
    // Offline only the request is left out: the period is still stored and the page still closes.
    // Online the page doesn't wait for the answer either.
    if (isConnected) {
      const days = { startDate: toDay(period.startDate), endDate: toDay(period.endDate) };
      void dispatch(getEmpLogs({ ...days, type, empId }));
    }
    dispatch(setLogsState(type, period));
    onClose();
  }

  return (
    <CalendarPage onClose={onClose} onContinue={onContinue}>
      <Calendar
        isEnableSelect={isEnableSelect}
        disableFutureWeek={isEnableSelect}
        selectedDateRange={isEnableSelect ? [week.startDate, week.endDate] : ['', '']}
        onSelect={({ date }) => {
          // One day is enough to choose its whole week; the month and year move along with it.
          const { month, year, ...chosen } = weekOf(date);
          setWeek(chosen);
          setShown({ month, year });
        }}
        onChangeMonthYear={(month, year) => setShown({ month, year })}
      />
    </CalendarPage>
  );
}

/** Chooses the week or month whose logs show. */
export const DateSelection = crashReports.profile('DateSelection', Picker);
