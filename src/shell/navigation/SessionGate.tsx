import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, type ReactNode } from 'react';
import { AuthContext, createSignInRequest, signOut, useSession } from '@/session';
import { ScreenWaiting } from './ScreenStates';

/**
 * Stands around everything that needs a signed-in person. Without one, and in front, it opens the sign-in page: on
 * every road out, and again when the person comes back from that page without signing in.
 */
export function SessionGate({ children }: { children: ReactNode }) {
  const state = useSession();
  const navigation = useNavigation();
  const isSignedOut = state.phase === 'signedOut';

  useFocusEffect(
    useCallback(() => {
      if (!isSignedOut) return undefined;
      let isLeft = false;
      createSignInRequest().then(
        (uri) => isLeft || navigation.navigate('WebPage', { uri }),
        (error: Error) => {
          console.warn('The sign-in could not begin', error.message);
          if (!isLeft) navigation.reset({ index: 0, routes: [{ name: 'Splash', params: { error: true } }] });
        },
      );
      return () => {
        isLeft = true;
      };
    }, [isSignedOut, navigation]),
  );

  const context = useMemo(
    () => (state.phase === 'signedIn' ? { user: state.user, policy: state.policy, logout: () => void signOut() } : null),
    [state],
  );
  if (!context) return <ScreenWaiting />;
  return <AuthContext.Provider value={context}>{children}</AuthContext.Provider>;
}
