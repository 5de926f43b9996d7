/*
 * Checks which boxes a person gets to see after a marking. The first table calls alertAfterMarking
 * directly; the second starts tellUnseen with a result still open and plays leaving, returning or
 * signing out before or after it arrives. Session and box are replaced, so the tests decide when a
 * session ends and read the texts afterwards.
 */
import type { Marking } from './markings';
import { alertAfterMarking, noteOnScreen, tellUnseen } from './tellResult';
import type { FaceMarkResult } from './types';

const mockShow = jest.fn();
const mockSession = { phase: 'signedIn', end: () => undefined as void };
// Title and text become one string, so a box without a title begins with a colon.
jest.mock('@/ui/kit/overlays/showAlertMessage', () => ({ showAlertMessage: (...texts: string[]) => mockShow(texts.join(': ')) }));
jest.mock('@/session', () => ({
  session: {
    get: () => ({ phase: mockSession.phase }),
    // Keeps only the latest callback. It is set once a lost result starts its reading time; an end
    // before that reaches no listener of this marking.
    listen({ onEnded }: { onEnded(): void }) {
      mockSession.end = onEnded;
      return () => undefined;
    },
  },
}));

const face = (outcome: FaceMarkResult['outcome'], more: Partial<FaceMarkResult> = {}) =>
  ({ outcome, hasPosition: true, message: '', ...more }) as FaceMarkResult;
const hasPosition = false;
const refused = face('refused', { message: 'No match' });
const results = { refused, stored: face('stored'), lost: face('refused', { message: 'Not saved', isUnlisted: true }) };
const told = () => mockShow.mock.calls.flat();

beforeEach(() => {
  jest.useFakeTimers();
  mockShow.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a start', true, [face('accepted')], []],
  ['a refused start, whose page tells the reason', true, [refused], []],
  ['a refused end', false, [refused], ['ERROR: No match']],
  ['an end without a face', false, [], ['ERROR: Something went wrong, please try again!']],
  ['a second face that is refused', true, [face('accepted'), refused], ['ERROR: No match']],
  ['a start stored without a position', true, [face('stored', { hasPosition })], [/saved without your location/]],
  ['a start refused without a position', true, [face('refused', { hasPosition })], [/ERROR: .* switch it on/]],
] as const)('%s', (_, isFirstShown, results, expected) => {
  alertAfterMarking(results, isFirstShown);
  // Comparing whole lists also checks the number of boxes: an empty list means that none may
  // appear.
  expect(told()).toEqual(expected.map((text) => expect.stringMatching(text)));
});

const saved = /^: Your attendance is saved/;
test.each([
  ['on screen', 'refused', [], []],
  ['left', 'refused', ['leaves'], ['ERROR: No match']],
  ['left, and looked at again before it came', 'refused', ['leaves', 'comes back'], []],
  ['left for the next picture', 'refused', ['marks again'], ['ERROR: No match']],
  ['closed by the end of the session before it came', 'stored', ['is signed out'], [saved]],
  ['listed, and closed by the end of the session', 'refused', ['is signed out later'], []],
  ['lost, and closed by the end of the session as it came', 'lost', ['is signed out later'], ['ERROR: Not saved']],
  ['lost, and read by the end of the session', 'lost', ['has read', 'is signed out later'], []],
  ['before the eyes of somebody else', 'refused', ['is signed out', 'is followed'], []],
] as const)('a result that is %s', async (_, outcome, events, expected) => {
  const happens = (event: string) => (events as readonly string[]).includes(event);
  let isOwnerHere = true;
  const endSession = () => {
    isOwnerHere = false;
    mockSession.phase = happens('is followed') ? 'signedIn' : 'signedOut';
    mockSession.end();
  };
  const press = { isOwnerHere: () => isOwnerHere };
  const markingOf = (result: Promise<FaceMarkResult>) => ({ press, faces: [{ result }] }) as unknown as Marking;
  let answer!: (result: FaceMarkResult) => void;
  const marking = markingOf(new Promise((resolve) => (answer = resolve)));
  // Registers the marking as on screen before its first wait, so the events below must come after
  // this call.
  const telling = tellUnseen(marking);

  if (happens('leaves')) noteOnScreen();
  if (happens('comes back')) noteOnScreen(marking);
  // The second marking takes over the screen and never gets a result, so any box comes from the
  // first.
  if (happens('marks again')) void tellUnseen(markingOf(new Promise(() => undefined)));
  if (happens('is signed out')) endSession();
  answer(results[outcome]);
  // One millisecond delivers the result but leaves the reading time running; 5000 use it up, so a
  // later sign-out tells nothing more.
  await jest.advanceTimersByTimeAsync(happens('has read') ? 5000 : 1);
  if (happens('is signed out later')) endSession();
  // Lets a reading time that still runs expire; otherwise the wait for tellUnseen could hang.
  await jest.advanceTimersByTimeAsync(5000);
  await telling;
  expect(told()).toEqual(expected.map((text) => expect.stringMatching(text)));
});
