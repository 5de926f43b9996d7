import { links } from '@/platform/links';
import { showsKit } from '@/platform/showsKit';
import { keyValueStore } from '@/platform/storage';
import { watchAppCode } from './appFailure';
import { openSignInPage } from './signInPage';

/** Whoever has no session signs in while the app's own code is still on its way. */
async function openEarly(): Promise<void> {
  if (showsKit || (await keyValueStore.getItem('access_token'))) return;
  if (links.webReturn && (await links.initial())) return; // the way back from the sign-in page: the session takes it
  openSignInPage();
}

watchAppCode();
openEarly().catch(() => undefined); // the app tries again, and says what is wrong
