import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { dayjs, toDay } from '@/services/dates';
import { useToday } from '@/services/dates/useToday';
import { useParams } from '@/services/navigation';
import { Calendar } from '@/ui/kit/calendar/Calendar';
import { CalendarPage } from '@/ui/kit/calendar/CalendarPage';

/** Picks the first or the last day of a leave and hands it back to the form. */
export default function LeaveDateSelection() {
  const navigation = useNavigation();
  const { startDate, endDate, isStart, backDatedDays = 0 } = useParams<'LeaveDateSelection'>();
  const today = useToday();
  const [day, setDay] = useState(isStart ? startDate : endDate);
  const earliest = isStart ? toDay(dayjs(today).subtract(backDatedDays, 'day')) : (startDate ?? today);
  const days = isStart ? { startDate: day, endDate } : { startDate, endDate: day };
  return (
    <CalendarPage
      onClose={navigation.goBack}
      onContinue={() => navigation.navigate('ApplyLeaves', days, { merge: true })} // keeps the employee whom the form is for
    >
      <Calendar
        disablePastDatesBefore={earliest}
        selectedDateRange={[day ?? '', day ?? '']}
        onSelect={({ date }) => setDay(toDay(date))}
      />
    </CalendarPage>
  );
}
