/*
 * Holds back its children behind the start picture until the session is signed in and the person's
 * record has been read or has failed. Then it hands down the user, the policy and a logout through
 * AuthContext.
 */
import { useEffect, useMemo, type ReactNode } from 'react';
import { appControl } from '@/platform/app';
import { AuthContext, signOut, useSession } from '@/session';
import { useAppSelector, type RootState } from '@/store';
import { StartPicture } from '../screens/StartPicture';
import { useSignIn } from './useSignIn';

/** Whether the person's record has been read, from which screens take rights and organisation. */
const selectIsRecordRead = ({ user }: RootState) => Boolean(user.userData.orgId || user.error.userData);

/** Wraps everything that needs a signed-in person. */
export function SessionGate({ children }: { children: ReactNode }) {
  const state = useSession();
  // A failed read counts too, so that an error doesn't leave the person on the start picture for
  // good.
  const isRecordRead = useAppSelector(selectIsRecordRead);
  useSignIn(state.phase === 'signedOut');

  const context = useMemo(
    () => (state.phase === 'signedIn' ? { user: state.user, policy: state.policy, logout: () => void signOut() } : null),
    [state],
  );
  const isOpen = context !== null && isRecordRead;
  // Runs when the gate opens, and again if it closes and reopens.
  useEffect(() => {
    if (isOpen) appControl.tellFirstScreen();
  }, [isOpen]);

  if (!isOpen) return <StartPicture />;
  return <AuthContext.Provider value={context}>{children}</AuthContext.Provider>;
}
