import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import { useIsHere } from '@/ui/kit/useIsHere';
import { applyLeaveWithAttachment } from '../service/applications';
import { isHalfDay, toFormData, type Application } from './application';

/**
 * Sends the form once, then leads on. Who has left the form meanwhile stays where they are, and gets a message only
 * after a failure.
 */
export function useSubmission(empId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isHere = useIsHere();
  const [isSent, setIsSent] = useState(false);
  const [isDone, setIsDone] = useState(false);
  const [failure, setFailure] = useState<unknown>();

  const leave = useCallback(() => navigation.navigate('Leaves', { empId }), [navigation, empId]);
  // If another tab is open at that moment, this leads on when the person comes back.
  useFocusEffect(
    useCallback(() => {
      if (isDone) leave();
    }, [isDone, leave]),
  );

  async function send(application: Application) {
    setIsSent(true);
    try {
      const formData = await toFormData(application);
      const { type, siteId, startDate, endDate } = application;
      const leave = { name: type.name, siteId, startDate, endDate, isHalfDay: isHalfDay(application) };
      const outcome = await dispatch(applyLeaveWithAttachment({ ...leave, empId, formData }));
      if ('error' in outcome) throw outcome.error;
      setIsDone(true);
    } catch (error) {
      if (isHere()) setFailure(error);
      else tellFailure(error);
    }
  }
  return { isSent, failure, send, leave };
}
