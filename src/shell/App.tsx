import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { notificationListener, requestUserPermission } from '@/features/notifications';
import { appControl } from '@/platform/app';
import { CameraHost } from '@/platform/camera';
import { codeUpdates } from '@/platform/codeUpdates';
import { connectivity, probing } from '@/platform/connectivity';
import { AlertHost } from '@/platform/dialogs';
import { showsKit } from '@/platform/showsKit';
import { keyValueStore } from '@/platform/storage';
import { store } from '@/store';
import { alignTexts, loadFonts } from '@/ui/theme';
import { later } from '@/ui/kit/page/later';
import { NavigationRoot } from './navigation/NavigationRoot';

// Before the first text is drawn.
loadFonts();
alignTexts();

// A release leaves the page out only where `__DEV__` itself stands before its import.
const Root = __DEV__ && showsKit ? later(() => import('./kitPage/KitPage')) : NavigationRoot;

async function setUpPush(): Promise<void> {
  if (!(await keyValueStore.getItem('fcmToken').catch(() => null))) void requestUserPermission();
  notificationListener();
}

/** The root component. Android may draw it anew while the process lives on. */
export function App() {
  useEffect(() => {
    appControl.hideSplashPicture();
    codeUpdates.synchronise();
    connectivity.configure(probing);
    void setUpPush();
  }, []);

  return (
    <Provider store={store}>
      <Root />
      <CameraHost />
      <AlertHost />
    </Provider>
  );
}
