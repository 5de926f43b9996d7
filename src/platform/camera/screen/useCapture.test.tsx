/*
 * Drives the useCapture hook without a screen. The helper `open` renders it with a fake viewfinder
 * and reports it live; the tests then feed it sights, blind reports and presses. storeCapture is a
 * mock, so its arguments show which picture and faces were chosen. Fake timers let the long wait
 * pass at once.
 */
import { act, renderHook } from '@testing-library/react-native';
import { storeCapture } from '../capture';
import { guideIn } from '../geometry';
import type { Visit } from '../visit';
import type { CameraWords } from '../words';
import { NoRoomError, type Sight } from './types';
import { useCapture } from './useCapture';

// An app in the background would end the visit in onLive instead of going live. onStateChange has
// to return a function, as the effects use it for their cleanup.
jest.mock('../../app', () => ({ appControl: { state: () => 'active', onStateChange: () => () => undefined } }));
jest.mock('../../permissions', () => ({}));
jest.mock('../capture', () => ({
  storeCapture: jest.fn(async (_, faces) => ({ takenAt: 1, facePaths: faces.map(String), fullPath: 'full' })),
  discardCapture: jest.fn(),
}));
jest.useFakeTimers();

const inSight = { x: 0, y: 0, width: 720, height: 1280 };
const face = { x: 200, y: 400, width: 320, height: 320 };
const sight = (faces?: Sight['faces']): Sight => ({
  ...inSight, takenAt: 1, inSight, faces,
  isDark: async () => false,
  write: jest.fn(),
});

async function open(task: Partial<Visit>, taken: Sight) {
  const visit: Visit = {
    startsWith: 'front',
    takesSeveral: false,
    asksForBlink: true,
    isFirst: false,
    isCancelled: false,
    words: {} as CameraWords,
    onCapture: jest.fn(),
    end: jest.fn(),
    cancel: jest.fn(),
    ...task,
  };
  const { result } = renderHook(() => useCapture(visit));
  // No viewfinder component is rendered here, so the ref is filled by hand.
  result.current.viewfinder.current = { take: async () => taken, hold: jest.fn(), goOn: jest.fn() };
  await act(async () => result.current.onLive());
  // Reads result.current at each press, so that `take` sees the state of the latest render.
  return { visit, camera: result, press: () => act(async () => result.current.take()) };
}

const storedFaces = () => jest.mocked(storeCapture).mock.lastCall?.[1];

// Clears the recorded calls but keeps the implementation, so counts and lastCall belong to one
// test.
beforeEach(() => jest.mocked(storeCapture).mockClear());

it('takes the frame in which the eyes are open again', async () => {
  const { visit, camera } = await open({}, sight());
  // Open at 0.34, shut at 0.08, open again at 0.33: only the third frame completes the blink and
  // is stored.
  const frames = [0.34, 0.08, 0.33].map((eyeOpening) => sight([{ ...face, eyeOpening }]));
  for (const frame of frames) await act(async () => camera.current.onSight(frame));
  expect(storeCapture).toHaveBeenCalledWith(frames[2], frames[2]!.faces);
  expect(visit.onCapture).toHaveBeenCalledTimes(1);
  expect(visit.end).toHaveBeenCalled();
});

it('lets somebody press whose face isn’t found in time', async () => {
  const { camera, press } = await open({}, sight([]));
  await act(async () => camera.current.onSight(sight([])));
  // Faces were looked for, a blink is asked for and the wait isn't over, so nothing allows a press
  // yet.
  expect(camera.current.canPress).toBe(false);
  await act(async () => jest.advanceTimersByTime(15_000));
  expect(camera.current.canPress).toBe(true);
  await press();
  // No face was found, but after the wait the square itself is taken for one.
  expect(storedFaces()).toEqual([guideIn(inSight)]);
});

it('shows the square before it guesses where others’ faces are', async () => {
  // With takesSeveral the square is hidden at first. The first press finds no faces and only shows
  // it; the second may then save what lies in it.
  const { camera, press } = await open({ takesSeveral: true, asksForBlink: false }, sight());
  await act(async () => camera.current.onBlind(true));
  await press();
  expect(storeCapture).not.toHaveBeenCalled();
  expect(camera.current.isGuided).toBe(true);
  await press();
  expect(storedFaces()).toEqual([guideIn(inSight)]);
});

it('keeps a capture that could not be stored for another try', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // Fails once only, so the second try meets the usual mock and succeeds.
  jest.mocked(storeCapture).mockRejectedValueOnce(new Error('full'));
  const taken = sight([face]);
  const { visit, camera, press } = await open({ asksForBlink: false }, taken);
  await press();
  expect(camera.current.saving.state).toBe('failed');
  expect(visit.end).not.toHaveBeenCalled();
  await act(async () => camera.current.saving.tryAgain());
  // The second try gets the same picture and faces, without a new take.
  expect(storeCapture).toHaveBeenLastCalledWith(taken, [face]);
  expect(visit.onCapture).toHaveBeenCalledTimes(1);
});

it.each([
  [new NoRoomError(), 'notSaved'],
  [new Error(), 'busy'],
])('says why no picture was taken: %j', async (error, trouble) => {
  const { camera, press } = await open({}, sight());
  camera.current.viewfinder.current!.take = () => Promise.reject(error);
  await press();
  expect(camera.current.preview).toBe(trouble);
});

it('never takes a picture that shows nothing, and says why', async () => {
  const { camera, press } = await open({}, { ...sight(), isDark: async () => true });
  await act(async () => camera.current.onBlind(false));
  await press();
  // A repeated report must not wipe the framing, or the person would lose the reason 'tooDark'.
  await act(async () => camera.current.onBlind(false));
  expect(storeCapture).not.toHaveBeenCalled();
  expect(camera.current).toMatchObject({ framed: { framing: 'tooDark' }, canPress: true });
});

it('asks for a sight with open eyes', async () => {
  const { camera, press } = await open({}, sight([face]));
  // Shows the eye watch two open openings first; measured against them, 0.1 is refused and 0.31
  // accepted.
  for (const eyeOpening of [0.34, 0.33]) await act(async () => camera.current.onSight(sight([{ ...face, eyeOpening }])));
  const take = jest.spyOn(camera.current.viewfinder.current!, 'take');
  await press();
  const isGood = take.mock.lastCall![0];
  const withEyes = (eyeOpening?: number) => isGood(sight([{ ...face, eyeOpening }]));
  // An unknown opening passes, and so does a sight without faces, as there is no eye to object to.
  expect([withEyes(0.1), withEyes(0.31), withEyes(), isGood(sight())]).toEqual([false, true, true, true]);
});
