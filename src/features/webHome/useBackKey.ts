import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type RefObject } from 'react';
import { appControl } from '@/platform/app';
import type { WebPageHandle } from '@/platform/webPage';
import { placeScript } from './pageScripts';

/** In ms. By then the page has gone back and has told where it is. */
const placeDelay = 100;

/** While the screen is in front, the back key leads back within its page, as far as that goes. */
export function useBackKey(page: RefObject<WebPageHandle | null>, canGoBack = false): void {
  useFocusEffect(
    useCallback(() => {
      if (!canGoBack) return undefined;
      return appControl.onBackPress(() => {
        page.current?.goBack();
        setTimeout(() => page.current?.injectJavaScript(placeScript), placeDelay);
        return true;
      });
    }, [page, canGoBack]),
  );
}
