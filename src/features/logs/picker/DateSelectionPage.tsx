import { useState } from 'react';
import { useReplace } from '@/services/navigation';
import { currentPeriod } from '../tab/periods';
import { DateSelection } from './DateSelection';

/** The choice of a week at an address of its own; the logs follow it. */
export default function DateSelectionPage() {
  const replace = useReplace();
  const [{ startDate, endDate }] = useState(() => currentPeriod('week'));
  return <DateSelection startDate={startDate} endDate={endDate} isEnableSelect onClose={() => replace('Logs')} />;
}
