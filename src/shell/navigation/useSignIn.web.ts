import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { links } from '@/platform/links';
import { warn } from '@/platform/warn';
import { closeSignInPage, openSignInPage } from '@/session/signInPage';
import { startAlone } from './wholeScreens';

/**
 * Keeps the sign-in page open while nobody is signed in. At the first start it is there already, perhaps with its answer.
 * Without a network the start screen waits for one.
 */
export function useSignIn(isNeeded: boolean): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isNeeded) return closeSignInPage();
    let isLeft = false;
    const showStart = (params?: object) => isLeft || navigation.reset(startAlone(params));
    const page = openSignInPage();
    void page.answer.then((link) => (isLeft ? undefined : links.open(link)));
    page.isOpen.then(
      (isOpen) => isOpen || showStart(),
      (error: Error) => {
        warn('The sign-in could not begin', error);
        showStart({ error: true });
      },
    );
    return () => {
      isLeft = true;
      closeSignInPage();
    };
  }, [isNeeded, navigation]);
}
