import { useEffect, useState } from 'react';
import { appControl } from '@/platform/app';
import { onClockSet } from '@/services/dates/onClockSet';
import { checkIfHelpAndSupportEnabled } from '@/services/geofence';
import { getTimeStamp } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectMarksAttendance } from '@/store/selectors';

/**
 * Checks, each time the app comes to the front, whether the device's clock is right and whether help is offered here. The
 * clock is also checked when it was set meanwhile.
 */
export function useForegroundChecks(): void {
  const dispatch = useAppDispatch();
  const [isInFront, setIsInFront] = useState(() => appControl.state() === 'active');
  const marksAttendance = useAppSelector(selectMarksAttendance);

  useEffect(() => appControl.onStateChange((state) => setIsInFront(state === 'active')), []);
  useEffect(() => {
    if (!isInFront || !marksAttendance) return;
    const checkClock = () => dispatch(getTimeStamp());
    checkClock();
    return onClockSet(checkClock);
  }, [dispatch, isInFront, marksAttendance]);
  useEffect(() => {
    if (isInFront) checkIfHelpAndSupportEnabled();
  }, [isInFront]);
}
