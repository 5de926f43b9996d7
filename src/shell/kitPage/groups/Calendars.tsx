/*
 * Shows CustomCalendar choosing one day and choosing a span, each in a small component that keeps
 * the choice in state and hands it back to the calendar.
 */
import { useState } from 'react';
import { dayjs, type Dayjs } from '@/services/dates';
import { CustomCalendar } from '@/ui/kit/lists';
import { Sample } from '../Sample';

function OneDay() {
  const [date, setDate] = useState(dayjs().subtract(3, 'day'));
  // dayjs counts months from 0, hence the + 1: a date in January gives 0 + 1 = 1.
  return (
    <CustomCalendar
      selectedDateValue={date}
      monthToShow={date.month() + 1}
      yearToShow={date.year()}
      disableFutureDateFrom={dayjs()}
      onSelect={(choice) => setDate(choice.date)}
    />
  );
}

function Span() {
  // An empty string stands for an end not chosen yet. From [5, 18], a tap on 10 starts anew with
  // [10, ''], and a tap on 20 then completes [10, 20].
  const [span, setSpan] = useState<(Dayjs | '')[]>([dayjs().date(5), dayjs().date(18)]);
  return (
    <CustomCalendar
      isSelectRange
      selectedDateRange={span}
      isUpperCaseMonthName={false}
      onSelect={({ date }) => setSpan(([start, end]) => (start && !end ? [start, date] : [date, '']))}
    />
  );
}

export const Calendars = () => (
  <>
    <Sample name="CustomCalendar, one day, none after today">
      <OneDay />
    </Sample>
    <Sample name="CustomCalendar, a span">
      <Span />
    </Sample>
  </>
);
