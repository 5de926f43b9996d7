import { useEffect, useEffectEvent, useRef } from 'react';
import { setLocaleString } from '@/languages';
import { onChange } from '@/services/changes';
import type { UtcText } from '@/store/types';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { isCameraOpen } from '../marking/camera';
import { readOpenShift } from '../marking/shift';
import type { OpenShift } from '../marking/types';
import { useServiceLogs, useShiftCheck } from '../shared/useShiftCheck';

/**
 * Leaves the page when it no longer fits the phone's record: the service has refused a stored start, nobody ended the
 * shift in time, or another one runs. Gives the same check for a press, which gets the running shift.
 */
export function useLostShift(shown: 'running' | 'none' | undefined, leave: (running?: OpenShift) => void) {
  const isRefused = useRef(false);
  const hasLeft = useRef(false);
  const shownStart = useRef<UtcText>(undefined);

  async function findRunning(): Promise<{ running?: OpenShift; isLost: boolean }> {
    const running = await readOpenShift();
    if (shown === 'running') shownStart.current ??= running?.loginTime;
    const isRunning = running !== undefined && (shown !== 'running' || running.loginTime === shownStart.current);
    const isLost = shown !== undefined && isRunning !== (shown === 'running');
    if (isLost && !hasLeft.current) {
      hasLeft.current = true;
      if (shown === 'running' && isRefused.current) showAlertMessage('', setLocaleString('fendra_app.tavrel_revamp.rejected_logs_text'));
      leave(running);
    }
    return { running, isLost };
  }
  const check = () => shown && !isCameraOpen.get() && findRunning();
  const onShow = useEffectEvent(check);
  // The service may have told before the page shows anything.
  useEffect(() => void onShow(), [shown]);
  useShiftCheck(check);
  // They show whether a start without an answer counts.
  useServiceLogs(shown === 'none');
  // What is refused while a marking from here is on its way is told as its result.
  const onRefusal = useEffectEvent(() => void (isRefused.current = shown !== undefined));
  useEffect(() => onChange('refusedCaptures', () => onRefusal()), []);
  return findRunning;
}
