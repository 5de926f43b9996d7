import { useEffect, useEffectEvent, useRef } from 'react';
import { setLocaleString } from '@/languages';
import { appControl } from '@/platform/app';
import { onChange } from '@/services/changes';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { isCameraOpen } from '../marking/camera';
import { readOpenShift } from '../marking/shift';
import type { OpenShift } from '../marking/types';

/**
 * Leaves the page when it no longer fits the phone's record: the service has refused a stored start, nobody ended the
 * shift in time, or one runs after all. Gives the same check for a press, which gets the running shift.
 */
export function useLostShift(shown: 'running' | 'none' | undefined, leave: () => void) {
  const isRefused = useRef(false);
  const hasLeft = useRef(false);

  async function findRunning(): Promise<{ running?: OpenShift; isLost: boolean }> {
    const running = await readOpenShift();
    const isLost = shown !== undefined && (shown === 'running') !== Boolean(running);
    if (isLost && !hasLeft.current) {
      hasLeft.current = true;
      if (!running && isRefused.current) showAlertMessage('', setLocaleString('fendra_app.tavrel_revamp.rejected_logs_text'));
      leave();
    }
    return { running, isLost };
  }
  const check = useEffectEvent(() => {
    if (shown && !isCameraOpen()) void findRunning();
  });
  /** What is refused while a marking from here is on its way is told as its result. */
  const onRefusal = useEffectEvent(() => void (isRefused.current = shown !== undefined));
  // The service may have told before the page shows anything.
  useEffect(() => check(), [shown]);
  useEffect(() => {
    const ends = [
      onChange('refusedCaptures', () => onRefusal()),
      onChange('runningShift', () => check()),
      appControl.onStateChange((state) => state === 'active' && check()),
    ];
    return () => ends.forEach((end) => end());
  }, []);
  return findRunning;
}
