/*
 * Shows a day as a field that opens a calendar when pressed. The calendar is limited to the days
 * from today to last, and the chosen date goes to the parent as a Day, which passes it back in
 * through day.
 */
import { useState, type ComponentProps } from 'react';
import { dayjs, readDate, toDay, type Dayjs } from '@/services/dates';
import type { AnyDate, Day } from '@/store/types';
import { Field } from '@/ui/kit/fields/Field';
import { CalendarModal } from '@/ui/kit/overlays/CalendarModal';
import { icons } from '@/ui/pictures';
import { dateText } from '../rules';

interface DayFieldProps extends Pick<ComponentProps<typeof Field>, 'label' | 'isRequired' | 'placeholder'> {
  day?: AnyDate | null;
  /** The latest to choose from; today is the first. */
  last: Dayjs;
  /** Without it the day can't be changed. */
  onChoose?: (day: Day) => void;
}

export function DayField({ day, last, onChoose, ...field }: DayFieldProps) {
  // The calendar shows only while onChoose is also given, so it disappears if the day becomes
  // fixed while it is open.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Field {...field} value={dateText(day)} picture={icons.calendarIcon} onPress={onChoose && (() => setIsOpen(true))} />
      <CalendarModal
        label={`Select ${field.label}`}
        showSelectDate={isOpen && !!onChoose}
        setShowSelectDate={setIsOpen}
        selectedDateValue={readDate(day ?? '')}
        disablePastDateFrom={dayjs()}
        disableFutureDateFrom={last}
        onDateSelect={({ date }) => {
          onChoose?.(toDay(date));
          setIsOpen(false);
        }}
      />
    </>
  );
}
