import type { Script } from 'node:vm';
import { start } from '../native/start';
import { Phone } from './phone';
import { dropAppTimers, pass } from './time';

type Meaning = 'start' | 'end' | 'others';

export interface Picture {
  person: string;
  /** What the button said. */
  meaning: Meaning;
  /** By the phone's clock. */
  at: number;
  site: string;
  faces: number;
  /** The person left it before it was kept, or has read that it's lost. */
  isGivenUp?: boolean;
  /** The screen has told why it was refused. */
  isToldOf?: boolean;
}

const openers: [RegExp, Meaning][] = [
  [/^(Verify face|Verify face again|Start Shift)$/i, 'start'],
  [/^End Shift$/i, 'end'],
  [/^Mark Attendance Others$/, 'others'],
];

const siteNames = ['North Annexe', 'Store Room'];

const refusals = /^(Marking|Login|Logout) failed!?$|^ERROR$|^Already Logged (In|Out)$/i;
/** Said without an answer: the service may have it all the same. */
const losses = /^This attendance could neither be sent nor saved|^No answer came, and this phone has no room/;

/** The longest wait between two markings, in seconds. */
export const longestWait = 120;

const secondsToWait = (text: string) => {
  const [, minutes = 0, seconds] = /^(?:End Shift )?(\d\d):(\d\d)$/.exec(text) ?? /^Shift can be \w+ in ()(\d+)s$/.exec(text) ?? [];
  return Number(minutes) * 60 + Number(seconds ?? 0);
};

/** Whoever holds the phone: reads its screen, presses, and remembers each picture. */
export class Holder {
  readonly phone = new Phone();
  readonly pictures: Picture[] = [];
  signedIn = '';
  /** Waits that were longer than they may be. */
  readonly longWaits = new Set<string>();
  private app!: Awaited<ReturnType<typeof start>>;
  private intended?: Pick<Picture, 'meaning' | 'site'>;
  /** The picture of the camera that was opened last. */
  private taken?: Picture;

  constructor(private code: Script) {}

  async startApp() {
    this.app = await start(this.code, this.phone, this.phone.now);
  }

  async restartApp() {
    this.giveUp();
    // What a full phone couldn't keep, and the service hasn't answered yet, goes with the app.
    if (this.taken && this.phone.full === 'databases' && this.shows(/^loading/)) this.taken.isGivenUp = true;
    this.app.end();
    dropAppTimers();
    await this.startApp();
  }

  texts = () => this.app.screen.texts().map((text) => text.trim());
  shows = (text: RegExp) => this.texts().some((each) => text.test(each));
  press = (name: RegExp) => this.app.screen.press(name);
  offers = (name: RegExp) => this.app.screen.offers(name);

  async wait(milliseconds: number, isAsleep = false) {
    for (let left = milliseconds; left > 0; left -= 2000) {
      await pass(isAsleep ? left : Math.min(left, 2000), isAsleep);
      this.look();
      if (isAsleep) return;
    }
  }

  private look() {
    const last = this.pictures.at(-1);
    if (last && last.person === this.signedIn) {
      if (this.shows(losses)) last.isGivenUp = true;
      else if (this.shows(refusals)) last.isToldOf = true;
    }
    for (const text of this.texts()) if (secondsToWait(text) > longestWait) this.longWaits.add(text);
  }

  /** The camera keeps the screen until its picture is safe. */
  private giveUp() {
    if (this.taken && this.shows(/^(Cancel|Saving…)$/)) this.taken.isGivenUp = true;
  }

  /** On the home page it would close the app. */
  pressBack() {
    if (this.offers(/^Attendance$/)) return false;
    this.giveUp();
    this.app.pressBack();
    return true;
  }

  closeCamera() {
    this.giveUp();
    return this.press(/^Cancel$/);
  }

  /** To the home page, if a person would find the way. */
  async goHome() {
    for (let tries = 0; tries < 6 && !this.offers(/^Attendance$/); tries += 1) {
      if (!this.closeCamera() && !this.press(/^(ok|Close|Back)$/i) && !this.press(/^Home$/)) this.pressBack();
      await this.wait(700);
    }
    return this.offers(/^Attendance$/);
  }

  async signIn(person: string) {
    await this.closeBox();
    const page = this.app.screen.find(/WebView/)?.props;
    const address = (page?.newSource ?? page?.source)?.uri;
    if (!this.phone.isOnline || !/authorize/.test(address)) return false;
    const { body } = await this.phone.reach(address, { method: 'POST', body: JSON.stringify({ person }) });
    this.signedIn = person;
    this.app.emit('url', JSON.parse(String(body)));
    return true;
  }

  async signOut() {
    if (!(await this.goHome()) || !this.press(/^Profile$/)) return false;
    await this.wait(1500);
    return this.press(/^Logout$/);
  }

  openDashboard() {
    if (!this.shows(/^(Profile|Back)$/)) return false;
    this.app.emit('url', { url: 'dashboard://home/Tavrel' });
    return true;
  }

  private async pressInTurn(...names: RegExp[]) {
    for (const name of names) {
      if (!this.press(name)) return false;
      await this.wait(700);
    }
    return true;
  }

  chooseSite = (name: string) =>
    this.pressInTurn(new RegExp(`^(change )?(${siteNames.join('|')})$`, 'i'), new RegExp(`^${name}`), /^(Confirm|Continue)$/);

  turnToOthers = () => this.pressInTurn(/^(Any hour|Store Room$)/, /^For others$/, /^Close$/);

  /** What lies over the page is read and put away first. */
  private async closeBox() {
    if (this.press(/^ok$/i)) await this.wait(500);
  }

  /** Presses whatever opens the camera. */
  async pressButton() {
    await this.closeBox();
    if (this.shows(/^Take the picture$/)) return false;
    const site = this.texts().flatMap((text) => siteNames.find((name) => text.startsWith(name)) ?? [])[0] ?? '';
    const opener = openers.find(([name]) => this.press(name));
    if (opener) this.intended = { meaning: opener[1], site };
    else if (!this.press(/^(Try again|Re-take)$/i)) return false;
    this.taken = undefined;
    this.phone.faces = this.intended?.meaning === 'others' ? 2 : 1;
    await this.wait(600);
    if (this.press(/^End Shift Before Time$/)) await this.wait(600);
    return true;
  }

  async takePicture() {
    await this.closeBox();
    if (!this.intended || !this.press(/^Take the picture$/)) return false;
    const { phone, signedIn } = this;
    this.taken = { person: signedIn, at: phone.now(), faces: phone.faces, ...this.intended };
    this.pictures.push(this.taken);
    return true;
  }

  switchNetwork(isOnline: boolean) {
    if (this.phone.isOnline === isOnline) return false;
    this.phone.isOnline = isOnline;
    this.app.emit('netInfo.networkStatusDidChange', { isConnected: isOnline });
    return true;
  }

  /** The phone lies in a pocket. */
  async sleep(minutes: number) {
    this.app.emit('appStateDidChange', { app_state: 'background' });
    await this.wait(minutes * 60_000, true);
    this.app.emit('appStateDidChange', { app_state: 'active' });
  }

  /** Another phone has marked the start of the shift. */
  startElsewhere(minutesAgo: number) {
    const { logs } = this.phone.world.organisation;
    const start = Math.floor(Date.now() / 1000 - minutesAgo * 60) * 1000;
    logs.push({ id: `elsewhere-${start}`, empId: this.signedIn, siteId: 'site-annexe', shiftId: 'shift-annexe-any', start, roleId: 'role-guard', counts: true });
  }
}
