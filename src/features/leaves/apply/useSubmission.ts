import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/store';
import { applyLeaveWithAttachment } from '../service/applications';
import { toFormData, type Application } from './application';

/** Sends the form once. Whoever has left it meanwhile isn't led anywhere. */
export function useSubmission(empId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isSent, setIsSent] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => void (isHere.current = false);
  }, []);

  const leave = () => navigation.navigate('Leaves', { empId });

  async function send(application: Application) {
    setIsSent(true);
    try {
      const formData = await toFormData(application);
      const outcome = await dispatch(applyLeaveWithAttachment({ siteId: application.siteId, empId, formData }));
      if ('error' in outcome) throw outcome.error;
      if (isHere.current) leave();
    } catch (error) {
      setFailure(error);
    }
  }
  return { isSent, failure, send, leave };
}
