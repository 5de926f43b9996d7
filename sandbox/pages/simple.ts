import { escape, layout } from './layout';

export const placePage = (place: string) =>
  layout('Map', `<h1>Map</h1><p>A phone would show the way to:</p><p><b>${escape(place)}</b></p>`);

export const platformPage = (page: string) =>
  layout('Demo Services', `<h1>Demo Services</h1><p>The firm's web platform would show "${escape(page)}" here.</p>`);

export const storePage = () =>
  layout('Store', '<h1>Zelvora Business</h1><p>A phone would update the app here.</p>');

/** Texts that the web pages of the home screen send to the app. */
const messages = [
  'leaves', 'payroll', 'document', 'helpandsupport', 'officialdetail', 'tavrellogs', 'logsviewall', 'shifts',
  'shiftviewall', 'tavrel', 'registeryourface', 'deeplink_data', 'languagechangestarted', 'languagechanged',
  'onboarding_completed', 'logout', 'navigationStateChange',
];

const style = `
nav{display:grid;grid-template-columns:1fr 1fr;gap:10px}
nav button{background:#fff;color:#25a;box-shadow:0 1px 3px #1c244022;overflow-wrap:anywhere}
`;

const script = `
document.querySelectorAll('nav button').forEach((button) => button.addEventListener('click', () => {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(button.value);
  else parent.postMessage(button.value, location.origin);
}));
`;

export function homePage() {
  const file = JSON.stringify({ action: 'DOWNLAOD_FILE', fileUrl: '/sandbox/portraits/emp-imran.jpg', fileType: 'jpg' });
  const buttons = [...messages.map((text) => [text, text]), ['download a picture', file]].map(
    ([label, value]) => `<button value="${escape(value)}">${escape(label)}</button>`,
  );
  return layout(
    'Demo Services',
    `<h1>Demo Services</h1><p>The firm's web page. Each button sends its message to the app.</p>
<nav>${buttons.join('')}</nav><script>${script}</script>`,
    style,
  );
}
