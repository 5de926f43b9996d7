/** What the platform's own screens say. */
export const englishWords = {
  camera: {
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
  },
  closingPage: {
    isClosed: '{{value}} is closed',
    startAgain: 'Start again',
  },
};

/**
 * The values widen to plain strings, so another language needs the same keys but is free in its
 * texts. A key added above is then missing in each object of this type until it is translated.
 */
export type PlatformWords = typeof englishWords;

/**
 * Shared by the whole module. Replacing it redraws nothing by itself.
 */
let words = englishWords;

/**
 * Ask for the words when they are shown: a result kept from earlier stays in the former language.
 */
export const platformWords = () => words;

/** From now on the platform speaks the language of these words. */
export const setPlatformWords = (next: PlatformWords) => {
  // Replaced as a whole, not merged, so `next` has to be complete.
  words = next;
};
