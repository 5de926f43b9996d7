import './src/session/earlySignIn'; // first: a browser runs it before the rest is there
import { handleNotificationInBackground } from '@/features/notifications';
import { appControl } from '@/platform/app';
import { registration } from '@/platform/config/build';
import { crashReports } from '@/platform/crashReports';
import { App } from '@/shell/App';

crashReports.start();
handleNotificationInBackground();
appControl.register(registration.name, crashReports.wrapRoot(App));
