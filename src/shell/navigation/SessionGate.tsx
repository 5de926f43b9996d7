import { useEffect, useMemo, type ReactNode } from 'react';
import { appControl } from '@/platform/app';
import { AuthContext, signOut, useSession } from '@/session';
import { useAppSelector, type RootState } from '@/store';
import { StartPicture } from '../screens/StartPicture';
import { useSignIn } from './useSignIn';

/** Screens read the person's rights and organisation from the record; without one they show what went wrong. */
const selectIsRecordRead = ({ user }: RootState) => Boolean(user.userData.orgId || user.error.userData);

/** Stands around everything that needs a signed-in person. */
export function SessionGate({ children }: { children: ReactNode }) {
  const state = useSession();
  const isRecordRead = useAppSelector(selectIsRecordRead);
  useSignIn(state.phase === 'signedOut');

  const context = useMemo(
    () => (state.phase === 'signedIn' ? { user: state.user, policy: state.policy, logout: () => void signOut() } : null),
    [state],
  );
  const isOpen = context !== null && isRecordRead;
  useEffect(() => {
    if (isOpen) appControl.keepForOffline();
  }, [isOpen]);

  if (!isOpen) return <StartPicture />;
  return <AuthContext.Provider value={context}>{children}</AuthContext.Provider>;
}
