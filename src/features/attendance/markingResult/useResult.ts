/*
 * Runs the clock and the clean-up of a result while its screen has focus, and hands back the
 * handlers for its two buttons. Each effect depends on focus, so leaving the screen undoes what
 * the effect began.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { warn } from '@/platform/warn';
import { useAppDispatch } from '@/store';
import type { MarkingSession } from '@/store/types';
import { showResult, tryAgain, watchTold } from '../dashboardActions/sendPhoto';
import { TimerForMarkAttendance } from '../marking/cooldown';

const pause = 3000;

/** The ways out of a result: back by itself after a success, back by a press, and to another try. */
export function useResult({ images = [], supervisor = false }: MarkingSession, isDone: boolean) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    // Losing focus clears the timer, so a person who leaves within the 3 seconds isn't sent off a
    // second time.
    if (!isDone || !isFocused) return;
    const timer = setTimeout(() => navigation.navigate('Tavrel'), pause);
    return () => clearTimeout(timer);
  }, [navigation, isDone, isFocused]);

  useEffect(() => (isFocused ? showResult() : undefined), [isFocused]);
  // `every` is true of an empty list, so the length check keeps a session without images from
  // counting as answered.
  const isAnswered = images.length > 0 && images.every(({ loading }) => !loading);
  useEffect(() => {
    if (!isFocused || !isAnswered) return;
    const forgetTold = watchTold();
    return () => void forgetTold().catch((error) => warn('Refusals that were shown could not be deleted', error));
  }, [isFocused, isAnswered]);

  return {
    onBackPress: () => navigation.navigate('Tavrel'),
    onRetry() {
      // With no image at all `isStored` is undefined, so the timer is set to 0 in that case too,
      // before the new try begins.
      if (!supervisor && !images[0]?.isStored) TimerForMarkAttendance.setTimer(0, dispatch);
      void dispatch(tryAgain());
    },
  };
}
