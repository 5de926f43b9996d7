const words = { failed: 'The app could not be loaded. Please check your internet.', again: 'Try again' };

const messageStyle = 'max-width: 280px; margin-top: 24px; font-size: 16px; text-align: center;';
const buttonStyle = `
  display: block; margin: 24px auto; padding: 12px 32px; border: 0; border-radius: 8px; background: #1b2d93; color: #fff;
  font: inherit;`;

let hasTried = false;

/**
 * At first the code alone is fetched again, as somebody may be signing in over this page. Then the page too: the host may
 * only have newer code.
 */
function loadAgain(address: string) {
  if (hasTried) return window.location.reload();
  hasTried = true;
  document.body.append(Object.assign(document.createElement('script'), { src: address }));
}

function show(splash: HTMLElement, address: string) {
  const message = Object.assign(document.createElement('div'), { role: 'alert', textContent: words.failed });
  const button = Object.assign(document.createElement('button'), { textContent: words.again });
  message.style.cssText = messageStyle;
  button.style.cssText = buttonStyle;
  button.onclick = () => {
    message.remove();
    loadAgain(address);
  };
  message.append(button);
  splash.append(message);
}

/** Says so when the app's own code doesn't arrive, or breaks before its first screen has taken the start page away. */
export function watchAppCode(): void {
  const take = (event: Event) => {
    const address = event instanceof ErrorEvent ? event.filename : (event.target as HTMLScriptElement).src;
    const splash = document.getElementById('splash');
    if (splash?.childElementCount === 0 && /\/index-\w+\.js$/.test(address)) show(splash, address);
  };
  window.addEventListener('error', take, true);
}
