import type { ConfigType } from 'dayjs';
import { useState } from 'react';
import { dayjs, toDay } from '@/services/dates';
import { monthCount } from './month';

/** The month to draw. A month that the user has stepped to stays until the owner selects another day or month. */
export function useShownMonth(selected: ConfigType, monthToShow?: number, yearToShow?: number) {
  const wanted = selected && monthToShow && yearToShow ? monthCount(yearToShow, monthToShow) : undefined;
  const cause = wanted === undefined ? '' : `${toDay(dayjs(selected))} ${wanted}`;
  const [lastCause, setLastCause] = useState(cause);
  const [shown, setShown] = useState(() => wanted ?? monthCount(dayjs().year(), dayjs().month() + 1));
  if (cause !== lastCause) {
    setLastCause(cause);
    if (wanted !== undefined) setShown(wanted);
  }
  return [shown, setShown] as const;
}
