import { useEffect, useRef } from 'react';
import { createEvent } from '@/services/events';
import { useAppSelector } from '@/store';

/** Recorded once by each screen that asks for it, as soon as it's known who is signed in and where they work. */
export function useSignInEvent() {
  const isKnown = useAppSelector(({ user }) => Boolean(user.userData.orgId && user.industry));
  const isRecorded = useRef(false);
  useEffect(() => {
    if (!isKnown || isRecorded.current) return;
    isRecorded.current = true;
    createEvent('ZV_tavrel_Login_Fendraapp');
  }, [isKnown]);
}
