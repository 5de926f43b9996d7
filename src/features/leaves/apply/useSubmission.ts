import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAppDispatch } from '@/store';
import { useSending } from '@/ui/kit/page/useSending';
import { applyLeaveWithAttachment } from '../service/applications';
import { isHalfDay, toFormData } from './application';
import type { useApplication } from './useApplication';

/** Sends the form, then leads on. Who has left the form meanwhile stays where they are. */
export function useSubmission({ empId, application, noteSending }: Pick<ReturnType<typeof useApplication>, 'empId' | 'application' | 'noteSending'>) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isDone, setIsDone] = useState(false);

  const leave = useCallback(() => navigation.navigate('Leaves', { empId }), [navigation, empId]);
  // If another tab is open at that moment, this leads on when the person comes back.
  useFocusEffect(
    useCallback(() => {
      if (isDone) leave();
    }, [isDone, leave]),
  );

  const { isSending, failure, send } = useSending(async () => {
    if (!application) return;
    const keepAnswers = noteSending();
    const { type, siteId, startDate, endDate } = application;
    const days = { name: type.name, siteId, startDate, endDate, isHalfDay: isHalfDay(application) };
    const outcome = await dispatch(applyLeaveWithAttachment({ ...days, empId, formData: await toFormData(application) }));
    if ('answer' in outcome) setIsDone(true);
    else keepAnswers();
    return outcome;
  });
  return { isSent: isSending || isDone || failure !== undefined, failure, send, leave };
}
