import { useEffect, useRef } from 'react';
import { createEvent } from '@/services/events';
import { useAppSelector } from '@/store';

/** Records the sign-in once for each screen that calls this, as soon as the person and their organisation are known. */
export function useSignInEvent() {
  const isKnown = useAppSelector(({ user }) => Boolean(user.userData.orgId && user.industry));
  const isRecorded = useRef(false);
  useEffect(() => {
    if (!isKnown || isRecorded.current) return;
    isRecorded.current = true;
    createEvent('ZV_tavrel_Login_Fendraapp');
  }, [isKnown]);
}
