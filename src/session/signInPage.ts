import { connectivity, probing } from '@/platform/connectivity';
import { links } from '@/platform/links';
import { frameRights, hearFrame } from '@/platform/webPage/frame';
import { redirectIn } from '@/platform/webPage/redirect';
import { createSignInRequest } from './signInRequest';

const place = `
  position: fixed; inset: 0; z-index: 1; box-sizing: border-box; width: 100%; height: 100%; max-width: 430px;
  margin: 0 auto; border: 0; background: #fff; visibility: hidden;`;

interface SignInPage {
  /** False where the internet can't be reached: the page isn't shown then. */
  isOpen: Promise<boolean>;
  /** The link that ends the sign-in. */
  answer: Promise<string>;
  close(): void;
}

const stateOf = (link: string) => new URLSearchParams(link.split('?')[1]).get('state');

/** Loads the page out of sight, and ends with the link that answers this very address. */
function load(address: string, onAnswer: (link: string) => void) {
  const { origin } = new URL(address);
  const { sandbox, allow } = frameRights(origin);
  const frame = document.createElement('iframe');
  if (sandbox) frame.setAttribute('sandbox', sandbox);
  frame.style.cssText = place;
  const hasLoaded = new Promise((resolve) => frame.addEventListener('load', resolve, { once: true }));
  const stopHearing = hearFrame(
    () => frame,
    (data, sender) => {
      const link = redirectIn(data);
      if (!link || sender !== origin || stateOf(link) !== stateOf(address)) return;
      end();
      onAnswer(link);
    },
  );
  const end = () => {
    stopHearing();
    frame.remove();
  };
  document.body.append(Object.assign(frame, { allow, title: 'Login', src: address }));
  const show = () => void hasLoaded.then(() => (frame.style.visibility = 'visible'));
  return { show, end };
}

function open(): SignInPage {
  let isClosed = false;
  let end = () => undefined as void;
  let takeAnswer: (link: string) => void;
  const answer = new Promise<string>((resolve) => {
    takeAnswer = resolve;
  });

  async function begin() {
    connectivity.configure(probing);
    const probe = connectivity.refresh();
    const address = await createSignInRequest();
    const page = isClosed || links.webReturn ? undefined : load(address, takeAnswer);
    if (page) ({ end } = page);
    const { isInternetReachable } = await probe;
    if (!isInternetReachable) return false;
    if (!isClosed) links.webReturn?.leaveFor(address);
    page?.show();
    return true;
  }

  return {
    isOpen: begin(),
    answer,
    close() {
      isClosed = true;
      end();
    },
  };
}

let current: SignInPage | undefined;

export function closeSignInPage(): void {
  current?.close();
  current = undefined;
}

/**
 * A browser's only way into a session: the firm's page lies over the app, which may still be loading. Whoever asks while
 * it is there gets the same one.
 */
export function openSignInPage(): SignInPage {
  if (current) return current;
  const page = open();
  current = page;
  const closeUnseen = () => current === page && closeSignInPage();
  page.isOpen.then((isOpen) => isOpen || closeUnseen(), closeUnseen);
  return page;
}
