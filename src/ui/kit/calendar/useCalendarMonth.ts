import { useEffect, useEffectEvent, useState } from 'react';
import { dayjs } from '@/services/dates';
import type { Month } from './grid';

/** The month on show: the caller's where it names one, until the person steps on or the caller names another. */
export function useCalendarMonth(
  { month, year }: { month?: number | ''; year?: number | '' },
  onChange?: (month: number, year: number) => void,
) {
  const [today] = useState((): Month => ({ month: dayjs().month() + 1, year: dayjs().year() }));
  const named = { month: month || today.month, year: year || today.year };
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
