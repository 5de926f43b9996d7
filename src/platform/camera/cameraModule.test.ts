/*
 * Follows a call of the module to its callback and its events without showing a camera.
 * `subscribeHost` takes the place of a mounted `CameraHost`, and the tests act as the camera's
 * screen by calling the visit's `onCapture`, `cancel` and `end`. Visits and listeners are shared
 * state of their modules, so each test unsubscribes its host before the next one begins.
 */
import { cameraModule } from './cameraModule';
import type { CameraTexts } from './types';
import { currentVisit, subscribeHost } from './visit';

jest.mock('../files', () => ({}));

const texts = {} as CameraTexts;
const capture = { takenAt: 1000, facePaths: ['/face.jpg'], fullPath: '/full.jpg' };

it('calls back once, also when there is nothing to show the camera or it goes away', () => {
  const callback = jest.fn();
  // No host is subscribed yet, so the callback has to come at once, or the caller would wait for
  // ever.
  cameraModule.faceRegisterCamera(false, callback, texts);
  expect(callback).toHaveBeenCalledTimes(1);

  const unmount = subscribeHost(() => undefined);
  cameraModule.faceRegisterCamera(false, callback, texts);
  expect(callback).toHaveBeenCalledTimes(1);
  // The host goes while the visit is open, which has to end it: the count rises from 1 to 2.
  unmount();
  expect(callback).toHaveBeenCalledTimes(2);
});

it('opens once for two calls and lets both go on at its end', () => {
  const unmount = subscribeHost(() => undefined);
  const callbacks = [jest.fn(), jest.fn()];
  cameraModule.faceRegisterCamera(false, callbacks[0]!, texts);
  const visit = currentVisit();
  cameraModule.faceRegisterCamera(true, callbacks[1]!, texts);
  expect(currentVisit()).toBe(visit);
  visit!.end();
  // A repeated end must not call anybody back again.
  visit!.end();
  callbacks.forEach((callback) => expect(callback).toHaveBeenCalledTimes(1));
  unmount();
});

it('can’t be cancelled any more once the capture counts', () => {
  const unmount = subscribeHost(() => undefined);
  const callback = jest.fn();
  cameraModule.faceRegisterCamera(false, callback, texts);
  const visit = currentVisit()!;
  void visit.onCapture(capture);
  visit.cancel();
  expect(callback).not.toHaveBeenCalled();
  visit.end();
  expect(callback).toHaveBeenCalledTimes(1);
  unmount();
});

it('tells the screen that listens now', () => {
  const unmount = subscribeHost(() => undefined);
  const [before, now] = [jest.fn(), jest.fn()];
  cameraModule.addListener('FaceRegistration', before);
  // Without this, `before` would get the event too, since a name can have several listeners.
  cameraModule.removeAllListeners('FaceRegistration');
  cameraModule.addListener('FaceRegistration', now);
  cameraModule.faceRegisterCamera(false, () => undefined, texts);
  // Needs no waiting, as `emit` calls the listeners before it first waits.
  currentVisit()!.onCapture(capture);
  expect(before).not.toHaveBeenCalled();
  expect(now).toHaveBeenCalledWith({ empFace: '/face.jpg', fullFace: '/full.jpg' });
  unmount();
});
