import { useEffect, useState } from 'react';
import { getSupervisorDetails } from '@/services/employees';
import { useAppSelector } from '@/store';
import type { EmployeeRecord } from '@/store/types';

const isKnown = (record?: Partial<EmployeeRecord>) => record !== undefined && Object.keys(record).length > 0;

/** The person's supervisor: the given one, else looked up if wanted. An empty record means that none was found. */
export function useSupervisor(isWanted: boolean, given?: Partial<EmployeeRecord>) {
  const userData = useAppSelector(({ user }) => user.userData);
  const [found, setFound] = useState<Partial<EmployeeRecord>>();
  const isGiven = isKnown(given);
  useEffect(() => {
    if (!isWanted || isGiven) return;
    let isLatest = true;
    void getSupervisorDetails({ userData }).then((record) => isLatest && setFound(record));
    return () => {
      isLatest = false;
    };
  }, [isWanted, isGiven, userData]);
  return isGiven ? given : found;
}
