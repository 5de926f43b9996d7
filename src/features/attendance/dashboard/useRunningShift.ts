import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { appControl } from '@/platform/app';
import { useReloadAfterChange } from '@/services/changes';
import { isOpen } from '@/services/shiftTimes/isOpen';
import { useAppDispatch } from '@/store';
import { setLoginTime } from '../dashboardActions';
import { readOpenShift } from '../marking/shift';
import type { OpenShift } from '../marking/types';

const warn = (error: Error) => console.warn('The running shift could not be read', error.message);

/** One's own running shift by the phone's record, whatever changes it; null without one, undefined until it's read. */
export function useRunningShift(): OpenShift | null | undefined {
  const dispatch = useAppDispatch();
  const [running, setRunning] = useState<OpenShift | null>();
  const read = useCallback(async () => {
    const shift = await readOpenShift().catch(warn);
    setRunning(shift ?? null);
    dispatch(setLoginTime({ loginTime: shift?.loginTime ?? '' }));
  }, [dispatch]);

  useReloadAfterChange('runningShift', read);
  useFocusEffect(useCallback(() => void read(), [read]));
  useEffect(() => appControl.onStateChange((state) => void (state === 'active' && read())), [read]);
  // Checked at each redraw, which comes every minute: a shift can run out while nobody touches the phone.
  return running && !isOpen(running.loginTime) ? null : running;
}
