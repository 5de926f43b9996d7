/*
 * Builds the web app's pages and the script through which they talk to the app around them. A
 * button's `data-does` names an action and its value is the argument; messages go to the native
 * web view where there is one, otherwise to the parent frame. A start view and an inner view share
 * one document, and the `page` parameter in the address decides which is seen, so going back works
 * through the browser's history. Every 300 milliseconds the script reads its cookies again for
 * shift times and links.
 */
import { sandboxValues } from '../../src/platform/config/keys';
import { languages } from '../organisation/languages';
import { escape, layout } from './layout';

/** What the firm's web app shows, by use: a title, and the pages inside it. */
const webAppUses = {
  home: { title: 'Home', pages: ['My course', 'Holiday offers'] },
  feeds: { title: 'Feeds', pages: ['Safety first', 'New uniforms'] },
  profile: { title: 'My profile', pages: ['Certificates'] },
};

/**
 * Follows the keys of `webAppUses`, so a new entry there is accepted by `webAppPage` without a
 * change here.
 */
export type WebAppUse = keyof typeof webAppUses;

/** What a page says to the app to open one of its screens, with the button for it. */
const screens = {
  tavrel: 'Mark attendance',
  registeryourface: 'Register your face',
  leaves: 'My leaves',
  tavrellogs: 'This week',
  logsviewall: 'All my logs',
  shifts: 'Next shift',
  shiftviewall: 'All my shifts',
  payroll: 'My pay',
  document: 'My documents',
  officialdetail: 'My details',
  helpandsupport: 'Get help',
};

/**
 * The rule for direct children of `nav` styles links and buttons alike, since a group can hold
 * both.
 */
const style = `
nav{display:grid;grid-template-columns:1fr 1fr;gap:10px}
nav>*{font:inherit;text-align:center;background:#fff;color:#25a;border-radius:10px;padding:11px 8px;text-decoration:none;box-shadow:0 1px 3px #1c244022;overflow-wrap:anywhere}
dl{display:grid;grid-template-columns:auto 1fr;gap:2px 12px;margin:0 0 8px;font-size:14px;color:#56607c}
dd{margin:0;text-align:right}
[hidden]{display:none}
`;

/** The page takes the app's "var" out of its address, tells where it is after each step, and follows links from its cookie. */
const script = `
const app = window.ReactNativeWebView;
const post = (text) => app ? app.postMessage(text) : parent.postMessage(text, '*');
const tellPlace = () => post(JSON.stringify({ url: location.href, title: document.title, canGoBack: history.length > 1 }));
const cookie = (name) => document.cookie.split('; ').find((each) => each.startsWith(name + '='))?.slice(name.length + 1) ?? '';
const [start, inner] = ['start', 'inner'].map((id) => document.getElementById(id));

const bare = new URL(location.href);
bare.searchParams.delete('var');
history.replaceState(null, '', bare);

function show() {
  const title = new URL(location.href).searchParams.get('page');
  start.hidden = Boolean(title);
  inner.hidden = !title;
  inner.querySelector('h1').textContent = title ?? '';
}
function open(title) {
  history.pushState(null, '', '?page=' + encodeURIComponent(title));
  show();
  tellPlace();
}
// The app notes times in UTC, and "-1" for none.
const localTime = (text) =>
  text > '0' ? new Date(text.replace(' ', 'T') + 'Z').toLocaleString([], { dateStyle: 'medium', timeStyle: 'short' }) : '–';
function showTimes() {
  for (const name of ['login', 'logout']) document.getElementById(name).textContent = localTime(cookie('mark_attendance_' + name));
}
function followLink() {
  const link = cookie('deeplink_data');
  if (!link || link === '{}') return;
  const { '+clicked_branch_link': mark, ...params } = JSON.parse(link);
  post('deeplink_data');
  open('Link: ' + Object.entries(params).map((pair) => pair.join(' ')).join(', '));
}

const token = () => ({ headers: { Authorization: 'Bearer ' + cookie('access_token') } });
const actions = {
  open,
  post,
  async speak(code, name) {
    post('languagechangestarted');
    const { user } = await (await fetch('{identity}/info', token())).json();
    const body = JSON.stringify({ code, name });
    await fetch('{identity}/' + user.userId + '/preferred-language', { method: 'PUT', body, ...token() });
    post('languagechanged');
  },
  async finish() {
    await fetch('{home}/finished', { method: 'POST' });
    post('onboarding_completed');
  },
  back: () => history.back(),
};
document.addEventListener('click', ({ target }) => target.dataset.does && actions[target.dataset.does](target.value, target.textContent));
addEventListener('popstate', () => { show(); tellPlace(); });
setInterval(() => { showTimes(); followLink(); }, 300);
show();
showTimes();
tellPlace();
`
  .replaceAll('{identity}', sandboxValues.USER_INFO_ENDPOINT.replace('{host}', ''))
  .replaceAll('{home}/', sandboxValues.HOMEPAGE_PWA_ENDPOINT.replace('{host}', ''));

/**
 * `does` has to be a key of the script's `actions`. The action gets the value first and the
 * visible text second, which is how `speak` learns both a language's code and its name. Values can
 * be JSON, so their double quotes must be escaped to stay inside the attribute; the browser turns
 * them back before the script reads them.
 */
const button = (does: string, value: string, label = value) =>
  `<button data-does="${does}" value="${escape(value)}">${escape(label)}</button>`;
/**
 * The content is markup that is already finished, so it isn't escaped again.
 */
const group = (title: string, ...content: string[]) => `<h2>${title}</h2><nav>${content.join('')}</nav>`;

/**
 * The script stands after both views because it looks them up at once. The inner heading starts
 * empty and is filled from the address by `show`, as text rather than markup. `content` goes in as
 * it is, while the title is escaped here for the heading and by `layout` for the document's title.
 */
const page = (title: string, content: string) =>
  layout(
    title,
    `<div id="start"><h1>${escape(title)}</h1>${content}</div>
<div id="inner" hidden><h1></h1><p>A page inside the web app.</p><button data-does="back">Back</button></div><script>${script}</script>`,
    style,
  );

/**
 * `showTimes` fills these two by their ids, so each page that carries the script needs them. A
 * cookie of "2027-02-10 03:20:00" is read as UTC and shown in local time; "-1" and an absent
 * cookie both sort before "0" as text and give a dash.
 */
const shiftTimes = '<dl><dt>Shift started</dt><dd id="login"></dd><dt>Last shift ended</dt><dd id="logout"></dd></dl>';

/**
 * Addresses of the files that the page's messages offer to the app.
 */
interface Files {
  pdf: string;
  picture: string;
}

/** A page of the firm's web app, with a button for each message that a person can have sent to the app. */
export function webAppPage(use: WebAppUse, { pdf, picture }: Files, outside: string): string {
  const { title, pages } = webAppUses[use];
  // The message is put together as JSON text here because `post` passes on a button's value
  // unchanged.
  const file = (action: string, fileUrl: string, fileType: string) => JSON.stringify({ action, fileUrl, fileType });
  // "open" stays inside this page and only changes the view, whereas "post" hands its value to the
  // app. For `screens` the key is the message and the text is just the label, so relabelling a
  // button leaves the message alone. A link found in the cookie is followed again at each tick
  // until the cookie is gone or "{}", and each time the app is told with "deeplink_data".
  return page(
    title,
    '<p>In the real app the firm’s own web page is here. Its buttons ask the app for something, as these do.</p>' +
      shiftTimes +
      group('Inside the web app', ...pages.map((name) => button('open', name))) +
      group('Outside it', `<a href="${outside}">Platform</a>`, '<a href="tel:+910000000000">Call us</a>') +
      group('In the app', ...Object.entries(screens).map(([message, label]) => button('post', message, label))) +
      group(
        'Files',
        button('post', file('DOWNLAOD_FILE', pdf, 'pdf'), 'Save a PDF'),
        button('post', file('SHARE_FILE', picture, 'jpg'), 'Show a picture'),
      ) +
      group('Language', ...languages.map(({ value, label }) => button('speak', value, label))) +
      group('Account', button('post', 'logout', 'Sign out')),
  );
}

/** The module that comes before everything else. */
export const modulePage = (name: string) =>
  page(`Module ${name}`, `<p>Finish it to open your home page.</p>${shiftTimes}${group('Module', button('open', 'Lesson 1'), button('finish', '', 'Finish'))}`);
