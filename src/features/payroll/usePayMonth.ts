import { useMemo, useState } from 'react';
import { dayjs } from '@/services/dates';
import { useToday } from '@/services/dates/useToday';
import { getLastMonth, type PayMonth } from './payCycles';

/** The month on show. Until one is chosen it's last month, also when a new month begins while the page is open. */
export function usePayMonth(first?: PayMonth) {
  const [chosen, choose] = useState(first);
  const thisMonth = useToday().slice(0, 7);
  const last = useMemo(() => getLastMonth(dayjs(`${thisMonth}-01`).toDate()), [thisMonth]);
  return [chosen ?? last, choose] as const;
}
