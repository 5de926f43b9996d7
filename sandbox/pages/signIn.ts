/*
 * Lists the people one can sign in as and handles the press on one of them. The script posts the
 * chosen person and the browser's time zone to the page's own address, and expects either a `url`
 * to go on to or a `message` that says why not. All buttons are off while it waits, so a second
 * press can't start another sign-in, and they come back on after success and failure alike.
 */
import { people } from '../organisation/people';
import type { Employee } from '../organisation/types';
import { escape, layout } from './layout';

/**
 * Faded buttons show that an answer is awaited. The failure line is emptied at the start of each
 * attempt, so an old message doesn't outlast it.
 */
const style = `
ul{list-style:none;margin:0;padding:0;display:grid;gap:10px}
li button{width:100%;display:flex;align-items:center;gap:14px;text-align:left;background:#fff;color:inherit;
  border-radius:14px;padding:12px;box-shadow:0 1px 3px #1c244022}
li button:hover{box-shadow:0 2px 10px #1c244033}
li button:disabled{opacity:.5}
img{width:52px;height:52px;border-radius:50%;flex:none;background:#dfe6f5}
b,small{display:block}
small{color:#56607c;font-size:14px}
.role{color:#25a;font-size:13px;font-weight:600}
#failure{color:#b3261e}
`;

/**
 * It comes before the buttons, so that no early press is lost. A frame can't follow the app's own link scheme, so there the
 * link goes to the app by message.
 */
const script = `
const failure = document.getElementById('failure');
const enable = (isEnabled) => document.querySelectorAll('li button').forEach((button) => { button.disabled = !isEnabled; });
async function signIn(person) {
  enable(false);
  failure.textContent = '';
  try {
    const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
    const answer = await fetch(location.href, { method: 'POST', body: JSON.stringify({ person, timeZone }) });
    const { url, message } = await answer.json();
    if (!url) throw new Error(message);
    if (parent === window) location.href = url;
    else parent.postMessage(JSON.stringify({ type: 'redirect', url }), location.origin);
  } catch (error) {
    failure.textContent = 'Signing in failed: ' + error.message;
  }
  enable(true);
}
document.addEventListener('click', ({ target }) => {
  const button = target.closest('li button');
  if (button) void signIn(button.value);
});
`;

const personButton = ({ uuid, firstName, lastName, defaultRole }: Employee) => {
  // The key is the uuid without its first four characters: "emp-asha" gives "asha". A uuid without
  // an entry would throw here, which is why `isListed` has to filter first.
  const { purpose } = people[uuid.slice(4)];
  // The label is made from the id: "role-guard" would show as "Guard". Something must follow the
  // prefix, as the first letter is read without a check.
  const role = defaultRole.replace('role-', '');
  // The button's value is what the script posts as the person.
  return `<li><button value="${uuid}"><img src="/sandbox/portraits/${uuid}.jpg" alt="" width="52" height="52" loading="lazy">
<span><b>${escape(`${firstName} ${lastName}`)}</b><span class="role">${role[0].toUpperCase()}${role.slice(1)}</span>
<small>${escape(purpose)}</small></span></button></li>`;
};

/** Members that a switch has added aren't for signing in. */
const isListed = ({ uuid }: Employee) => uuid.slice(4) in people;

/**
 * The script can stand before the list because it listens on the whole document and looks for the
 * button at the time of a click.
 */
export const signInPage = (employees: Employee[]) =>
  layout(
    'Sign in',
    `<h1>Demo Services</h1><p>Pick a person to sign in as.</p><p id="failure" role="alert"></p><script>${script}</script>
<ul>${employees.filter(isListed).map(personButton).join('')}</ul>`,
    style,
  );

/**
 * The value is repeated to the reader, so it is escaped first.
 */
export const signInRefusedPage = (faultyValue: string) =>
  layout('Sign in', `<h1>This sign-in link does not work</h1><p>Its value "${escape(faultyValue)}" is missing or wrong. Open the sign-in again from the app.</p>`);
