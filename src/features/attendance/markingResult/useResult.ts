import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch } from '@/store';
import type { MarkingSession } from '@/store/types';
import { openCamera } from '../marking/camera';
import { TimerForMarkAttendance } from '../marking/cooldown';

const pause = 3000;

/** The ways out of a result: by itself once all is well, back, and to the camera for another picture. */
export function useResult({ images, siteId = '', shiftId = '', supervisor = false }: MarkingSession, isDone: boolean) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isDone || !isFocused) return;
    const timer = setTimeout(() => navigation.navigate('Tavrel'), pause);
    return () => clearTimeout(timer);
  }, [navigation, isDone, isFocused]);

  return {
    onBackPress: () => navigation.navigate('Tavrel'),
    /** The dashboard below takes the new picture. A stored one counts until then. */
    onRetry() {
      if (!supervisor && !images?.[0].isStored) TimerForMarkAttendance.setTimer(0, dispatch);
      void openCamera({ shiftId, siteId, isMarkingOthers: supervisor });
    },
  };
}
