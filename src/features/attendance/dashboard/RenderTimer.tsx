/*
 * Shows the countdown and sets it again from the time of the last marking, when it stands at zero
 * and when the app comes to the front.
 */
import { useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';
import { useTranslate } from '@/languages';
import { appControl } from '@/platform/app';
import { useAppDispatch, useAppSelector } from '@/store';
import { font, size } from '@/ui/theme';
import { TimerForMarkAttendance, timerBoundForMarkAttendanceLimit } from '../marking/cooldown';
import { secondsSinceSelfMarking } from '../marking/shift';
import { dashboardStyles } from './dashboardStyles';

/** Counts the seconds until the next marking for oneself, by the clock: time with a closed app counts too. */
export function RenderTimer({ currrentLoginTime }: { currrentLoginTime: string }) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const timerCount = useAppSelector(({ timer }) => timer.timerCount);
  const isOver = timerCount === 0;

  // An effect event sees the current dispatch without being a dependency, so the state listener
  // needn't be set up anew.
  const restore = useEffectEvent(async () => {
    const elapsed = await secondsSinceSelfMarking();
    // No known marking: the timer stays as it is.
    if (elapsed === undefined) return;
    // Ten seconds past the limit would give -10, so the rest is held at 0.
    TimerForMarkAttendance.setTimer(Math.max(0, timerBoundForMarkAttendanceLimit - elapsed), dispatch, true);
  });
  useEffect(() => {
    if (isOver) void restore();
  }, [isOver]);
  useEffect(() => appControl.onStateChange((state) => void (state === 'active' && restore())), []);

  // Returns after the hooks, so the listener keeps working while nothing is shown.
  if (isOver) return null;
  const key = currrentLoginTime
    ? 'fendra_app.tavrel_and_shifts.shift_can_be_ended_in'
    : 'fendra_app.tavrel_and_shifts.shift_can_be_started_in';
  return <Text style={[dashboardStyles.timerText, { ...font.interMed, fontSize: size[14] }]}>{translate(key, { value: timerCount })}</Text>;
}
