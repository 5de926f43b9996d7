import { memo, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { convertSecondToHourAndMinutesAndSeconds } from '@/services/formatters';
import type { UtcText } from '@/store/types';
import { elapsedSince } from '../../marking/clock';
import { dashboardStyles as styles } from '../dashboardStyles';

interface TimerProps {
  /** Start of the running shift; empty without one. */
  loginTime: UtcText | '';
  hasTavrelSelfPermission: boolean;
}

/** How long the shift has been running, as a clock that starts anew after a day. */
export const Timer = memo(function Timer({ loginTime, hasTavrelSelfPermission }: TimerProps) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const tick = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(tick);
  }, []);
  const seconds = loginTime ? elapsedSince(loginTime, now) / 1000 : 0;
  return (
    <Text role="timer" style={[styles.shiftTime, !hasTavrelSelfPermission && styles.disabledHours]}>
      {convertSecondToHourAndMinutesAndSeconds(seconds)}
    </Text>
  );
});
