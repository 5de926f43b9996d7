import { cameraModule, type CaptureEvent } from '@/platform/camera';
import { keyValueStore } from '@/platform/storage';
import { openCamera, takeCaptures, takeFirstCapture } from './camera';

jest.mock('@/platform/camera', () => ({
  cameraModule: { addListener: jest.fn(() => () => undefined), navigateToNativeCamera: jest.fn() },
}));
jest.mock('@/services/offline', () => ({ keyTransitionForNativeCameraText: () => ({}) }));

test('the screen that asked last gets the captures, and the one below it once that has left', () => {
  const [below, above] = [jest.fn(), jest.fn()];
  takeCaptures(below);
  const leave = takeCaptures(above);
  const [, capture] = jest.mocked(cameraModule.addListener).mock.lastCall as unknown as [string, (event: CaptureEvent) => void];
  capture({ fullFace: '/1' });
  leave();
  capture({ fullFace: '/2' });
  expect([above.mock.calls, below.mock.calls]).toEqual([[[{ fullFace: '/1' }]], [[{ fullFace: '/2' }]]]);
});

test('two taps within a second open the camera once', () => {
  jest.useFakeTimers();
  const task = { shiftId: 'day', siteId: 'gate', isMarkingOthers: false };
  void openCamera(task);
  jest.advanceTimersByTime(999);
  void openCamera(task);
  expect(cameraModule.navigateToNativeCamera).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  void openCamera(task);
  expect(cameraModule.navigateToNativeCamera).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a full phone keeps nobody from the camera', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('Full'));
  expect([await takeFirstCapture(), await takeFirstCapture(), await takeFirstCapture()]).toEqual([true, true, false]);
});
