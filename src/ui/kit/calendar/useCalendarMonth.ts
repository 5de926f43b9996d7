import { useEffect, useEffectEvent, useState } from 'react';
import { dayjs } from '@/services/dates';
import { useToday } from '@/services/dates/useToday';
import type { Month } from './grid';

/** The month on show: the caller's where it names one, until the person steps on or the caller names another. */
export function useCalendarMonth(
  { month, year }: { month?: number | ''; year?: number | '' },
  onChange?: (month: number, year: number) => void,
) {
  const day = dayjs(useToday());
  const today: Month = { month: day.month() + 1, year: day.year() };
  const [first] = useState(today);
  const named = { month: month || first.month, year: year || first.year };
  const [shown, setShown] = useState(named);
  const [lastNamed, setLastNamed] = useState(named);
  if (named.month !== lastNamed.month || named.year !== lastNamed.year) {
    setLastNamed(named);
    setShown(named);
  }
  const tell = useEffectEvent(() => onChange?.(shown.month, shown.year));
  useEffect(() => tell(), [shown.month, shown.year]);
  return { today, shown, setShown };
}
