import type { Config, FaceResult } from '@vladmandic/human';
import { doOnce } from '../../doOnce';
import { inTime } from '../../inTime';
import { warn } from '../../warn';
import type { Face } from '../framing';
import type { Size } from '../geometry';

/** A build names it anew when its files have changed. */
const folder = document.documentElement.dataset.models ?? '/models/';
/** Faces are looked for in a square copy: a stretched one hides them. */
const side = 512;
const patience = 30_000;

const settings: Partial<Config> = {
  // Works without a graphics card, and starts without seconds of preparation.
  backend: 'wasm',
  wasmPath: folder,
  modelBasePath: folder,
  // The library would keep using its own copies even after an update.
  cacheModels: false,
  debug: false,
  // Off, since a blink changes the picture so little that the library would answer from its cache.
  cacheSensitivity: 0,
  filter: { enabled: false } as Config['filter'],
  gesture: { enabled: false },
  body: { enabled: false },
  hand: { enabled: false },
  object: { enabled: false },
  segmentation: { enabled: false } as Config['segmentation'],
};

const faceSettings = (findsEyes: boolean) => ({
  face: {
    enabled: true,
    detector: { maxDetected: findsEyes ? 3 : 12, minConfidence: 0.35, skipFrames: 0, skipTime: 0, rotation: false },
    mesh: { enabled: findsEyes, keepInvalid: true },
    iris: { enabled: findsEyes },
    emotion: { enabled: false },
    description: { enabled: false },
    antispoof: { enabled: false },
    liveness: { enabled: false },
  },
});

/** Points of the face mesh: upper lid, lower lid, outer and inner corner. */
const eyes = [
  [386, 374, 263, 362],
  [159, 145, 33, 133],
] as const;

function eyeOpeningOf({ mesh }: FaceResult): number | undefined {
  if (!mesh[386]) return undefined;
  const between = (one: number, other: number) =>
    Math.hypot(mesh[one]![0] - mesh[other]![0], mesh[one]![1] - mesh[other]![1]);
  return Math.max(...eyes.map(([upper, lower, outer, inner]) => between(upper, lower) / between(outer, inner)));
}

/** Adds a time limit, since the library's promises never settle after a failure. */
const settled = <Result>(work: Promise<Result>) =>
  inTime(work, patience, () => new Error('Finding faces takes too long'));

/** Whether a model can be fetched; without it, the library never settles. */
async function isAtHand(name: string): Promise<boolean> {
  const answers = await Promise.all(['json', 'bin'].map((ending) => fetch(`${folder}${name}.${ending}`)));
  await Promise.all(answers.map((answer) => answer.blob())); // into the browser's cache
  return answers.every(({ ok }) => ok);
}

/** Stays loaded for the next opening. */
const loaded = doOnce(async () => {
  const { Human } = await import('@vladmandic/human');
  const human = new Human({ ...settings, ...faceSettings(false) } as Partial<Config>);
  if (!(await isAtHand('blazeface'))) throw new Error('The face model is missing');
  await settled(human.load());
  return human;
});

export type FindFaces = (picture: CanvasImageSource, size: Size) => Promise<Face[]>;

export async function openFaceFinder(wantsEyes: boolean): Promise<FindFaces> {
  const human = await loaded();
  let findsEyes = false;
  // The eyes' models are large: the person is shown into the frame meanwhile.
  if (wantsEyes) {
    void Promise.all(['facemesh', 'iris'].map(isAtHand)).then(
      (areAtHand) => (findsEyes = areAtHand.every(Boolean)),
      (error) => warn('Blinks cannot be seen', error),
    );
  }

  const copy = document.createElement('canvas');
  copy.width = copy.height = side;
  const context = copy.getContext('2d')!;

  return async (picture, { width, height }) => {
    const scale = side / Math.max(width, height);
    const left = (side - width * scale) / 2;
    const top = (side - height * scale) / 2;
    context.clearRect(0, 0, side, side);
    context.drawImage(picture, left, top, width * scale, height * scale);
    const { face } = await settled(human.detect(copy, faceSettings(findsEyes) as Partial<Config>));
    return face.map((found) => ({
      x: (found.box[0] - left) / scale,
      y: (found.box[1] - top) / scale,
      width: found.box[2] / scale,
      height: found.box[3] / scale,
      eyeOpening: eyeOpeningOf(found),
    }));
  };
}
