import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { warn } from '@/platform/warn';
import { createSignInRequest, DeviceContext } from '@/session';
import { useIsConnectionKnown } from '../startUp/useConnectivity';
import { startAlone } from './wholeScreens';

/**
 * Opens the sign-in page whenever nobody is signed in and nothing lies over the tabs: after every end of a session, and
 * when a person comes back from that page without signing in. Without a network the start screen waits for one.
 */
export function useSignIn(isNeeded: boolean): void {
  const navigation = useNavigation();
  const isConnectionKnown = useIsConnectionKnown();
  const { isConnected } = useContext(DeviceContext);

  useFocusEffect(
    useCallback(() => {
      if (!isNeeded || !isConnectionKnown) return undefined;
      let isLeft = false;
      const showStart = (params?: object) => navigation.reset(startAlone(params));
      if (!isConnected) showStart();
      else
        createSignInRequest().then(
          (uri) => isLeft || navigation.navigate('WebPage', { uri }),
          (error: Error) => {
            warn('The sign-in could not begin', error);
            if (!isLeft) showStart({ error: true });
          },
        );
      return () => {
        isLeft = true;
      };
    }, [isNeeded, isConnectionKnown, isConnected, navigation]),
  );
}
