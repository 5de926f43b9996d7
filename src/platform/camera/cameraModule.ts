/*
 * Turns the app's two ways of opening the camera into the settings of a visit for `openCamera`. A
 * picture comes back as an event to the listeners of its name, apart from the callback, which
 * carries no picture.
 */
import { toCaptureEvent } from './capture';
import { addListener, emit, removeAllListeners } from './events';
import type { CameraModule } from './types';
import { openCamera } from './visit';
import { cameraWords } from './words';

export const cameraModule: CameraModule = {
  navigateToNativeCamera(shiftId, siteId, isMarkingOthers, isFirstCapture, texts, callback) {
    openCamera(
      {
        startsWith: isMarkingOthers ? 'back' : 'front',
        takesSeveral: isMarkingOthers,
        asksForBlink: !isMarkingOthers,
        isFirst: isFirstCapture,
        words: cameraWords(texts),
        // Hands on the promise of `emit`, which a caller can await to learn that the listeners are
        // done or that one failed.
        onCapture: (capture) => emit('EventReminder', toCaptureEvent(capture, shiftId, siteId, isMarkingOthers)),
      },
      callback,
    );
  },

  faceRegisterCamera(isRegisterOthersFace, callback, texts) {
    openCamera(
      {
        startsWith: isRegisterOthersFace ? 'back' : 'front',
        takesSeveral: false,
        asksForBlink: !isRegisterOthersFace,
        isFirst: true,
        words: cameraWords(texts),
        // Takes the first face alone. Without a face, `empFace` is an empty string and the event
        // still goes out.
        onCapture: ({ facePaths: [empFace = ''], fullPath }) =>
          emit('FaceRegistration', { empFace, fullFace: fullPath }),
      },
      callback,
    );
  },

  prepareForOthers: async () => (await import('./screen/prepareFinder')).prepareFinder(),

  addListener,
  removeAllListeners,
};
