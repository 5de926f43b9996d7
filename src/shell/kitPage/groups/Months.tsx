/*
 * Shows Calendar choosing a week, choosing a day, and displaying a month's attendance as a month
 * or collapsed to a week. The first two keep the chosen day in state; the attendance is made once,
 * when the module loads, from the month before.
 */
import { useState } from 'react';
import { dayjs, toDay, type Dayjs } from '@/services/dates';
import { Calendar } from '@/ui/kit/calendar/Calendar';
import type { ShownStatus } from '@/ui/kit/calendar/dayStatus';
import { Sample } from '../Sample';

function OneWeek() {
  // Only the tapped day is stored; the week's two ends are worked out from it on each render, so
  // they can't drift apart.
  const [day, setDay] = useState(dayjs());
  return (
    <Calendar
      disableFutureWeek
      selectedDateRange={[day.startOf('week'), day.endOf('week')]}
      onSelect={({ date }) => setDay(date)}
    />
  );
}

function DayFromYesterday() {
  const [day, setDay] = useState<Dayjs>(dayjs().add(2, 'day'));
  const yesterday = dayjs().subtract(1, 'day');
  return <Calendar disablePastDatesBefore={yesterday} selectedDateRange={[day, day]} onSelect={({ date }) => setDay(date)} />;
}

const statuses: ShownStatus[] = ['PRESENT', 'PRESENT', 'HALFDAY', 'ABSENT', 'HOLIDAY', 'LEAVE', 'WEEKLY_OFF', 'NO_LOGS'];
/** The month before this one, which has every status. */
const lastMonth = dayjs().subtract(1, 'month');
/**
 * Stops at 28 because each month has that many days, February too. The eight statuses repeat: day
 * 1 has index 0, PRESENT; day 9 has 8 % 8 = 0, PRESENT again; day 28 has 27 % 8 = 3, ABSENT.
 */
const attendance = Array.from({ length: 28 }, (_, index) => ({
  day: toDay(lastMonth.date(index + 1)),
  status: [statuses[index % statuses.length]],
}));

/**
 * The year is taken from lastMonth too: in January it is December of the year before.
 */
const shown = { showNewUI: true, monthToShow: lastMonth.month() + 1, yearToShow: lastMonth.year() };

const Attendance = ({ isWeek = false }) => (
  <Calendar {...shown} datesWithStatus={attendance} collapse={isWeek} selectedDateRange={[lastMonth.date(1)]} />
);

export const Months = () => (
  <>
    <Sample name="Calendar, a week up to this one">
      <OneWeek />
    </Sample>
    <Sample name="Calendar, a day from yesterday on">
      <DayFromYesterday />
    </Sample>
    <Sample name="Calendar, the attendance of a month">
      <Attendance />
    </Sample>
    <Sample name="Calendar, the attendance of a week">
      <Attendance isWeek />
    </Sample>
  </>
);
