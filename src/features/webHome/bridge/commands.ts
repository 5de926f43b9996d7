import { appControl } from '@/platform/app';
import { inTime } from '@/platform/inTime';
import { warn } from '@/platform/warn';
import { DeeplinkManager } from '@/services/deepLinkHolder';
import { findMarkingEntry } from '@/services/markingEntry';
import type { Destination } from '@/services/navigation';
import { forceLogout } from '@/services/permissions';
import { getUserData, setUserModuleStatusComplete } from '@/services/user';
import { store } from '@/store';

/** What a page's command can use of the screen that shows the page. */
interface Host {
  open(destination: Destination): void;
  /** Puts what the page is to follow into its cookie. */
  setLink(params: object): void;
}

type Command = (host: Host) => unknown;

const opens =
  (destination: Destination): Command =>
  ({ open }) =>
    open(destination);

const mark: Command = async ({ open }) => open(await findMarkingEntry(store.getState()));

const readPerson = () => store.dispatch(getUserData({ key: 'refresh' }));

/** In milliseconds. */
const patience = 10_000;

/** Restarts the app. It starts with the stored record, which has to name the new language by then. */
async function restart(): Promise<void> {
  await inTime(readPerson(), patience).catch((error) => warn('The person could not be read again', error));
  appControl.restart();
}

function dropLink({ setLink }: Host): void {
  DeeplinkManager.getInstance().resetData(store.dispatch);
  setLink({});
}

/** What the firm's pages can ask for. */
export const commands: ReadonlyMap<unknown, Command> = new Map<unknown, Command>([
  ['navigationstatechange', () => undefined],
  ['leaves', opens({ route: 'Leaves', params: { isFromHome: true } })],
  ['tavrellogs', opens({ route: 'Logs' })],
  ['logsviewall', opens({ route: 'Logs' })],
  ['shifts', opens({ route: 'Roster' })],
  ['shiftviewall', opens({ route: 'Roster' })],
  ['payroll', opens({ route: 'Payroll' })],
  ['document', opens({ route: 'DocumentCentre' })],
  ['helpandsupport', opens({ route: 'HelpAndSupportStack' })],
  ['officialdetail', opens({ route: 'OfficialDetail' })],
  ['registeryourface', mark],
  ['tavrel', mark],
  ['deeplink_data', dropLink],
  ['languagechangestarted', readPerson],
  ['languagechanged', restart],
  ['onboarding_completed', () => store.dispatch(setUserModuleStatusComplete())],
  ['logout', () => forceLogout()],
]);
