import { useEffect, useState } from 'react';
import { appControl } from '@/platform/app';
import { today } from '@/services/dates';

/** The day, also for whoever left the page open and comes back to it on another one. */
export function useDay(): string {
  const [day, setDay] = useState(today);
  useEffect(() => appControl.onStateChange((state) => state === 'active' && setDay(today())), []);
  return day;
}
