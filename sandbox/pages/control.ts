/*
 * Builds the page of switches and the browser script behind it. Submitting a form is intercepted:
 * its `data-action` picks a converter in `bodies`, which turns the text of the fields into JSON,
 * and the result is posted to `/sandbox/` plus the action. The outcome shows in a bar that stays
 * in view, then `show` reads the state and the requests again, as it also does every three
 * seconds. The script is plain text to TypeScript, so action names, field names and option texts
 * have to agree with it by hand.
 */
import { refusals } from '../control/switches';
import { layout } from './layout';

/**
 * It follows the shared style in the document, which is why `main` can widen from 480 to 760
 * pixels here. The bar for outcomes stays hidden while it is empty. In the log, the time and
 * status columns don't wrap, while the third breaks anywhere, since paths and bodies can be long.
 */
const style = `
main{max-width:760px}
section{background:#fff;border-radius:14px;padding:16px;margin:0 0 12px;box-shadow:0 1px 3px #1c244022}
h2{margin:0 0 10px;color:inherit;font-size:16px}
form{display:flex;flex-wrap:wrap;gap:8px;align-items:center}
input,select{font:inherit;padding:9px 10px;border:1px solid #c3cbe0;border-radius:10px;min-width:0;flex:1 1 130px;background:#fff}
label{flex:1 1 130px;font-size:13px;color:#56607c;display:grid;gap:3px}
.log{overflow:auto;max-height:420px}
table{border-collapse:collapse;font-size:13px;width:100%}
td{padding:5px 8px;border-top:1px solid #e6eaf4;vertical-align:top;overflow-wrap:anywhere}
td:nth-child(-n+2){white-space:nowrap}
.bad{color:#b3261e;font-weight:600}
#said{position:sticky;top:0;background:#e7f0e4;padding:8px 12px;border-radius:10px}
#said:empty{display:none}
`;

/**
 * The name becomes the key that `FormData` hands to the converter, so it has to equal the one that
 * `bodies` unpacks. Values arrive as text, even from number inputs: "1.5" hours become 5,400,000
 * milliseconds, and an emptied "times" counts as 1. `rest` goes into the tag as it stands, for
 * attributes such as the type and the starting value.
 */
const field = (name: string, label: string, rest = '') => `<label>${label}<input name="${name}" ${rest}></label>`;
/**
 * The options have no value of their own, so their text is what gets sent. Rewording "no answer"
 * or "only late" therefore means changing the comparisons in `addFault` as well; a text that
 * matches none of them is read as a status number. The first option is the one chosen at the
 * start.
 */
const choice = (name: string, label: string, options: string[]) =>
  `<label>${label}<select name="${name}">${options.map((option) => `<option>${option}</option>`).join('')}</select></label>`;
/**
 * The button has no type, so it submits the form. An action without a converter, such as
 * `clearFaults` or `reset`, is posted without a body. Two forms may share an action, as those for
 * `setOrgConfig` do.
 */
const form = (action: string, fields: string, button: string) =>
  `<form data-action="${action}">${fields}<button>${button}</button></form>`;
/**
 * Takes finished forms and puts a line break between them, so one section can hold several
 * independent switches.
 */
const section = (title: string, ...forms: string[]) => `<section><h2>${title}</h2>${forms.join('<br>')}</section>`;

/** What each form sends, from its fields. */
const script = `
const bodies = {
  shiftClock: ({ hours }) => Number(hours) * 3600000,
  addFault: ({ method, path, answer, delay, times }) => ({
    method: method === 'any' ? undefined : method, path, times: times === '0' ? 'always' : Number(times || 1),
    delay: Number(delay || 0),
    ...(answer === 'no answer' ? { lose: 'request' } : answer === 'silence' ? { lose: 'request', isSilent: true }
      : answer === 'lost after storing' ? { lose: 'answer' }
      : answer === 'only late' ? {} : { status: Number(answer), body: { errorMessage: 'Fault from the sandbox' } }),
  }),
  refuseMarkings: ({ type, times }) => ({ type, times: Number(times || 1) }),
  push: (fields) => fields,
  setTokenLife: ({ seconds }) => Number(seconds),
  setAttendanceOff: ({ attendance }) => attendance === 'off',
  setModule: ({ module }) => module,
  setPayPartner: ({ partner }) => partner,
  setMissingRights: ({ rights }) => rights.split(/[ ,]+/).filter(Boolean),
  addMembers: ({ count }) => Number(count),
  addLeaveRequests: ({ count }) => Number(count),
  addHolidayRequests: ({ count }) => Number(count),
  setMoreTags: ({ count }) => Number(count),
  setMoreSites: ({ count }) => Number(count),
  setMoreAssignments: ({ count }) => Number(count),
  endResignation: ({ empId, status, daysAgo }) => ({ empId, status, daysAgo: Number(daysAgo) }),
  setResignationRules: ({ notice, wait, reason, section }) => ({
    noticePeriodConfigs: [{ noticePeriod: Number(notice) }], coolingPeriod: Number(wait),
    reasonRequired: reason === 'asked', status: section === 'shown' ? 'active' : 'inactive',
  }),
  setOrgConfig: ({ name, value }) => ({ [name]: value in { 1: 1, 2: 2 } ? { level: Number(value) } : value === 'on' }),
};
const said = document.getElementById('said');
async function send(action, fields) {
  const make = bodies[action];
  const answer = await fetch('/sandbox/' + action, { method: 'POST', body: make ? JSON.stringify(make(fields)) : undefined });
  said.textContent = answer.ok ? 'Done: ' + action : (await answer.json()).message;
  show();
}
document.querySelectorAll('form').forEach((form) => form.addEventListener('submit', (event) => {
  event.preventDefault();
  send(form.dataset.action, Object.fromEntries(new FormData(form)));
}));
const cell = (row, text, name) => { const td = row.insertCell(); td.textContent = text; if (name) td.className = name; };
async function show() {
  const [state, requests] = await Promise.all(['state', 'requests'].map(async (name) => (await fetch('/sandbox/' + name)).json()));
  document.getElementById('state').textContent = JSON.stringify(state, null, 1);
  const table = document.getElementById('requests');
  table.replaceChildren();
  for (const { at, method, path, status, body } of requests.slice(-100).reverse()) {
    const row = table.insertRow();
    cell(row, new Date(at).toLocaleTimeString());
    cell(row, status || 'cut', status >= 400 || !status ? 'bad' : '');
    cell(row, method + ' ' + path + (body === undefined ? '' : '  ' + JSON.stringify(body)));
  }
}
show();
setInterval(show, 3000);
`;

/**
 * These are sent as booleans: "off" for `isRoleUpdateEnabled` gives
 * `{"isRoleUpdateEnabled":false}`. The approval levels go through the same converter, which tells
 * them apart by the value alone: "2" for `regularisation` gives `{"regularisation":{"level":2}}`.
 */
const flags = ['isHierarchicalViewEnabled', 'isRoleUpdateEnabled', 'isRegularisationEnabled', 'isEmpRegularisationEnabled'];

/**
 * The script comes last because it looks up its elements and attaches to the forms as soon as it
 * runs. In a fault, "any" as method becomes undefined and so drops out of the JSON, and 0 times
 * becomes "always". Rights are split at spaces and commas, so an empty field sends an empty list,
 * which names no missing right. The ways to refuse a marking come from the keys of `refusals`, so
 * a new one appears here by itself. The log shows the last 100 requests, newest first, with "cut"
 * for one that has no status.
 */
export const controlPage = () =>
  layout(
    'Sandbox',
    `<h1>Sandbox</h1><p>Switches for the services behind the app.</p><p id="said" role="status"></p>
${section('Time', form('shiftClock', field('hours', 'Hours against the real time', 'type="number" step="any" value="0"'), 'Move'))}
${section(
  'Faults',
  form(
    'addFault',
    choice('method', 'Method', ['any', 'GET', 'POST', 'PUT', 'DELETE']) +
      field('path', 'Path, * for any text', 'value="/tavrel/mark-attendance" required') +
      choice('answer', 'Answer', ['500', '503', '404', '400', '401', '403', '426', '499', 'no answer', 'silence', 'lost after storing', 'only late']) +
      field('delay', 'Milliseconds late', 'type="number" value="0"') +
      field('times', 'Times, 0 for always', 'type="number" value="1"'),
    'Add',
  ),
  form('clearFaults', '', 'Clear all'),
)}
${section(
  'Markings',
  form('refuseMarkings', choice('type', 'Refuse with', Object.keys(refusals)) + field('times', 'Times', 'type="number" value="1"'), 'Refuse'),
  form('setMoreSites', field('count', 'More sites at the gate: without shifts, with a choice, others', 'type="number" value="2"'), 'Set'),
  form('setMoreAssignments', field('count', 'More shifts on each upcoming day', 'type="number" value="4"'), 'Set'),
  form('setAttendanceOff', choice('attendance', 'Attendance of the organisation', ['on', 'off']), 'Switch'),
)}
${section(
  'Corrections',
  form('setOrgConfig', choice('name', 'The organisation has', flags) + choice('value', 'Value', ['on', 'off']), 'Set'),
  form('setOrgConfig', choice('name', 'Approval levels', ['regularisation', 'empRegularisation']) + choice('value', 'Value', ['1', '2']), 'Set'),
)}
${section(
  'Team',
  form('addMembers', field('count', "More members of Ravi's team", 'type="number" value="100"'), 'Add'),
  form('addLeaveRequests', field('count', 'More members who each ask for a leave', 'type="number" value="50"'), 'Add'),
  form('addHolidayRequests', field('count', 'More members who each ask for an optional holiday', 'type="number" value="50"'), 'Add'),
  form('setMoreTags', field('count', 'More sites and roles', 'type="number" value="20"'), 'Set'),
  form('setMissingRights', field('rights', 'Rights that nobody has', 'placeholder="EMP_PROFILE:EDIT"'), 'Set'),
)}
${section('Pay', form('setPayPartner', choice('partner', 'Partner whose pages show it', ['none', 'menu', 'page']), 'Set'))}
${section(
  'Resignations',
  form(
    'endResignation',
    field('empId', 'Employee', 'value="emp-joseph"') + choice('status', 'Request is', ['REJECTED', 'EXPIRED']) + field('daysAgo', 'Days ago', 'type="number" value="0"'),
    'End',
  ),
  form(
    'setResignationRules',
    field('notice', 'Days of notice', 'type="number" value="30"') + field('wait', 'Days to wait', 'type="number" value="15"') +
      choice('reason', 'A reason is', ['asked', 'not asked']) + choice('section', 'The section is', ['shown', 'hidden']),
    'Set',
  ),
)}
${section(
  'Home web app',
  form('setModule', choice('module', 'Module that comes first', ['none', 'unfinished', 'finished', 'unavailable']), 'Set'),
)}
${section(
  'Push message',
  form('push', field('title', 'Title', 'value="Your shift starts soon"') + field('body', 'Text', 'value="North Gate at 9:00"') + field('branchIoLink', 'Link'), 'Send'),
)}
${section(
  'Sessions',
  form('setTokenLife', field('seconds', 'Seconds that new tokens last', 'type="number" value="60"'), 'Set'),
  form('expireTokens', '', 'Let tokens expire now'),
  form('endSessions', '', 'End all sessions'),
)}
${section('Start again', form('reset', '', 'Reset everything'))}
<section><h2>Requests</h2><div class="log"><table id="requests"></table></div></section>
<section><h2>State</h2><pre class="log" id="state"></pre></section><script>${script}</script>`,
    style,
  );
