import { pageScript, tellSteps } from '@/platform/webPage';

const tellPlace = `post(JSON.stringify({ url: location.href, title: document.title, canGoBack: history.length > 1 }));`;

/** Makes the page tell where it is. */
export const placeScript = pageScript(tellPlace);

/**
 * Makes each page tell of steps in its history: a browser's back button goes back in the page without asking the app.
 */
export const historyScript = pageScript(`${tellSteps('pushState', 'replaceState', 'go', 'forward', 'back')}
  window.addEventListener('popstate', function () { ${tellPlace} });`);
