import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { appControl } from '@/platform/app';
import { useReloadAfterChange } from '@/services/changes';
import { isOpen } from '@/services/shiftTimes/isOpen';
import { useAppDispatch } from '@/store';
import { setLoginTime } from '../dashboardActions';
import { readOpenSession } from '../marking/shift';
import type { OpenSession } from '../marking/types';

const warn = (error: Error) => console.warn('The running shift could not be read', error.message);

/** One's own running shift by the phone's record, whatever changes it; null without one, undefined until it's read. */
export function useRunningShift(): OpenSession | null | undefined {
  const dispatch = useAppDispatch();
  const [running, setRunning] = useState<OpenSession | null>();
  const read = useCallback(async () => {
    const session = await readOpenSession().catch(warn);
    setRunning(session ?? null);
    dispatch(setLoginTime({ loginTime: session?.loginTime ?? '' }));
  }, [dispatch]);

  useReloadAfterChange('runningShift', read);
  useFocusEffect(useCallback(() => void read(), [read]));
  useEffect(() => appControl.onStateChange((state) => void (state === 'active' && read())), [read]);
  // The dashboard is drawn each minute, and nobody may touch the phone while the shift runs out.
  return running && !isOpen(running.loginTime) ? null : running;
}
