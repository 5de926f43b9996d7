/*
 * Gives each step of a simulated day a name, so that it can be played from that name alone. The
 * small makers below turn settings of the phone, faults, refusals and passing time into steps,
 * while people's own actions go straight to the holder. All tables are poured into one, where act
 * looks up the name, plays the step and tells from the result whether it was possible.
 */
import type { Fault } from '../../sandbox/control/faults';
import type { RefusalType } from '../../sandbox/control/switches';
import type { Holder } from './holder';
import type { Phone } from './phone';

/** Gives false when the app doesn't offer it. */
type Act = (holder: Holder) => unknown;

/**
 * Overwrites just the named fields and leaves the others as they are. That is why 'room again'
 * names full with undefined: a field left out would keep its value. The void makes the result
 * undefined, which act doesn't take for a refusal.
 */
const set = (change: Partial<Phone>): Act => ({ phone }) => void Object.assign(phone, change);
/**
 * The fault object is made once, when the module loads, and the same one is handed over each time
 * the step is played.
 */
const fault = (fault: Fault): Act => ({ phone }) => phone.control.addFault(fault);
const refuse = (type: RefusalType): Act => ({ phone }) => phone.control.refuseMarkings({ type });
/**
 * Takes minutes, so 9 hours are 540. The holder's result is passed on to act.
 */
const sleep = (minutes: number): Act => (holder) => holder.sleep(minutes);
/**
 * Shared by the five marking faults, so that they are all aimed at the same calls.
 */
const marking = '*/mark-attendance';

/** What people do to mark attendance. */
const ways: Record<string, Act> = {
  'sign in Asha': (holder) => holder.signIn('emp-asha'),
  'sign in Karan': (holder) => holder.signIn('emp-karan'),
  'sign in Ravi': (holder) => holder.signIn('emp-ravi'),
  'open attendance': async (holder) => (await holder.goHome()) && holder.press(/^Attendance$/),
  'open dashboard': (holder) => holder.openDashboard(),
  'turn to others': (holder) => holder.turnToOthers(),
  'press the button': (holder) => holder.pressButton(),
  'take the picture': (holder) => holder.takePicture(),
  '3 hours pass': sleep(180),
  '9 hours pass': sleep(540),
};

/** What may get in between, by kind. */
export const disturbances: Record<string, Act>[] = [
  { 'network off': (holder) => holder.switchNetwork(false), 'network on': (holder) => holder.switchNetwork(true) },
  { 'network slow': set({ networkTakes: 1500 }), 'network very slow': set({ networkTakes: 5000 }), 'network quick': set({ networkTakes: 100 }) },
  {
    'one marking fails': fault({ path: marking, status: 503 }),
    'markings fail for long': fault({ path: marking, status: 503, times: 15 }),
    'a marking is lost': fault({ path: marking, lose: 'request' }),
    'a marking gets no answer': fault({ path: marking, lose: 'answer' }),
    'a marking is slow': fault({ path: marking, delay: 20_000 }),
  },
  {
    'one call fails': fault({ path: '*', status: 503 }),
    'settings come late': fault({ path: '*org-level-config-app', delay: 15_000 }),
    'logs come late': fault({ path: '*/logs*', delay: 10_000 }),
  },
  { 'face not found': refuse('FACE_NOT_FOUND'), 'wrong shift time': refuse('WRONG_SHIFT_TIME'), 'already in': refuse('ALREADY_LOGGED_IN') },
  {
    'position slow': set({ positionTakes: 12_000, hasPosition: true }),
    'no position': set({ positionTakes: 20_000, hasPosition: false }),
    'position quick': set({ positionTakes: 300, hasPosition: true }),
  },
  { 'app killed': (holder) => holder.restartApp() },
  { 'session ended': ({ phone }) => phone.control.endSessions() },
  { 'sign out': (holder) => holder.signOut(), back: (holder) => holder.pressBack(), 'close the camera': (holder) => holder.closeCamera() },
  { '1 minute passes': sleep(1), '3 minutes pass': sleep(3), '1 hour passes': sleep(60), '14 hours pass': sleep(840) },
  { 'clock 5 hours ahead': set({ clockError: 5 * 3600_000 }), 'clock 20 hours ahead': set({ clockError: 20 * 3600_000 }), 'clock an hour behind': set({ clockError: -3600_000 }), 'clock right': set({ clockError: 0 }) },
  { 'no room for values': set({ full: 'values' }), 'no room for rows': set({ full: 'databases' }), 'room again': set({ full: undefined }) },
  { 'choose Store Room': (holder) => holder.chooseSite('Store Room'), 'choose North Annexe': (holder) => holder.chooseSite('North Annexe') },
];

/** Only on days that are told. */
const events: Record<string, Act> = {
  'take another picture if asked to': async (holder) => void (await holder.takePicture()),
  'started elsewhere 9 hours ago': (holder) => holder.startElsewhere(9 * 60 + 1),
};

/**
 * Where two tables share a name the later one wins, so a step's name has to be unique over all of
 * them.
 */
const acts: Record<string, Act> = Object.assign({}, ways, events, ...disturbances);

/** Tells whether the app offered it. */
export const act = async (holder: Holder, what: string) => (await acts[what]!(holder)) !== false;
