/*
 * Opens a calendar over the page to pick either a month for HRA or a day for the previous income.
 * The field decides the mode, the starting value and what is written to the draft. Nothing is
 * dispatched until the user continues; closing drops the choice.
 */
import { useState } from 'react';
import { periodOf } from '@/features/payroll';
import { useTranslate } from '@/languages';
import { dayjs, toDay } from '@/services/dates';
import { useAppDispatch, useAppSelector } from '@/store';
import type { Declaration } from '@/store/types';
import { Calendar } from '@/ui/kit/calendar/Calendar';
import { CalendarPage } from '@/ui/kit/calendar/CalendarPage';
import { PageLayer } from '@/ui/kit/overlays/PageLayer';
import { shownIn } from '../draft/draft';
import { updateTaxDeclarationStates } from '../service/declaration';

/** The field for which a month or a day is chosen. */
export type DateField = { type: 'HRA'; field: 'fromMonth' | 'toMonth' } | { type: 'previousIncomes'; field: 'startDate' | 'endDate' };
export type OpenCalendar = (field: DateField) => void;

interface DateSelectionProps {
  of: DateField;
  held: Declaration;
  onClose: () => void;
}

/** A value that is no date: with it the calendar lets nobody choose a day. */
const noDay = 'none';

export function TaxDeclarationDateSelection({ of, held, onClose }: DateSelectionProps) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const draft = useAppSelector(({ payroll }) => payroll.taxDeclarationUpdatedData);
  const [income] = shownIn('previousIncomes', draft, held);
  const isMonth = of.type === 'HRA';
  // HRA holds a month without a day, so "2024-06" becomes "2024-06-01" on the next line before it
  // is parsed. An empty field starts from today.
  const current = isMonth ? shownIn('exemptions', draft, held).HRA.meta[of.field] : income[of.field];
  const [day, setDay] = useState(() => toDay(current ? dayjs(isMonth ? `${current}-01` : current) : dayjs()));
  // dayjs counts months from 0, so June gives 5 and is passed as 6. This value stays fixed while
  // the user pages; the month in view is kept in shown.
  const [opened] = useState({ month: dayjs(day).month() + 1, year: dayjs(day).year() });
  const [shown, setShown] = useState(opened);

  const onContinue = () => {
    // Continuing without touching the calendar stores the value it opened with, which is today's
    // day or month for an empty field.
    dispatch(updateTaxDeclarationStates({ ...of, value: isMonth ? periodOf(shown) : day }));
    onClose();
  };
  return (
    <PageLayer onBack={onClose} label={translate('fendra_app.leaves.applyforleave.calendar_view')}>
      <CalendarPage onClose={onClose} onContinue={onContinue}>
        <Calendar
          isEnableSelect={!isMonth}
          onSelect={({ date }) => setDay(toDay(date))}
          selectedDateRange={isMonth ? ['', ''] : [day, day]}
          disablePastDatesBefore={of.field === 'endDate' ? income.startDate || noDay : ''}
          renderForGivenMonthYear
          monthToShow={opened.month}
          yearToShow={opened.year}
          onChangeMonthYear={(month, year) => setShown({ month, year })}
        />
      </CalendarPage>
    </PageLayer>
  );
}
