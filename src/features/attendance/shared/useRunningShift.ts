import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { warn } from '@/platform/warn';
import { isOpen } from '@/services/shiftTimes/isOpen';
import { readOpenShift } from '../marking/shift';
import type { OpenShift } from '../marking/types';
import { useShiftCheck } from './useShiftCheck';

const warnOfShift = (error: unknown) => warn('The running shift could not be read', error);

/** One's own running shift by the phone's record, whatever changes it; null without one, undefined until it's read. */
export function useRunningShift(): OpenShift | null | undefined {
  const [running, setRunning] = useState<OpenShift | null>();
  const read = useCallback(async () => setRunning((await readOpenShift().catch(warnOfShift)) ?? null), []);
  useFocusEffect(useCallback(() => void read(), [read]));
  useShiftCheck(read);
  // Checked at each redraw, which comes every minute: a shift can run out while nobody touches the phone.
  return running && !isOpen(running.loginTime) ? null : running;
}
