/*
 * Checks when openCamera really opens the native camera and what it tells it about a first use.
 * The platform module, the offline texts and locate are mocked, while the key-value store is used
 * directly, so the note of the first capture carries over between tests. A faked performance.now
 * drives the tap guard.
 */
import { cameraModule } from '@/platform/camera';
import { keyValueStore } from '@/platform/storage';
import { openCamera } from './camera';

const mockOpen = jest.fn();
jest.mock('@/platform/camera', () => ({
  cameraModule: {
    addListener: jest.fn(() => () => undefined),
    // The wrapper looks mockOpen up only when called, because jest.mock is hoisted above the
    // constant.
    navigateToNativeCamera: (...task: unknown[]) => mockOpen(...task),
  },
}));
jest.mock('@/services/offline', () => ({ keyTransitionForNativeCameraText: () => ({}) }));
jest.mock('./place', () => ({ locate: jest.fn() }));

const task = { shiftId: 'day', siteId: 'gate', isMarkingOthers: false, onCapture: jest.fn() };
const close = () => (mockOpen.mock.lastCall!.at(-1) as () => void)();

let time = 10_000;
beforeEach(() => {
  // The jump of ten seconds takes each test past the tap guard that the one before left in the
  // module.
  time += 10_000;
  jest.spyOn(performance, 'now').mockImplementation(() => time);
  mockOpen.mockReset().mockImplementation((...given) => given.at(-1)());
});

test('neither a second tap within a second nor one while the camera is open opens it again', async () => {
  mockOpen.mockImplementationOnce(() => undefined);
  const opening = openCamera(task);
  time += 5000;
  await openCamera(task);
  // openCamera awaits the store before it reaches the native call, so close has no callback to
  // invoke until those promises have settled.
  await new Promise(setImmediate);
  close();
  await opening;
  await openCamera(task);
  expect(mockOpen).toHaveBeenCalledTimes(2);
  time += 999;
  await openCamera(task);
  expect(mockOpen).toHaveBeenCalledTimes(2);
  expect(cameraModule.addListener).toHaveBeenCalledTimes(2);
});

test('a full phone keeps nobody from the camera, which is told once that it is the first time', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await keyValueStore.forget('device', 'person', 'session');
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('Full'));
  const isFirst = [];
  for (let each = 0; each < 3; each += 1) {
    time += 2000;
    await openCamera(task);
    // Argument 3 is isFirstCapture. The rejected write leaves no note, so the second opening still
    // counts as the first, and only the third finds one.
    isFirst.push(mockOpen.mock.lastCall![3]);
  }
  expect(isFirst).toEqual([true, true, false]);
});
