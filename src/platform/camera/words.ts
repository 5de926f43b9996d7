import type { CameraTexts } from './types';

/** What the camera says where the caller gives no text for it. */
const english = {
  blink_your_eyes: 'Please blink your eyes & keep your face in the center of the square',
  camera_access_is_denied: 'Camera access is denied',
  please_provide_camera_access_from_iPhone_settings: 'Please allow the camera in the settings',
  cancel: 'Cancel',
  settings: 'Settings',
  camera: 'Camera',
  gettingReady: 'Getting ready…',
  firstTime: 'No goggles, hats or masks, and light on the face',
  nobody: 'Bring the face into the square',
  tooFar: 'Come closer',
  aside: 'Move the face to the middle',
  several: 'Only one face in the square, please',
  tooDark: 'Too dark: bring light to the face',
  keepInSquare: 'Keep the face in the square',
  othersNobody: 'Point the camera at the faces',
  othersUnmarked: 'Get every face into the picture',
  pressButton: 'Press the button to take the picture',
  takePicture: 'Take the picture',
  turnCamera: 'Other camera',
  saving: 'Saving…',
  notSaved: 'The picture could not be saved',
  notSavedHelp: 'Free some space on this device, then try again.',
  missing: 'No camera found',
  missingHelp: 'Connect a camera, then try again.',
  busy: 'The camera is in use',
  busyHelp: 'Close the other app or page that uses it, then try again.',
  deniedHelp: 'Allow the camera beside this page’s address, then try again.',
  notLoaded: 'The camera could not be loaded',
  notLoadedHelp: 'Check the network, then try again.',
  tryAgain: 'Try again',
};

export type CameraWords = Record<keyof typeof english, string>;

let given: Partial<CameraWords> = {};

/** Replaces the English words by those of another language. */
export const setCameraHints = (hints: Partial<CameraWords>) => {
  given = hints;
};

export const cameraWords = (texts?: CameraTexts): CameraWords => ({ ...english, ...given, ...texts });
