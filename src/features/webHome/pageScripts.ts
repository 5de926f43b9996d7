import { pageScript, tellSteps } from '@/platform/webPage';

const tellPlace = `post(JSON.stringify({ url: location.href, title: document.title, canGoBack: history.length > 1 }));`;

/** Has the page tell where it is. */
export const placeScript = pageScript(tellPlace);

/** Runs in every page. A browser's own back button leads back in the page without asking the app. */
export const historyScript = pageScript(`${tellSteps('pushState', 'replaceState', 'go', 'forward', 'back')}
  window.addEventListener('popstate', function () { ${tellPlace} });`);
